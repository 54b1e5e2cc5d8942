import { plainDigits } from '@/localisation/plainDigits';

export function editCode(code: string, typed: string, length: number) {
  const edited = plainDigits(typed).replace(/\D/g, '').slice(0, length);
  return { code: edited, isJustCompleted: edited.length === length && edited !== code };
}
