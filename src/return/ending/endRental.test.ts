import type { EndRentalParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import type { PhotoOutcome, PhotoUploader } from '@/services/photos';
import { rentalReports, reportPhotos } from '@/services/rental-reports';
import { showErrorToast, showToast } from '@/shell/toast';

import type { Ending } from './ending.types';
import { endRental } from './endRental';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/shell/toast', () => ({ showToast: jest.fn(), showErrorToast: jest.fn() }));
jest.spyOn(Analytics, 'track').mockResolvedValue();

const early: EndRentalParams = {
  id: 'R1',
  earlyEndReported: true,
  earlyEndTags: ['failed_to_unlock'],
  earlyEndNote: 'It never opened',
  earlyEndDuration: 95,
};
const hull: EndRentalParams = { id: 'R1', noDamageConfirmed: true };

let taken = 0;
const newPhoto = () => `file:///${++taken}.jpg`;
const never = () => new Promise<never>(() => {});
const stored: PhotoOutcome = { arrived: true, link: 'kept' };

/** An ending for which all goes well, unless told otherwise. */
function start(params: Ending['params'], { photo = stored, ...more }: Options = {}) {
  const log: string[] = [];
  const answer = (name: string) =>
    typeof photo === 'function' ? photo() : (log.push(name), photo);
  const photos = { upload: jest.fn(async ({ category = 'return photo' }) => answer(category)) };
  const ending: Ending = {
    rental: { id: 'R1', start: { station: { id: 'S1' } } },
    params,
    returnPhoto: { uri: newPhoto() },
    photoStore: photos as unknown as PhotoUploader,
    withUnitName: title => title,
    findEndCoordinates: async () => ({ lat: 44, lng: -73 }),
    sendEndRequest: jest.fn(async () => void log.push('end')),
    setRentalEnded: async () => void log.push('settled'),
    ...more,
  };
  return { ending, log, run: () => endRental(ending) };
}
type Options = Partial<Pick<Ending, 'sendEndRequest' | 'findEndCoordinates'>> & {
  photo?: PhotoOutcome | (() => Promise<PhotoOutcome>);
};

beforeEach(async () => {
  jest.clearAllMocks();
  await rentalReports.forgetAll();
  for (const category of ['early_end_photo', 'hull_photo_end'] as const) {
    await reportPhotos.keep({ rentalId: 'R1', category, uri: newPhoto() });
  }
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the photo of an early end comes first, and its report goes along', async () => {
  const { ending, log, run } = start(early);
  expect(await run()).toBe('receipt of an early end');
  expect(log).toEqual(['early_end_photo', 'end', 'settled', 'return photo']);
  expect(ending.sendEndRequest).toHaveBeenCalledWith({
    rental_id: 'R1',
    body: {
      type: 'user',
      latitude: 44,
      longitude: -73,
      station_id: 'S1',
      early_end_report: {
        tags: ['failed_to_unlock'],
        photo_urls: ['kept'],
        description: 'It never opened',
        duration_at_report: 95,
      },
    },
  });
});

test('a refusal leaves the rider where they are; the next try sends no photo twice', async () => {
  const sendEndRequest = jest.fn().mockRejectedValueOnce(new Error('The lock is open'));
  const { log, run } = start(early, { sendEndRequest });
  expect(await run()).toBeUndefined();
  expect(showErrorToast).toHaveBeenCalledTimes(1);
  expect(log).toEqual(['early_end_photo']);

  expect(await run()).toBe('receipt of an early end');
  expect(log).toEqual(['early_end_photo', 'settled', 'return photo']);
});

test('a damage alone makes no early end of a ride', async () => {
  const { ending, run } = start({ id: 'R1', damageNote: 'A hole' });
  await run();
  expect(ending.sendEndRequest).toHaveBeenCalledWith({
    rental_id: 'R1',
    body: expect.objectContaining({ early_end_report: undefined }),
  });
});

test('a rental that is ended already keeps its photos and leads to the receipt', async () => {
  const conflict = Object.assign(new Error('Busy'), { data: { code: 'CONFLICT' } });
  const params: Ending['params'] = { ...hull, source: 'startRental' };
  const { log, run } = start(params, { sendEndRequest: () => Promise.reject(conflict) });
  const nextScreen = run();
  await jest.advanceTimersByTimeAsync(2_900);
  expect(log.toSorted()).toEqual(['hull_photo_end', 'return photo', 'settled']);
  expect(showToast).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(100);
  expect(await nextScreen).toBe('receipt');
});

test('photos that never arrive hold up neither the end nor the receipt', async () => {
  const { ending, run } = start({ ...early, ...hull }, { photo: never });
  const nextScreen = run();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(ending.sendEndRequest).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await nextScreen).toBe('receipt of an early end');
});

test.each<[EndRentalParams, string]>([
  [{ id: 'R1' }, 'receipt'],
  [{ id: 'R1', source: 'startRental' }, 'scan'],
])('after the end of %j the rider goes on to: %s', async (params, nextScreen) => {
  expect(await start(params).run()).toBe(nextScreen);
});
