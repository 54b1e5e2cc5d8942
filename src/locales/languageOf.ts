/** "zh" for "zh-Hant-TW": there is one table per language, none per script or region. */
export function languageOf(tag: string) {
  return tag.toLowerCase().replace(/-.*/, '');
}
