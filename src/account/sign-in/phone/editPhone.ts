import { AsYouType } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/min/metadata';

import { plainDigits } from '@/localisation/plainDigits';

import { countryOfNumber, type Country } from './countries';
import type { PhoneEntry } from './phoneEntry';

export function editPhone({ country, text }: PhoneEntry, written: string): PhoneEntry {
  const typed = plainDigits(written);
  const digits = typed.replace(/\D/g, '');

  // An iPhone copies a number with invisible signs around it, and some write "(+44)".
  if (/^\D*\+/.test(typed)) {
    const own = countryOfNumber(digits, country);
    if (!own) return { country, text: `+${digits}` };
    return { country: own, text: inGroups(own, digits.slice(own.callingCode.length - 1)) };
  }

  // New groups would throw the cursor out of the middle of the number, where a rider mends a digit.
  const isAtEnd = typed.startsWith(text) || text.startsWith(typed);
  return { country, text: isAtEnd ? inGroups(country, digits) : typed.replace(/[^\d ]/g, '') };
}

/** "7700900123" as "7700 900123", the way the country writes it. */
function inGroups({ callingCode, areaCode = '' }: Country, digits: string) {
  if (!digits) return '';
  const written = new AsYouType(undefined, metadata).input(callingCode + areaCode + digits);
  return written.slice(callingCode.length).trim().slice(areaCode.length).trim();
}
