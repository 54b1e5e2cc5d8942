import type { Country } from './countries';

/** What the phone field holds: a country, and the number as it is shown. */
export type PhoneEntry = { country: Country; text: string };

const LENGTH_WITH_AREA_CODE = 10;

/** The number and calling code in the form that the login request needs. */
export function numberToSend({ country, text }: PhoneEntry) {
  const { areaCode = '', callingCode } = country;
  const digits = text.replace(/\s/g, '');
  // Americans also write "1 (802) 555-0101". That "1" is the country code: no area code begins with it.
  const number = callingCode === '+1' ? digits.replace(/^1(?=\d{10}$)/, '') : digits;
  const hasAreaCode = number.length === LENGTH_WITH_AREA_CODE;
  return {
    phone: hasAreaCode ? number : areaCode + number,
    countryCode: callingCode.replace('+', ''),
  };
}
