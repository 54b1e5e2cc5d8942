import { settings } from '@/services/settings';

import { extractQrId, readQrCodeResult } from './scanRules';

test.each([
  { text: `https://${settings.QR_LINK_PREFIX}bike?7`, code: 'bike?7' },
  { text: 'https://other.example/?bike', code: 'https://other.example/?bike' },
  { text: 'bike', code: 'bike' },
  { text: '', code: '' },
])('a QR code that reads "$text" holds the code "$code"', ({ text, code }) => {
  expect(extractQrId(text)).toBe(code);
});

const hardware = { gid: 'H1' };

test.each([
  { reply: { hardware }, means: { hardwareId: 'H1' } },
  { reply: { hardware, error: '' }, means: { hardwareId: 'H1' } },
  {
    reply: { hardware, error: 'In repair' },
    means: { title: 'Error', message: 'In repair' },
  },
  { reply: { error: 'Not in use' }, means: { title: 'Error', message: 'Not in use' } },
  { reply: { hardware: {} }, means: { title: 'Error', message: 'Invalid QR Code' } },
  { reply: null, means: { title: 'Error', message: 'Invalid QR Code' } },
  {
    reply: { hardware, error: 'SYSTEM_IN_HIBERNATION|#||#|' },
    means: { title: 'Closed', message: 'The system is currently in hibernation mode.' },
  },
  {
    reply: { hardware, error: 'SYSTEM_IN_HIBERNATION|#|Winter|#|Back in May' },
    means: { title: 'Winter', message: 'Back in May' },
  },
  {
    reply: { hardware, error: 'HARDWARE_MISSING_CHILD|#|lock|#|' },
    means: {
      title: 'Unavailable',
      message: 'This lock is not ready for rental at this time. Please try another unit.',
    },
  },
])("the server's answer $reply leads to $means", ({ reply, means }) => {
  expect(readQrCodeResult(reply)).toEqual(means);
});
