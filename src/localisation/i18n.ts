import { tables } from '@/locales/tables';
import { createI18n } from './createI18n';
import { deviceTag } from './deviceTag';

export const i18n = createI18n(deviceTag, tables);

export const {
  t: translate,
  tc: translateComponent,
  ts: translateScreen,
  ter: translateEndRental,
} = i18n;
