import { en } from '@/locales/en';

import { createI18n } from './createI18n';

const tables = {
  en: () => en,
  he: () => ({ error: 'שגיאה' }),
  jw: () => ({ error: 'Kesalahan' }),
  no: () => ({ error: 'Feil' }),
  pt: () => ({
    error: 'Erro',
    'bleUnlockFailed.title': 'Não foi possível desbloquear',
    components: { bottomNav: { home: 'Início' } },
  }),
  tl: () => ({ error: 'May mali' }),
  zh: () => ({ error: '错误' }),
};

test.each([
  { tag: 'pt-BR', error: 'Erro' },
  { tag: 'pt-BR-u-mu-celsius', error: 'Erro' },
  { tag: 'zh-Hant-TW', error: '错误' },
  { tag: 'tl-PH', error: 'May mali' },
  { tag: 'jw-ID', error: 'Kesalahan' },
  { tag: 'iw-IL', error: 'Error' },
  { tag: 'nb-NO', error: 'Error' },
  { tag: 'en-US', error: 'Error' },
])('a phone set to $tag reads "$error"', ({ tag, error }) => {
  const i18n = createI18n(tag, tables);

  expect(i18n.t('error')).toBe(error);
  expect(i18n.language).toBe(tag);
});

test('the language tag is reported in its usual case', () => {
  expect(createI18n('ZH-HANT-tw', tables).language).toBe('zh-Hant-TW');
});

test('texts that the language lacks appear in English, and fixed sentences unchanged', () => {
  const { t, tc, ts, ter } = createI18n('pt-BR', tables);

  expect([
    tc('bottomNav.home'),
    tc('bottomNav.map'),
    t('bleUnlockFailed.title'),
    t('connecting...'),
    ts('profile.logOut'),
    ter('erp.tags.safeToGo'),
    t('Unable to unlock lock. Please try again.'),
  ]).toEqual([
    'Início',
    'Map',
    'Não foi possível desbloquear',
    'Connecting...',
    'Log out',
    'Safe to go',
    'Unable to unlock lock. Please try again.',
  ]);
});

test('values replace their placeholders exactly as given', () => {
  const { t, ts, ter } = createI18n('en-US', tables);

  expect([
    ts('dashboard.living', { count: 0 }),
    ts('dashboard.lived', { count: undefined }),
    ter('steps.voucher.applied', { code: '<b>$& "5%"</b>' }),
    t('rental.toast.info.attemptCount', { current: 1, max: 3 }),
    t('backgroundpermissionrationalepositiveaction'),
  ]).toEqual([
    'Living (0)',
    'Lived ()',
    '<b>$& "5%"</b> applied',
    'Attempt 1 of 3',
    'Change to {backgroundPermissionOptionLabel}',
  ]);
});
