import AsyncStorage from '@react-native-async-storage/async-storage';
import * as files from 'expo-file-system';

import type { PhotoOutcome, PhotoUploader, RentalPhoto } from '@/services/photos';
import * as withTimeout from '@/services/withTimeout';

import type * as Reports from '.';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const { Directory, File, Paths } = files;
const category = 'damage_photo_start';

/** Opens the app anew on the same phone: only what was stored is still there. */
function openApp() {
  const app: { reports?: typeof Reports } = {};
  jest.isolateModules(() => {
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    jest.doMock('expo-file-system', () => files);
    jest.doMock('@/services/withTimeout', () => withTimeout);
    app.reports = require('.') as typeof Reports;
  });
  if (!app.reports) throw new Error('The app did not start');
  return app.reports;
}

async function reportHole(rentalId: string) {
  const taken = new File(Paths.cache, `${rentalId}.jpg`);
  taken.write(`the hole of ${rentalId}`);
  const { rentalReports, reportPhotos } = openApp();
  await rentalReports.add(rentalId, { source: 'startRental', damageReportCompleted: true });
  await reportPhotos.keep({ rentalId, category, uri: taken.uri, note: 'A hole' });
  taken.delete();
}

/** A server that answers each photo with `outcome`. `sent` lists the notes and files it was sent. */
function serverWith(outcome: PhotoOutcome) {
  const sent: string[] = [];
  const store = async ({ uri, note }: RentalPhoto) => {
    sent.push(`${note}: ${await new File(uri).text()}`);
    return outcome;
  };
  return { sent, photos: { upload: store } as unknown as PhotoUploader };
}

const photosOnPhone = () => new Directory(Paths.document, 'reported-photos').list().length;

test('a report is still there after the app was closed, and keeps its first source', async () => {
  await reportHole('R1');
  const { rentalReports } = openApp();
  await rentalReports.add('R1', { source: 'endRental', damageReportCompleted: false });
  expect(await rentalReports.get('R1')).toMatchObject({
    source: 'startRental',
    damageReportCompleted: true,
  });
});

test('a photo stays on the phone until it is uploaded, and is sent again once the rental is over', async () => {
  const offline = serverWith({
    arrived: false,
    why: 'not sent',
    error: new withTimeout.NoAnswerError(),
  });
  const online = serverWith({ arrived: true });
  await reportHole('R1');
  await reportHole('R2');

  const inReturn = openApp();
  await inReturn.reportPhotos.send(offline.photos, { rentalId: 'R1', category });
  // The return has just used the report, so it may still be sending the photo.
  await inReturn.reportPhotos.sendUnsent(online.photos, { running: [], ended: ['R1'] });
  await openApp().reportPhotos.sendUnsent(offline.photos, { running: [], ended: ['R1'] });
  expect(online.sent).toEqual([]);

  await openApp().reportPhotos.sendUnsent(online.photos, { running: [], ended: ['R1'] });
  await openApp().reportPhotos.sendUnsent(online.photos, { running: [], ended: ['R1'] });
  expect(online.sent).toEqual(['A hole: the hole of R1']);
  expect(await openApp().rentalReports.get('R1')).toEqual({});
  expect(photosOnPhone()).toBe(1);
});

test('a sent photo is deleted only after the phone has stored that it was sent', async () => {
  await reportHole('R1');
  const { photos } = serverWith({ arrived: true });
  const photosBefore = photosOnPhone();
  const photosDuringWrite = new Promise(resolve => {
    jest.mocked(AsyncStorage.setItem).mockImplementationOnce(async () => resolve(photosOnPhone()));
  });
  await openApp().reportPhotos.sendUnsent(photos, { running: [], ended: ['R1'] });
  expect(await photosDuringWrite).toBe(photosBefore);
});

test("the camera's old files are deleted once a photo is uploaded", async () => {
  const old = new File(Paths.cache, 'Camera', 'old.jpg');
  old.create({ intermediates: true });
  await reportHole('R1');
  const { photos } = serverWith({ arrived: true });
  await openApp().reportPhotos.sendUnsent(photos, { running: [], ended: ['R1'] });
  expect(old.exists).toBe(false);
});

