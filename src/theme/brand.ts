/** The brand's colours, and what the states of a step, a lock or a field are drawn in. */
export const brand = {
  navy: '#182F59',
  /** Text and figures on white. */
  ink: '#16233E',
  /** What the rider works on now, and what can be pressed. */
  teal: '#00B7BD',
  /** Done. */
  green: '#7EBB5C',
  /** Still to do. */
  gray: '#A6A6A6',
  /** Cannot be used yet. */
  disabled: '#CCCCCC',
  /** A step that failed. */
  red: '#EA4335',
  /** The text of a refusal, and buttons that cannot be undone. */
  darkRed: '#D92D20',
} as const;
