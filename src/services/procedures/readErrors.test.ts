import {
  isConflict,
  isWrongEmailCode,
  readJoinError,
  readProfileError,
  readScanError,
  readStartError,
} from './readErrors';

const error = (message: string, data?: object) => Object.assign(new Error(message), { data });

test.each([
  { error: error('Busy', { code: 'CONFLICT' }), start: true, end: true },
  {
    error: error('Busy', { code: 'BAD_REQUEST', cause: { statusCode: 409 } }),
    start: true,
    end: true,
  },
  { error: error('Rental is already being started'), start: true, end: false },
  { error: error('Rental is already being processed'), start: false, end: true },
  { error: error('Network request failed'), start: false, end: false },
])('$error.message: conflict of a start $start, of an end $end', ({ error, start, end }) => {
  expect([isConflict('startRental', error), isConflict('endRental', error)]).toEqual([start, end]);
});

test.each([
  [readStartError, '[CARD_DECLINED]  No funds', { type: 'CARD_DECLINED', text: 'No funds' }],
  [readStartError, 'No [bike] here', { type: 'UNKNOWN_ERROR', text: 'No [bike] here' }],
  [readStartError, '[A] one\ntwo', { type: 'UNKNOWN_ERROR', text: '[A] one\ntwo' }],
  [readProfileError, '[{"message":"Invalid email"},{"message":"Too long"}]', 'Invalid email'],
  [readProfileError, 'Not now', 'Not now'],
  [readProfileError, '[]', '[]'],
  [readProfileError, 'null', 'null'],
  [readJoinError, 'Error: bad_password', 'bad_password'],
  [readJoinError, 'Out of order', undefined],
  [isWrongEmailCode, 'code: invalid_value', true],
])('%p of "%s"', (read, message, expected) => {
  expect(read(error(message))).toEqual(expected);
});

test.each([
  [
    'SYSTEM_IN_HIBERNATION|#|Winter|#|Back in May',
    { kind: 'hibernating', title: 'Winter', message: 'Back in May' },
  ],
  ['SYSTEM_IN_HIBERNATION|#|Winter', { kind: 'other', message: 'SYSTEM_IN_HIBERNATION|#|Winter' }],
  ['HARDWARE_MISSING_CHILD|#|lock', { kind: 'incomplete', missingPart: 'lock' }],
  ['Unknown code', { kind: 'other', message: 'Unknown code' }],
])('the error of a scanned code is read: %s', (text, expected) => {
  expect(readScanError(text)).toEqual(expected);
});
