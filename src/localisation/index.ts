export type { TextKey } from './createI18n';
export { i18n, translate, translateComponent, translateEndRental, translateScreen } from './i18n';
export { TranslationProvider, useAppTranslation } from './TranslationProvider';
