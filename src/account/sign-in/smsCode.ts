import { plainDigits } from '@/localisation/plainDigits';

/** What the code field holds after an edit. `isReady` if that is a complete code, and a new one. */
export function editCode(code: string, typed: string, length: number) {
  const edited = plainDigits(typed).replace(/\D/g, '').slice(0, length);
  return { code: edited, isReady: edited.length === length && edited !== code };
}
