import { deviceTag } from '@/locales/deviceTag';
import { tables } from '@/locales/tables';

import { createI18n } from './createI18n';

export const i18n = createI18n(deviceTag, tables);

export const {
  t: translate,
  tc: translateComponent,
  ts: translateScreen,
  ter: translateEndRental,
} = i18n;
