import type { CountryCode } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/min/metadata';

import { i18n } from '@/localisation';

import { drawsFlags } from './drawsFlags';
import { englishNames } from './englishNames';

export type Country = {
  /** The two-letter code, such as "GB". */
  cca2: CountryCode;
  name: string;
  /** Empty where none can be drawn. */
  flag: string;
  /** With its plus sign, such as "+44". */
  callingCode: string;
  /** Where riders leave the area code out, as there is only one. The server wants it. */
  areaCode?: string;
};

const areaCodes: { [Code in CountryCode]?: string } = { KY: '345', SX: '721' };

/** The countries of each calling code, the main one first. */
const members = () => Object.entries(metadata.country_calling_codes);

let callingCodes: Map<CountryCode, string> | undefined;

function callingCodeOf(cca2: CountryCode) {
  callingCodes ??= new Map(
    members().flatMap(([code, all]) => all.map(each => [each, `+${code}`] as const)),
  );
  return callingCodes.get(cca2) ?? '';
}

// The script engine of phones knows no names of countries.
const localNames =
  'DisplayNames' in Intl
    ? new Intl.DisplayNames([i18n.language, 'en'], { type: 'region' })
    : undefined;

/** From a capital letter to the sign that makes a flag together with another. */
const TO_FLAG = 0x1f1e6 - 0x41;

export function countryOf(cca2: CountryCode, callingCode = callingCodeOf(cca2)): Country {
  return {
    cca2,
    name: localNames?.of(cca2) ?? englishNames[cca2],
    flag: drawsFlags
      ? cca2.replace(/./g, letter => String.fromCodePoint(letter.charCodeAt(0) + TO_FLAG))
      : '',
    callingCode,
    areaCode: areaCodes[cca2],
  };
}

/** The country whose calling code the digits begin with: the current one, if it may be meant. */
export function countryOfNumber(digits: string, current: Country) {
  if (digits.startsWith(current.callingCode.slice(1))) return current;
  const [, [mainCountry] = []] = members().find(([code]) => digits.startsWith(code)) ?? [];
  return mainCountry && countryOf(mainCountry);
}

/** What riders call their country where that is neither its name nor its code. */
const shortNames: { [Code in CountryCode]?: string } = { US: 'usa', GB: 'uk', AE: 'uae' };

let sorted: Country[] | undefined;

/** All countries by name, worked out when first asked for. */
function allCountries() {
  if (sorted) return sorted;
  const { compare } = new Intl.Collator(i18n.language);
  sorted = (Object.keys(englishNames) as CountryCode[]).map(cca2 => countryOf(cca2));
  return localNames ? sorted.sort((one, other) => compare(one.name, other.name)) : sorted;
}

/**
 * By part of a name, a two-letter code, a short name or a calling code. What is the text comes
 * first, then what begins with it.
 */
export function findCountries(typed: string) {
  const text = plain(typed.trim());
  const rules = [
    ({ cca2 }: Country) => plain(cca2) === text || shortNames[cca2] === text,
    ({ name, callingCode }: Country) =>
      plain(name).startsWith(text) || callingCode.startsWith(`+${text.replace('+', '')}`),
    ({ name }: Country) => plain(name).includes(text),
  ];
  return [...new Set(rules.flatMap(rule => allCountries().filter(rule)))];
}

/** "cote d'ivoire" finds "Côte d’Ivoire". */
function plain(text: string) {
  const withoutAccents = text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
  return withoutAccents.replace(/’/g, "'").toLowerCase();
}
