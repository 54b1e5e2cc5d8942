/** Makes the app's fonts available to `fontFamily`. */
export type LoadAppFonts = () => void;
