import type { TextKey } from '@/localisation';

export type RiderDetails = { firstName: string; lastName: string; email: string };

/** What the rider still has to mend in one field. */
export function problemIn(field: keyof RiderDetails, text: string): TextKey | undefined {
  const isBlank = !text.trim();
  if (field === 'firstName') return isBlank ? 'pleaseenterfirstname' : undefined;
  if (field === 'lastName') return isBlank ? 'pleaseenterlastname' : undefined;
  if (isBlank) return 'pleaseenteryouremailaddress';
  return validateEmail(text) ? undefined : 'pleaseenteravalidemail';
}

export const validateEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