test('a photo of the check after the start is sent during the ride', async () => {
  const online = serverWith({ arrived: true });
  await reportHole('R1');
  const taken = new File(Paths.cache, 'scratch.jpg');
  taken.write('the scratch');
  await openApp().reportPhotos.keep({
    rentalId: 'R1',
    category: 'start_issue_cosmetic_damage',
    uri: taken.uri,
    note: 'A scratch',
  });
  await openApp().reportPhotos.sendUnsent(online.photos, { running: ['R1'], ended: [] });
  expect(online.sent).toEqual(['A scratch: the scratch']);
  expect(await openApp().reportPhotos.has({ rentalId: 'R1', category })).toBe(true);
});

test('a photo that replaces another one stays on the phone when that one is uploaded or removed', async () => {
  await reportHole('R1');
  const { reportPhotos } = openApp();
  const photo = { rentalId: 'R1', category } as const;
  const take = (name: string) => reportPhotos.keep({ ...photo, uri: `file:///${name}.jpg` });
  const store = async (): Promise<PhotoOutcome> => {
    await take('newer');
    return { arrived: true };
  };
  await reportPhotos.sendUnsent({ upload: store } as unknown as PhotoUploader, {
    running: [],
    ended: ['R1'],
  });
  expect(await reportPhotos.has(photo)).toBe(true);

  const forgetNewer = await take('newer');
  await take('newest');
  await forgetNewer();
  expect(await reportPhotos.has(photo)).toBe(true);
});

test('a second search for unsent photos sends none that the first one is sending', async () => {
  await reportHole('R1');
  const second = { rentalId: 'R1', category: 'damage_photo_end', uri: 'file:///2.jpg' } as const;
  await openApp().reportPhotos.keep(second);
  const { rentalReports, reportPhotos } = openApp();
  const looks: Promise<void>[] = [];
  const store = jest.fn(async (photo: RentalPhoto) => {
    if (photo.category === second.category && !looks.length) looks.push(look());
    return { arrived: false, why: 'not sent', error: new withTimeout.NoAnswerError() };
  });
  const photos = { upload: store } as unknown as PhotoUploader;
  const look = () => reportPhotos.sendUnsent(photos, { running: [], ended: ['R1'] });
  await look();
  await Promise.all(looks);
  expect(store).toHaveBeenCalledTimes(2);
  await rentalReports.forgetAll();
});

test.each([
  { answer: 'a refusal', status: 400, times: 1 },
  { answer: 'a fault of the server', status: 503, times: 2 },
  { answer: 'an expired sign-in', status: 401, times: 2 },
])('after $answer, a photo is sent $times time(s) in all', async ({ status, times }) => {
  const error = Object.assign(new Error('No'), { data: { httpStatus: status } });
  const server = serverWith({ arrived: false, why: 'not confirmed', error });
  await reportHole('R1');
  await openApp().reportPhotos.sendUnsent(server.photos, { running: [], ended: ['R1'] });
  await openApp().reportPhotos.sendUnsent(server.photos, { running: [], ended: ['R1'] });
  expect(server.sent).toHaveLength(times);
});

