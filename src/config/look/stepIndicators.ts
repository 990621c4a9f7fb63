interface Step {
  position: number;
  stepStatus: 'current' | 'finished' | 'unfinished';
}

/** The glyph of each step, once it is reached and before. */
const steps = [
  ['ionic:cube', 'ionic:cube-outline'],
  ['ionic:construct', 'ionic:construct-outline'],
  ['ionic:person', 'ionic:person-outline'],
  ['ionic:document-text', 'ionic:document-text-outline'],
] as const;

/** Products, installation, customer, review. */
export const StepIndicatorConfigOstraHome = ({ position, stepStatus }: Step) =>
  steps[position]?.[stepStatus === 'unfinished' ? 1 : 0];

/** The replacement of a SIM card has only the first two. */
export const StepIndicatorSimCard = (step: Step) =>
  step.position < 2 ? StepIndicatorConfigOstraHome(step) : undefined;
