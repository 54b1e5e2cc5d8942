import { AsYouType } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/min/metadata';

import { plainDigits } from '@/localisation/plainDigits';

import { findCountryOfNumber, type Country } from './countries';
import type { PhoneEntry } from './phoneEntry';

/** The entry after an edit of the number. A calling code, such as "+44", also changes the country. */
export function editPhone({ country, text }: PhoneEntry, edited: string): PhoneEntry {
  const plain = plainDigits(edited);
  // Many countries dial "00" for the "+". A correction can lead to it, too: a deletion, or a "0" typed in
  // front of several digits that begin with "0".
  const isCorrection = edited.length <= text.length || (text !== '0' && plain === `0${text}`);
  const typed = isCorrection ? plain : plain.replace(/^\D*00/, '+');
  const digits = typed.replace(/\D/g, '');

  // Ignore what stands before the "+": iPhones copy invisible characters, some riders type "(+44)".
  if (/^\D*\+/.test(typed)) {
    const typedCountry = findCountryOfNumber(digits, country);
    if (!typedCountry) return { country, text: `+${digits}` };
    const national = digits.slice(typedCountry.callingCode.length - 1);
    return { country: typedCountry, text: groupDigits(typedCountry, national) };
  }

  // Regrouping would move the cursor away while the rider corrects a digit in the middle.
  const isAtEnd = typed.startsWith(text) || text.startsWith(typed);
  return { country, text: isAtEnd ? groupDigits(country, digits) : typed.replace(/[^\d ]/g, '') };
}

/** Groups digits as the country does: "7700900123" becomes "7700 900123". */
function groupDigits({ callingCode, areaCode = '' }: Country, digits: string) {
  if (!digits) return '';
  const written = new AsYouType(undefined, metadata).input(callingCode + areaCode + digits);
  return written.slice(callingCode.length).trim().slice(areaCode.length).trim();
}
