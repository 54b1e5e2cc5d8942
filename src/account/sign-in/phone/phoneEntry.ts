import type { Country } from './countries';

/** What the phone field holds: a country, and the number as it is shown. */
export type PhoneEntry = { country: Country; text: string };

const LENGTH_WITH_AREA_CODE = 10;

/** The number and calling code in the form that the login request needs. */
export function numberToSend({ country, text }: PhoneEntry) {
  const { areaCode = '', callingCode } = country;
  const number = text.replace(/\s/g, '');
  const hasAreaCode = number.length === LENGTH_WITH_AREA_CODE && number.startsWith(areaCode);
  return {
    phone: hasAreaCode ? number : areaCode + number,
    countryCode: callingCode.replace('+', ''),
  };
}