describe('some time after a report', () => {
  const clock = jest.spyOn(Date, 'now');
  const pass = (minutes: number) => clock.mockReturnValue(Date.now() + minutes * 60_000);
  afterAll(() => clock.mockRestore());

  test('it expires after 15 minutes, but the photo of a damage stays', async () => {
    await reportHole('R1');
    pass(14);
    expect(await openApp().rentalReports.get('R1')).toMatchObject({ damageReportCompleted: true });
    pass(2);
    const late = await openApp().rentalReports.get('R1');
    expect(late).toEqual({ photos: [expect.objectContaining({ category, note: 'A hole' })] });

    // A damage found before the ride cannot be taken back after it.
    await openApp().rentalReports.takeBackDamage('R1');
    expect(await openApp().rentalReports.get('R1')).toEqual(late);
  });

  test('unsent photos are sent even if the app was never closed', async () => {
    const server = serverWith({ arrived: true });
    await reportHole('R1');
    const { rentalReports, reportPhotos } = openApp();
    await rentalReports.get('R1');
    pass(14);
    await reportPhotos.sendUnsent(server.photos, { running: [], ended: ['R1'] });
    expect(server.sent).toHaveLength(0);
    pass(2);
    await reportPhotos.sendUnsent(server.photos, { running: [], ended: ['R1'] });
    expect(server.sent).toHaveLength(1);
  });

  test('a photo that the return sends during a search for unsent photos is sent once', async () => {
    const { reportPhotos } = openApp();
    await reportPhotos.keep({ rentalId: 'R6', uri: 'file:///unit.jpg' });
    await reportPhotos.keep({ rentalId: 'R6', category, uri: 'file:///hole.jpg' });
    const store = jest.fn(async (photo: RentalPhoto): Promise<PhotoOutcome> => {
      if (!photo.category) await reportPhotos.send(photos, { rentalId: 'R6', category });
      return { arrived: true };
    });
    const photos = { upload: store } as unknown as PhotoUploader;
    pass(16);
    await reportPhotos.sendUnsent(photos, { running: [], ended: ['R6'] });
    expect(store).toHaveBeenCalledTimes(2);
  });

  test('it expires on time even if the storage could not be read at first', async () => {
    jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('Busy'));
    const { rentalReports } = openApp();
    await rentalReports.add('R5', { noCharge: true });
    pass(16);
    expect(await rentalReports.get('R5')).toEqual({});
  });

  test('it stays if a lock did not open, until the lock opens', async () => {
    const { rentalReports } = openApp();
    const unlockFailedReport = { bleUnlockFailed: true, noCharge: true };
    await rentalReports.add('R3', unlockFailedReport);
    await rentalReports.add('R4', unlockFailedReport);
    pass(600);
    expect(await rentalReports.get('R3')).toMatchObject(unlockFailedReport);

    await rentalReports.setLockOpened('R3', 'ride');
    expect(await rentalReports.get('R3')).toEqual({});
    await rentalReports.setLockOpened('R4', 'return');
    expect(await rentalReports.get('R4')).toMatchObject({ noCharge: true });
    pass(16);
    expect(await rentalReports.get('R4')).toEqual({});
  });
});

test('taking back a damage also removes its photo, but no other report', async () => {
  await reportHole('R1');
  await reportHole('R2');
  const { rentalReports } = openApp();
  await rentalReports.add('R2', { earlyEndReported: true });
  await rentalReports.takeBackDamage('R1');
  await rentalReports.takeBackDamage('R2');
  expect(await rentalReports.get('R1')).toEqual({});
  expect(await rentalReports.get('R2')).toMatchObject({ source: 'startRental', photos: [] });
  expect(photosOnPhone()).toBe(0);
});

test('a storage that cannot be read at first loses no report', async () => {
  await reportHole('R1');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('Busy'));
  const { rentalReports } = openApp();
  await rentalReports.add('R2', { noCharge: true });
  expect(await rentalReports.get('R1')).toMatchObject({ damageReportCompleted: true });
  expect(await openApp().rentalReports.get('R1')).toMatchObject({ damageReportCompleted: true });
  expect(await openApp().rentalReports.get('R2')).toMatchObject({ noCharge: true });
});

test.each([
  { storage: 'a storage that answers', prepare: () => {} },
  {
    storage: 'a storage that cannot be read',
    prepare: () => jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('Busy')),
  },
])('nothing is left in $storage after the account was deleted', async ({ prepare }) => {
  await reportHole('R1');
  prepare();
  await openApp().rentalReports.forgetAll();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(new Directory(Paths.document, 'reported-photos').exists).toBe(false);
});

test('a phone whose storage is full knows the report until the app is closed', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValue(new Error('Full'));
  const { rentalReports, reportPhotos } = openApp();
  await rentalReports.add('R1', { noCharge: true });
  await reportPhotos.keep({ rentalId: 'R1', category, uri: 'file:///gone.jpg' });
  expect(await rentalReports.get('R1')).toMatchObject({
    noCharge: true,
    photos: [{ name: 'file:///gone.jpg' }],
  });
});

test('a storage that never answers delays the rider by five seconds in all', async () => {
  jest.useFakeTimers();
  const never = () => new Promise<never>(() => {});
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(never);
  jest.spyOn(AsyncStorage, 'setItem').mockImplementation(never);
  const { rentalReports, reportPhotos } = openApp();
  async function reportTwice() {
    await rentalReports.add('R9', { noCharge: true });
    await reportPhotos.keep({ rentalId: 'R9', category, uri: 'file:///hole.jpg' });
    return rentalReports.get('R9');
  }
  const report = reportTwice();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await report).toMatchObject({ noCharge: true, photos: [{ category }] });
});
