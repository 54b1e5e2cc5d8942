import { plainDigits } from '@/localisation/plainDigits';

/** The code field after an edit, and whether this edit made a code that is worth checking. */
export function editCode(code: string, typed: string, length: number) {
  const edited = plainDigits(typed).replace(/\D/g, '').slice(0, length);
  return { code: edited, isReady: edited.length === length && edited !== code };
}
