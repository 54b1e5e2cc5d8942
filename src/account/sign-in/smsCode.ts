import { plainDigits } from '@/localisation/plainDigits';

/** The code after an edit of its text field, and whether this edit has completed it. */
export function editCode(code: string, typed: string, length: number) {
  const edited = plainDigits(typed).replace(/\D/g, '').slice(0, length);
  return { code: edited, isJustCompleted: edited.length === length && edited !== code };
}
