/** The brand's colours, its greys, and the colours for the states of steps and fields. */
export const brand = {
  navy: '#182F59',
  /** Main text on white. */
  ink: '#16233E',
  /** Explanations and other secondary text. */
  muted: '#5B6B7B',
  /** Titles of steps, and the benefits of a membership. */
  charcoal: '#333333',
  /** Labels and descriptions in small print. */
  graphite: '#555555',
  /** Icons beside a text. */
  slate: '#6B7280',
  /** Placeholders, and the text of steps that cannot be done yet. */
  hint: '#999999',
  /** Idle animations, and the stand-in for a missing picture. */
  silver: '#9CA3AF',
  /** The current step, and what can be pressed. */
  teal: '#00B7BD',
  /** Teal text on white: plain teal has too little contrast there. */
  darkTeal: '#00707A',
  /** The only button of a `BottomBand`. */
  aqua: '#3EB6BC',
  /** The background of the sign-up screen, and the text of documents. */
  night: '#182F40',
  /** Animations that run while a lock opens or closes. */
  midnight: '#102F54',
  /** The code that a rider types to sign in. */
  indigo: '#4F46E5',
  /** Links, and the secondary button. */
  blue: '#4587C7',
  /** Accents, such as the button that most riders choose. */
  coral: '#F57E75',
  /** Offers of a membership. */
  salmon: '#FF6B6B',
  /** `orange` and `lightGreen` end the open frames around prices and benefits. */
  orange: '#F58964',
  lightGreen: '#95CC75',
  /** Paid, or photographed. */
  lime: '#8BC34A',
  /** The frame of a receipt. */
  receipt: '#0DB0AA',
  /** Amounts and arrows in the rider's account. */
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
  /** Error messages, and buttons whose action cannot be undone. */
  darkRed: '#D92D20',
  /** The background of what a card shows once it is expanded. */
  openedCard: '#F9F9F9',
  /** Dividers, and the placeholders of content that still loads. */
  line: '#E0E0E0',
  /** What is not filled yet: the fields of an SMS code, the rest of a progress bar. */
  emptyLine: '#E5E7EB',
  /** The border of a text field. */
  fieldLine: '#C7CDD3',
  /** The background of boxes without emphasis, and of drawings. */
  pale: '#F3F5F7',
  mint: '#DDF4F5',
  /** Each type of toast has a pale background, a light border, and dark text or a dark icon. */
  paleRed: '#FEF3F2',
  lightRed: '#FDA29B',
  paleBlue: '#F0F9FF',
  lightBlue: '#B9E6FE',
  darkBlue: '#026AA2',
  paleAmber: '#FFFAEB',
  lightAmber: '#FEE4B2',
  darkAmber: '#B54708',
  darkGreen: '#067647',
  /** Dims the screen behind a sheet or a dialog. */
  veil: 'rgba(0, 0, 0, 0.5)',
} as const;
