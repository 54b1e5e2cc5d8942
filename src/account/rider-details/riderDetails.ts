import type { TextKey } from '@/localisation';

/** In the order in which they are filled in and checked. */
export const detailNames = ['firstName', 'lastName', 'email'] as const;

export type DetailName = (typeof detailNames)[number];
export type RiderDetails = Record<DetailName, string>;

/** What the rider still has to mend in one field. */
export function problemIn(name: DetailName, text: string): TextKey | undefined {
  const isBlank = !text.trim();
  if (name === 'firstName') return isBlank ? 'pleaseenterfirstname' : undefined;
  if (name === 'lastName') return isBlank ? 'pleaseenterlastname' : undefined;
  if (isBlank) return 'pleaseenteryouremailaddress';
  // Phones that fill in an address add a blank behind it, which no rider sees. It is not sent either.
  return validateEmail(text.trimEnd()) ? undefined : 'pleaseenteravalidemail';
}

const validateEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

export const firstWrong = (details: RiderDetails) =>
  detailNames.find(name => problemIn(name, details[name]));
