// Without it, import() finds no scripts to fetch.
import 'expo';

import { deviceTag } from './deviceTag';
import { en } from './en';
import { languageOf } from './languageOf';
import type { Tables, Texts } from './schema';

const untranslated = () => ({});

/** `de: async () => (await import('./de')).de` makes a table a download of its own. */
const downloads: Record<string, () => Texts | Promise<Texts>> = {
  es: async () => (await import('./es')).es,
  th: async () => (await import('./th')).th,
  vi: async () => (await import('./vi')).vi,
  id: async () => (await import('./id')).id,
  ms: async () => (await import('./ms')).ms,
  tl: async () => (await import('./tl')).tl,
  jw: async () => (await import('./jw')).jw,
  km: async () => (await import('./km')).km,
  lo: async () => (await import('./lo')).lo,
  my: async () => (await import('./my')).my,
  zh: async () => (await import('./zh')).zh,
  ja: async () => (await import('./ja')).ja,
  ko: async () => (await import('./ko')).ko,
  sw: async () => (await import('./sw')).sw,
  af: async () => (await import('./af')).af,
  ha: async () => (await import('./ha')).ha,
  yo: async () => (await import('./yo')).yo,
  ig: async () => (await import('./ig')).ig,
  zu: async () => (await import('./zu')).zu,
  xh: async () => (await import('./xh')).xh,
  st: async () => (await import('./st')).st,
  sn: async () => (await import('./sn')).sn,
  mg: async () => (await import('./mg')).mg,
  ny: async () => (await import('./ny')).ny,
  so: async () => (await import('./so')).so,
  hy: async () => (await import('./hy')).hy,
  ka: async () => (await import('./ka')).ka,
  mt: async () => (await import('./mt')).mt,
  mi: async () => (await import('./mi')).mi,
  sm: async () => (await import('./sm')).sm,
  haw: async () => (await import('./haw')).haw,
  ht: async () => (await import('./ht')).ht,
  hmn: async () => (await import('./hmn')).hmn,
  ceb: async () => (await import('./ceb')).ceb,
  co: async () => (await import('./co')).co,
  su: async () => (await import('./su')).su,
  mn: async () => (await import('./mn')).mn,
  ku: async () => (await import('./ku')).ku,
  ar: async () => (await import('./ar')).ar,
  az: async () => (await import('./az')).az,
  be: async () => (await import('./be')).be,
  bg: async () => (await import('./bg')).bg,
  bn: async () => (await import('./bn')).bn,
  bs: async () => (await import('./bs')).bs,
  ca: async () => (await import('./ca')).ca,
  cs: async () => (await import('./cs')).cs,
  cy: async () => (await import('./cy')).cy,
  da: async () => (await import('./da')).da,
  de: async () => (await import('./de')).de,
  el: async () => (await import('./el')).el,
  eo: async () => (await import('./eo')).eo,
  et: async () => (await import('./et')).et,
  eu: async () => (await import('./eu')).eu,
  fa: async () => (await import('./fa')).fa,
  fi: async () => (await import('./fi')).fi,
  fr: async () => (await import('./fr')).fr,
  fy: async () => (await import('./fy')).fy,
  ga: async () => (await import('./ga')).ga,
  gd: async () => (await import('./gd')).gd,
  gl: async () => (await import('./gl')).gl,
  gu: async () => (await import('./gu')).gu,
  he: async () => (await import('./he')).he,
  hi: async () => (await import('./hi')).hi,
  hr: async () => (await import('./hr')).hr,
  hu: async () => (await import('./hu')).hu,
  is: async () => (await import('./is')).is,
  it: async () => (await import('./it')).it,
  kk: async () => (await import('./kk')).kk,
  kn: async () => (await import('./kn')).kn,
  ky: async () => (await import('./ky')).ky,
  la: async () => (await import('./la')).la,
  lb: async () => (await import('./lb')).lb,
  lt: async () => (await import('./lt')).lt,
  lv: async () => (await import('./lv')).lv,
  mk: async () => (await import('./mk')).mk,
  ml: async () => (await import('./ml')).ml,
  mr: async () => (await import('./mr')).mr,
  ne: async () => (await import('./ne')).ne,
  nl: async () => (await import('./nl')).nl,
  no: async () => (await import('./no')).no,
  pa: async () => (await import('./pa')).pa,
  pl: async () => (await import('./pl')).pl,
  ps: async () => (await import('./ps')).ps,
  pt: async () => (await import('./pt')).pt,
  ro: async () => (await import('./ro')).ro,
  ru: async () => (await import('./ru')).ru,
  sd: async () => (await import('./sd')).sd,
  si: async () => (await import('./si')).si,
  sk: async () => (await import('./sk')).sk,
  sl: async () => (await import('./sl')).sl,
  sq: async () => (await import('./sq')).sq,
  sr: async () => (await import('./sr')).sr,
  sv: async () => (await import('./sv')).sv,
  ta: async () => (await import('./ta')).ta,
  te: async () => (await import('./te')).te,
  tg: async () => (await import('./tg')).tg,
  tr: async () => (await import('./tr')).tr,
  uk: async () => (await import('./uk')).uk,
  ur: async () => (await import('./ur')).ur,
  uz: async () => (await import('./uz')).uz,
  yi: async () => (await import('./yi')).yi,
};

export const tables: Tables = { en: () => en };

/** Fetches the texts of the browser's language, before anything is looked up. */
export async function loadLanguage() {
  const language = languageOf(deviceTag);
  try {
    const texts = await downloads[language]?.();
    if (texts) tables[language] = () => texts;
  } catch {
    // The rider reads English.
  }
}
