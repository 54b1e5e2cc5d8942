import type { EndRentalParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import type { PhotoOutcome, PhotoUploader } from '@/services/photos';
import { rentalReports, reportPhotos } from '@/services/rental-reports';
import { showErrorToast, showToast } from '@/shell/toast';

import type { EndingContext } from './ending.types';
import { endRental } from './endRental';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/shell/toast', () => ({ showToast: jest.fn(), showErrorToast: jest.fn() }));
jest.spyOn(Analytics, 'track').mockResolvedValue();

const earlyEnd: EndRentalParams = {
  id: 'R1',
  earlyEndReported: true,
  earlyEndTags: ['failed_to_unlock'],
  earlyEndNote: 'It never opened',
  earlyEndDuration: 95,
};
const checkedHull: EndRentalParams = { id: 'R1', noDamageConfirmed: true };

let photoCount = 0;
const newPhoto = () => `file:///${++photoCount}.jpg`;

type Options = Partial<Pick<EndingContext, 'sendEndRequest' | 'dropHullCheck'>> & {
  uploadPhoto?: () => Promise<PhotoOutcome>;
};

/** A rental that is ended without any failure, unless `options` has one. `log` lists what was done. */
function prepareEnding(params: EndingContext['params'], options: Options = {}) {
  const { uploadPhoto = async () => ({ arrived: true, link: 'photo-url' }), ...others } = options;
  const log: string[] = [];
  const uploader = {
    upload({ category = 'return photo' }) {
      log.push(category);
      return uploadPhoto();
    },
  };
  const context: EndingContext = {
    rental: { id: 'R1', start: { station: { id: 'S1' } } },
    params,
    returnPhoto: { uri: newPhoto() },
    uploader: uploader as PhotoUploader,
    withUnitName: title => title,
    findEndCoordinates: async () => ({ lat: 44, lng: -73 }),
    sendEndRequest: jest.fn(async () => void log.push('endRental')),
    dropHullCheck: async () => void log.push('dropHullCheck'),
    ...others,
  };
  return { context, log, run: () => endRental(context) };
}

beforeEach(async () => {
  jest.clearAllMocks();
  await rentalReports.forgetAll();
  for (const category of ['early_end_photo', 'hull_photo_end'] as const) {
    await reportPhotos.keep({ rentalId: 'R1', category, uri: newPhoto() });
  }
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the photo of an early end is uploaded first, so that its report contains the URL', async () => {
  const { context, log, run } = prepareEnding(earlyEnd);
  expect(await run()).toBe('receipt of an early end');
  expect(log).toEqual(['early_end_photo', 'endRental', 'dropHullCheck', 'return photo']);
  expect(context.sendEndRequest).toHaveBeenCalledWith({
    rental_id: 'R1',
    body: {
      type: 'user',
      latitude: 44,
      longitude: -73,
      station_id: 'S1',
      early_end_report: {
        tags: ['failed_to_unlock'],
        photo_urls: ['photo-url'],
        description: 'It never opened',
        duration_at_report: 95,
      },
    },
  });
});

test('after a refusal the rider can try again, and no photo is uploaded twice', async () => {
  const sendEndRequest = jest.fn().mockRejectedValueOnce(new Error('The lock is open'));
  const { log, run } = prepareEnding(earlyEnd, { sendEndRequest });
  expect(await run()).toBeUndefined();
  expect(showErrorToast).toHaveBeenCalledTimes(1);
  expect(log).toEqual(['early_end_photo']);

  expect(await run()).toBe('receipt of an early end');
  expect(log).toEqual(['early_end_photo', 'dropHullCheck', 'return photo']);
});

test('a rider who has only reported damage sends no early-end report', async () => {
  const { context, run } = prepareEnding({ id: 'R1', damageNote: 'A hole' });
  await run();
  expect(context.sendEndRequest).toHaveBeenCalledWith({
    rental_id: 'R1',
    body: expect.objectContaining({ early_end_report: undefined }),
  });
});

test('if the server is already ending the rental, its photos are uploaded and the receipt opens', async () => {
  const conflict = Object.assign(new Error('Busy'), { data: { code: 'CONFLICT' } });
  const params: EndRentalParams = { ...checkedHull, source: 'startRental' };
  const { log, run } = prepareEnding(params, { sendEndRequest: () => Promise.reject(conflict) });
  const nextScreen = run();
  await jest.advanceTimersByTimeAsync(2_900);
  expect(log.toSorted()).toEqual(['dropHullCheck', 'hull_photo_end', 'return photo']);
  expect(showToast).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(100);
  expect(await nextScreen).toBe('receipt');
});

test('the receipt opens even if the uploads and the storage never answer', async () => {
  const neverAnswer = () => new Promise<never>(() => {});
  const options = { uploadPhoto: neverAnswer, dropHullCheck: neverAnswer };
  const { context, run } = prepareEnding({ ...earlyEnd, ...checkedHull }, options);
  const nextScreen = run();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(context.sendEndRequest).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await nextScreen).toBe('receipt of an early end');
});

test.each<[EndRentalParams, string]>([
  [{ id: 'R1' }, 'receipt'],
  [{ id: 'R1', source: 'startRental' }, 'scan'],
])('after the end of %j the rider goes on to: %s', async (params, nextScreen) => {
  expect(await prepareEnding(params).run()).toBe(nextScreen);
});
