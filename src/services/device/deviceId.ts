import { storedKeys } from '@/services/storage/storedKeys';

const LETTERS_AND_DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** The phone's last push token. Undefined if it never got one, or if storage fails. */
export const getToken = () => storedKeys.deviceToken.read().catch(() => undefined);

/** Ten random letters and digits: the device id of a phone without a push token. */
export function makeid() {
  return Array.from(
    { length: 10 },
    () => LETTERS_AND_DIGITS[Math.floor(Math.random() * LETTERS_AND_DIGITS.length)],
  ).join('');
}
