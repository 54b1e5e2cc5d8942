import type { en } from '@/locales/en';
import { languageOf } from '@/locales/languageOf';
import type { PathIn, Tables, TextAt, Texts } from '@/locales/schema';

type English = typeof en;

/** Sentences without translations: `t` returns them unchanged in every language. */
type FixedSentence =
  | 'Unlock Failed'
  | 'Unable to unlock lock. Please try again.'
  | 'is currently being used by another customer. Please check back later or try another device.';

type PlaceholderIn<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | PlaceholderIn<Rest>
  : never;

/** The keys of all texts without placeholders: `t(key)` needs no values for them. */
export type TextKey = {
  [Key in PathIn<English>]: [PlaceholderIn<TextAt<English, Key>>] extends [never] ? Key : never;
}[PathIn<English>];

type Value = string | number | null | undefined;

// For a misspelt key, TypeScript infers `Key` as the union of all keys. No values are asked for then,
// so that the compiler reports the key and not missing values.
type ValuesFor<Branch, Key> =
  PathIn<Branch> extends Key
    ? []
    : [PlaceholderIn<TextAt<Branch, Key>>] extends [never]
      ? []
      : [values: Record<PlaceholderIn<TextAt<Branch, Key>>, Value>];

type Lookup<Branch, Sentence = never> = <Key extends PathIn<Branch> | Sentence>(
  key: Key,
  ...values: ValuesFor<Branch, Key>
) => string;

export type I18n = {
  /** The phone's language tag, such as "de-AT", even if the app lacks that language and shows English. */
  language: string;
  t: Lookup<English, FixedSentence>;
  // Shorthands: `tc('bottomNav.home')` is `t('components.bottomNav.home')`. `ts` looks under "screens.",
  // `ter` under "endRental.".
  tc: Lookup<English['components']>;
  ts: Lookup<English['screens']>;
  ter: Lookup<English['endRental']>;
};

/** Texts that the phone's language lacks are shown in English; unknown keys are shown as they are. */
export function createI18n(deviceTag: string, loadTexts: Tables): I18n {
  const ownTexts = loadTexts[languageOf(deviceTag)]?.() ?? {};
  const englishTexts = loadTexts.en();

  function translate(key: string, values: Record<string, Value> = {}) {
    const text = findText(ownTexts, key) ?? findText(englishTexts, key) ?? key;
    return text.replace(/{{\s*(\w+)\s*}}/g, (_, name: string) => String(values[name] ?? ''));
  }

  return {
    language: withUsualCase(deviceTag),
    t: (key, ...values) => translate(key, ...values),
    tc: (key, ...values) => translate(`components.${key}`, ...values),
    ts: (key, ...values) => translate(`screens.${key}`, ...values),
    ter: (key, ...values) => translate(`endRental.${key}`, ...values),
  };
}

/**
 * Returns "zh-Hant-TW" for "ZH-HANT-tw". `Intl.getCanonicalLocales` would also rename languages, such as
 * "tl-PH" to "fil-PH".
 */
function withUsualCase(tag: string) {
  return tag
    .toLowerCase()
    .replace(/-[a-z]{2}\b/, region => region.toUpperCase())
    .replace(/-[a-z](?=[a-z]{3}\b)/, scriptInitial => scriptInitial.toUpperCase());
}

/** Follows a path such as "bottomNav.home". A name in it may hold dots itself, as "connecting..." does. */
function findText(texts: Texts, key: string): string | undefined {
  const text = texts[key];
  if (typeof text === 'string') return text;

  for (let dot = key.indexOf('.'); dot !== -1; dot = key.indexOf('.', dot + 1)) {
    const branch = texts[key.slice(0, dot)];
    if (typeof branch === 'object') return findText(branch, key.slice(dot + 1));
  }
}
