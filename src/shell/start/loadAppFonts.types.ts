/** Makes known the font families that texts name. */
export type LoadAppFonts = () => void;
