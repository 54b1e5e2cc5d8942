/** The app's colours. Greys and the colours for a single purpose are named after their use. */
export const brand = {
  // Texts and icons on white, from the strongest to the faintest.
  text: '#16233E',
  stepText: '#333333',
  descriptionText: '#555555',
  secondaryText: '#5B6B7B',
  secondaryIcon: '#6B7280',
  faintIcon: '#9CA3AF',
  /** Placeholders, and the text of steps that cannot be done yet. */
  faintText: '#999999',

  /** Borders and dividers, and the placeholders of content that still loads. */
  line: '#E0E0E0',
  /** What is not filled yet: the fields of an SMS code, the rest of a progress bar. */
  faintLine: '#E5E7EB',
  fieldBorder: '#C7CDD3',
  receiptFrame: '#0DB0AA',

  /** The background of a card's content once the card is expanded. */
  openedCard: '#F9F9F9',
  /** Dims the screen behind a sheet or a dialog. */
  backdrop: 'rgba(0, 0, 0, 0.5)',

  // The states of steps and choices.
  disabled: '#CCCCCC',
  /** Still to do, or not chosen. */
  pending: '#A6A6A6',
  /** Done, or chosen. */
  green: '#7EBB5C',
  /** A step that failed. */
  red: '#EA4335',

  navy: '#182F59',
  /** The background of the sign-up screen, and the text of web pages inside the app. */
  night: '#182F40',
  /** Animations that run while a lock opens or closes. */
  movingLock: '#102F54',
  /** The current step, and what can be pressed. */
  teal: '#00B7BD',
  /** Teal text on white: plain teal has too little contrast there. */
  darkTeal: '#00707A',
  /** The large main button at the bottom of a screen. */
  aqua: '#3EB6BC',
  accountAccent: '#32A89C',
  /** The screen on which riders type the code from the SMS. */
  indigo: '#4F46E5',
  /** Links, and the secondary button. */
  blue: '#4587C7',
  /** Accents, such as the button that most riders choose. */
  coral: '#F57E75',
  membershipOffer: '#FF6B6B',
  /** The decorative lines around prices and benefits: `orange` above, `lightGreen` below. */
  orange: '#F58964',
  lightGreen: '#95CC75',
  /** Paid, or photographed. */
  lime: '#8BC34A',
  /** Plus signs, and the outline of boxes that are not ticked yet. */
  amber: '#FEC65C',
  /** Rating stars, and the torch while it is on. */
  gold: '#FFD700',

  // Pale backgrounds, light borders, and dark texts and icons, as in toasts.
  paleGray: '#F3F5F7',
  paleTeal: '#DDF4F5',
  paleRed: '#FEF3F2',
  lightRed: '#FDA29B',
  /** Error messages, and buttons whose action cannot be undone. */
  darkRed: '#D92D20',
  paleBlue: '#F0F9FF',
  lightBlue: '#B9E6FE',
  darkBlue: '#026AA2',
  paleAmber: '#FFFAEB',
  lightAmber: '#FEE4B2',
  darkAmber: '#B54708',
  darkGreen: '#067647',
} as const;
