import type { CountryCode } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/min/metadata';

import { i18n } from '@/localisation';
import { plainDigits } from '@/localisation/plainDigits';

import { canDrawFlags } from './canDrawFlags';
import { englishNames } from './englishNames';

export type Country = {
  /** The two-letter code, such as "GB". */
  cca2: CountryCode;
  name: string;
  /** An emoji; empty where the browser cannot draw flags. */
  flag: string;
  /** With its plus sign, such as "+44". */
  callingCode: string;
  /** Set for some countries: riders there leave it out, but the server needs it. */
  areaCode?: string;
};

const areaCodes: { [Code in CountryCode]?: string } = { KY: '345', SX: '721' };

/** Pairs such as `["44", ["GB", "GG", "IM", "JE"]]`, with the main country first. */
const countriesByCallingCode = () => Object.entries(metadata.country_calling_codes);

let callingCodes: Map<CountryCode, string> | undefined;

function getCallingCode(cca2: CountryCode) {
  callingCodes ??= new Map(
    countriesByCallingCode().flatMap(([code, countries]) =>
      countries.map(country => [country, `+${code}`] as const),
    ),
  );
  return callingCodes.get(cca2) ?? '';
}

// Hermes, the JavaScript engine on phones, has no `Intl.DisplayNames`.
const localNames =
  'DisplayNames' in Intl
    ? new Intl.DisplayNames([i18n.language, 'en'], { type: 'region' })
    : undefined;

/** From "A" to "🇦" in Unicode. Two such letters make a flag: "🇬" and "🇧" are "🇬🇧". */
const TO_FLAG_LETTER = 0x1f1e6 - 0x41;

export function createCountry(cca2: CountryCode, callingCode = getCallingCode(cca2)): Country {
  return {
    cca2,
    name: localNames?.of(cca2) ?? englishNames[cca2],
    flag: canDrawFlags
      ? cca2.replace(/./g, letter => String.fromCodePoint(letter.charCodeAt(0) + TO_FLAG_LETTER))
      : '',
    callingCode,
    areaCode: areaCodes[cca2],
  };
}

/** Finds the country of a number by its calling code. The current one wins if it shares that code. */
export function findCountryOfNumber(digits: string, current: Country) {
  if (digits.startsWith(current.callingCode.slice(1))) return current;
  const match = countriesByCallingCode().find(([code]) => digits.startsWith(code));
  const mainCountry = match?.[1][0];
  return mainCountry && createCountry(mainCountry);
}

/** Abbreviations that riders search for although they are not the two-letter code. */
const shortNames: { [Code in CountryCode]?: string } = { US: 'usa', GB: 'uk', AE: 'uae' };

let sortedCountries: Country[] | undefined;

function listCountries() {
  const countries = (Object.keys(englishNames) as CountryCode[]).map(cca2 => createCountry(cca2));
  // The English names are in order already.
  if (!localNames) return countries;
  const { compare } = new Intl.Collator(i18n.language);
  return countries.sort((one, other) => compare(one.name, other.name));
}

/**
 * Finds countries by name, abbreviation or calling code: first those that the text names exactly,
 * then those that begin with it, then those whose name contains it.
 */
export function findCountries(typed: string) {
  const text = normalize(plainDigits(typed).trim());
  const countries = (sortedCountries ??= listCountries());
  const rules = [
    ({ cca2 }: Country) => normalize(cca2) === text || shortNames[cca2] === text,
    ({ name, callingCode }: Country) =>
      normalize(name).startsWith(text) || callingCode.startsWith(`+${text.replace('+', '')}`),
    ({ name }: Country) => normalize(name).includes(text),
  ];
  return [...new Set(rules.flatMap(rule => countries.filter(rule)))];
}

/** Drops accents and capitals, so that "cote d'ivoire" finds "Côte d’Ivoire". */
function normalize(text: string) {
  const withoutAccents = text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
  return withoutAccents.replace(/’/g, "'").toLowerCase();
}
