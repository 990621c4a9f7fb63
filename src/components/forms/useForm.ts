import { useState } from 'react';

/** What the fields for texts need of their form. */
export interface FormState<Name extends string> {
  values: Record<Name, string>;
  errors: Partial<Record<Name, string>>;
  /** The fields that the customer has been in. */
  touched: Partial<Record<Name, boolean>>;
  handleChange: (name: Name) => (text: string) => void;
  handleBlur: (name: Name) => () => void;
}

/** What is wrong, by field. A field that is right has no entry, or one without a text. */
export type Messages<Values> = { [Name in keyof Values]?: string };

type Visits<Values> = { [Name in keyof Values]?: boolean };

export interface Form<Values> {
  values: Values;
  /** Empty until the form has been checked for the first time. */
  errors: Messages<Values>;
  touched: Visits<Values>;
  /** Holds from the start, also while no message shows yet. */
  isValid: boolean;
  handleChange: <Name extends keyof Values>(name: Name) => (value: Values[Name]) => void;
  handleBlur: (name: keyof Values) => () => void;
  /** Runs the action when nothing is wrong; shows what is when something is. */
  handleSubmit: (action: (values: Values) => void) => () => void;
}

type Step = 'change' | 'blur' | 'submit';

/** When messages show: the steps that check the form, and the fields that count as visited after each step. */
interface Timing {
  checks: Step[];
  visits: Partial<Record<Step, 'own' | 'all'>>;
}

const timings = {
  /** A text box speaks once it has been left, or the form submitted. */
  onceLeft: { checks: ['change', 'blur', 'submit'], visits: { blur: 'own', submit: 'all' } },
  /** A field speaks from its own first change on. */
  asTyped: { checks: ['change', 'submit'], visits: { change: 'own', submit: 'all' } },
  /** The first change brings up the messages of all fields. */
  atOnce: { checks: ['change', 'submit'], visits: { change: 'all', submit: 'all' } },
  /** A text box that the customer has never been in stays silent, even on a submit. */
  onlyVisited: { checks: ['blur', 'submit'], visits: { change: 'own', blur: 'own' } },
} satisfies Record<string, Timing>;

/** The state of a form. `validate` gives the messages of the fields that are wrong. */
export function useForm<Values extends object>(
  initial: Values,
  validate: (values: Values) => Messages<Values>,
  timing: keyof typeof timings = 'onceLeft',
): Form<Values> {
  const [{ values, touched, isChecked }, setForm] = useState({
    values: initial,
    touched: {} as Visits<Values>,
    isChecked: false,
  });
  const errors = validate(values);
  const isValid = !Object.values(errors).some(Boolean);

  function take(step: Step, name?: keyof Values, changed?: object) {
    const { checks, visits }: Timing = timings[timing];
    const visited = visits[step] === 'all' ? Object.keys(values) : visits[step] ? [name] : [];
    setForm((before) => ({
      values: changed ? { ...before.values, ...changed } : before.values,
      touched: { ...before.touched, ...Object.fromEntries(visited.map((field) => [field, true])) },
      isChecked: before.isChecked || checks.includes(step),
    }));
  }

  return {
    values,
    touched,
    isValid,
    errors: isChecked ? errors : {},
    handleChange: (name) => (value) => take('change', name, { [name]: value }),
    handleBlur: (name) => () => take('blur', name),
    handleSubmit: (action) => () => {
      take('submit');
      if (isValid) action(values);
    },
  };
}
