/** The brand's colours, the greys beside them, and what the states of a step or a field are drawn in. */
export const brand = {
  navy: '#182F59',
  /** Text and figures on white. */
  ink: '#16233E',
  /** Text that explains or comes second. */
  muted: '#5B6B7B',
  /** What the rider works on now, and what can be pressed. */
  teal: '#00B7BD',
  /** The main button of a band. */
  aqua: '#3EB6BC',
  /** Links, and the other button of two. */
  blue: '#4587C7',
  /** What shall catch the eye. */
  coral: '#F57E75',
  /** The two ends of the open frames around prices and benefits. */
  orange: '#F58964',
  lightGreen: '#95CC75',
  /** Figures and arrows of the rider's account. */
  jade: '#32A89C',
  /** What can be added. */
  amber: '#FEC65C',
  gold: '#FFD700',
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
  /** Lines between things, and what is still loading. */
  line: '#E0E0E0',
  /** The frame of a field. */
  fieldLine: '#C7CDD3',
  /** The ground of quiet boxes, and of drawings. */
  pale: '#F3F5F7',
  mint: '#DDF4F5',
  /** Over the screen behind a sheet or a window. */
  veil: 'rgba(0, 0, 0, 0.5)',
} as const;
