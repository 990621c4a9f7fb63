import { useState } from 'react';

/** What a screen keeps of its form, by the names of the fields. */
export interface FormState<Name extends string> {
  values: Record<Name, string>;
  errors: Partial<Record<Name, string>>;
  /** The fields that the customer has been in. */
  touched: Partial<Record<Name, boolean>>;
  handleChange: (name: Name) => (text: string) => void;
  handleBlur: (name: Name) => () => void;
}

type Values<Name extends string> = Record<Name, string>;

interface Form<Name extends string> extends FormState<Name> {
  /** Runs the action when nothing is wrong; shows what is when something is. */
  handleSubmit: (action: (values: Values<Name>) => void) => () => void;
}

/** The state of a form. `validate` gives the messages of the fields that are wrong; none show before the first change. */
export function useForm<Name extends string>(
  initial: Values<Name>,
  validate: (values: Values<Name>) => Partial<Values<Name>>,
): Form<Name> {
  const [values, setValues] = useState(initial);
  const [touched, setTouched] = useState<FormState<Name>['touched']>({});
  const [isValidated, setValidated] = useState(false);
  const errors = validate(values);

  return {
    values,
    touched,
    errors: isValidated ? errors : {},
    handleChange: (name) => (text) => {
      setValues((before) => ({ ...before, [name]: text }));
      setValidated(true);
    },
    handleBlur: (name) => () => {
      setTouched((before) => ({ ...before, [name]: true }));
      setValidated(true);
    },
    handleSubmit: (action) => () => {
      setTouched(Object.fromEntries(Object.keys(values).map((name) => [name, true])) as typeof touched);
      setValidated(true);
      if (Object.keys(errors).length === 0) action(values);
    },
  };
}
