import { createContext, useContext, type PropsWithChildren } from 'react';

import { i18n } from './i18n';

const TranslationContext = createContext(i18n);

export function TranslationProvider({ children }: PropsWithChildren) {
  return <TranslationContext value={i18n}>{children}</TranslationContext>;
}

export function useAppTranslation() {
  const instance = useContext(TranslationContext);
  const { t, tc, ts, ter } = instance;
  return { i18n: instance, t, tc, ts, ter };
}
