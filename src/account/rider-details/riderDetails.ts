import type { TextKey } from '@/localisation';

/** In the order of the form. */
export const detailNames = ['firstName', 'lastName', 'email'] as const;

export type DetailName = (typeof detailNames)[number];
export type RiderDetails = Record<DetailName, string>;

export function getDetailError(name: DetailName, text: string): TextKey | undefined {
  const isBlank = !text.trim();
  if (name === 'firstName') return isBlank ? 'pleaseenterfirstname' : undefined;
  if (name === 'lastName') return isBlank ? 'pleaseenterlastname' : undefined;
  if (isBlank) return 'pleaseenteryouremailaddress';
  // Autofill adds a trailing space that riders do not see. Callers trim it before sending.
  return validateEmail(text.trimEnd()) ? undefined : 'pleaseenteravalidemail';
}

const validateEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

export const findFirstInvalidDetail = (details: RiderDetails) =>
  detailNames.find(name => getDetailError(name, details[name]));
