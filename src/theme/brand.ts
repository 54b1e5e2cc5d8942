/** The brand's colours, the greys beside them, and what the states of a step or a field are drawn in. */
export const brand = {
  navy: '#182F59',
  /** Text and figures on white. */
  ink: '#16233E',
  /** Text that explains or comes second. */
  muted: '#5B6B7B',
  /** Titles of steps, and what a membership gives. */
  charcoal: '#333333',
  /** Labels and descriptions in small print. */
  graphite: '#555555',
  /** Signs beside a text. */
  slate: '#6B7280',
  /** Placeholders, and the words of steps that cannot be done yet. */
  hint: '#999999',
  /** What waits, or has no picture. */
  silver: '#9CA3AF',
  /** What the rider works on now, and what can be pressed. */
  teal: '#00B7BD',
  /** Teal words that can be read well on white. */
  darkTeal: '#00707A',
  /** The main button of a band. */
  aqua: '#3EB6BC',
  /** The sky of the first screen, and the words of documents. */
  night: '#182F40',
  /** What moves while a lock is at work. */
  midnight: '#102F54',
  /** The code that a rider types to sign in. */
  indigo: '#4F46E5',
  /** Links, and the other button of two. */
  blue: '#4587C7',
  /** What shall catch the eye. */
  coral: '#F57E75',
  /** What a membership offers. */
  salmon: '#FF6B6B',
  /** The two ends of the open frames around prices and benefits. */
  orange: '#F58964',
  lightGreen: '#95CC75',
  /** Paid, or photographed. */
  lime: '#8BC34A',
  /** The frame of a receipt. */
  receipt: '#0DB0AA',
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
  /** The ground of what a card shows once it is opened. */
  openedCard: '#F9F9F9',
  /** Lines between things, and what is still loading. */
  line: '#E0E0E0',
  /** What the rider has yet to fill: a code's fields, the way through the steps. */
  emptyLine: '#E5E7EB',
  /** The frame of a field. */
  fieldLine: '#C7CDD3',
  /** The ground of quiet boxes, and of drawings. */
  pale: '#F3F5F7',
  mint: '#DDF4F5',
  /** Toasts of each kind have a pale ground, a light frame, and dark words or a dark sign. */
  paleRed: '#FEF3F2',
  lightRed: '#FDA29B',
  paleBlue: '#F0F9FF',
  lightBlue: '#B9E6FE',
  darkBlue: '#026AA2',
  paleAmber: '#FFFAEB',
  lightAmber: '#FEE4B2',
  darkAmber: '#B54708',
  darkGreen: '#067647',
  /** Over the screen behind a sheet or a window. */
  veil: 'rgba(0, 0, 0, 0.5)',
} as const;
