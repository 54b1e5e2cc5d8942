/** True once the app can be drawn. Fonts that fail to load leave it to the system's. */
export type UseAppFonts = () => boolean;
