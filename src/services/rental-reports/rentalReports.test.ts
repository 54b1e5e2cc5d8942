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

/** Starts the app once more on the same phone. */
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
  await reportPhotos.set({ rentalId, category, uri: taken.uri, note: 'A hole' });
  taken.delete();
}

/** A server that answers every photo alike, and what it was sent. */
function serverWith(outcome: PhotoOutcome) {
  const sent: string[] = [];
  const store = async ({ uri, note }: RentalPhoto) => {
    sent.push(`${note}: ${await new File(uri).text()}`);
    return outcome;
  };
  return { sent, photos: { upload: store } as unknown as PhotoUploader };
}

const photosOnPhone = () => new Directory(Paths.document, 'reported-photos').list().length;

test('a report outlives the app, and keeps where it was made first', async () => {
  await reportHole('R1');
  const { rentalReports } = openApp();
  await rentalReports.add('R1', { source: 'endRental', damageReportCompleted: false });
  expect(await rentalReports.get('R1')).toMatchObject({
    source: 'startRental',
    damageReportCompleted: true,
  });
});

test('a photo stays until the server has it, and is sent again once the rental is over', async () => {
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
  // For a while it is the return's own business.
  await inReturn.reportPhotos.sendUnsent(online.photos, { running: [], ended: ['R1'] });
  await openApp().reportPhotos.sendUnsent(offline.photos, { running: [], ended: ['R1'] });
  expect(online.sent).toEqual([]);

  await openApp().reportPhotos.sendUnsent(online.photos, { running: [], ended: ['R1'] });
  await openApp().reportPhotos.sendUnsent(online.photos, { running: [], ended: ['R1'] });
  expect(online.sent).toEqual(['A hole: the hole of R1']);
  expect(await openApp().rentalReports.get('R1')).toEqual({});
  expect(photosOnPhone()).toBe(1);
});

test("the camera's old files go once a photo has arrived", async () => {
  const old = new File(Paths.cache, 'Camera', 'old.jpg');
  old.create({ intermediates: true });
  await reportHole('R1');
  const { photos } = serverWith({ arrived: true });
  await openApp().reportPhotos.sendUnsent(photos, { running: [], ended: ['R1'] });
  expect(old.exists).toBe(false);
});

test('a photo of the start does not wait for the end of the ride', async () => {
  const online = serverWith({ arrived: true });
  await reportHole('R1');
  const taken = new File(Paths.cache, 'scratch.jpg');
  taken.write('the scratch');
  await openApp().reportPhotos.set({
    rentalId: 'R1',
    category: 'start_issue_cosmetic_damage',
    uri: taken.uri,
    note: 'A scratch',
  });
  await openApp().reportPhotos.sendUnsent(online.photos, { running: ['R1'], ended: [] });
  expect(online.sent).toEqual(['A scratch: the scratch']);
  expect(await openApp().reportPhotos.has({ rentalId: 'R1', category })).toBe(true);
});

test('a photo that arrives late takes no newer one of its kind along', async () => {
  await reportHole('R1');
  const { reportPhotos } = openApp();
  const photo = { rentalId: 'R1', category } as const;
  const take = (name: string) => reportPhotos.set({ ...photo, uri: `file:///${name}.jpg` });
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

test('who looks again meanwhile sends nothing twice', async () => {
  await reportHole('R1');
  const second = { rentalId: 'R1', category: 'damage_photo_end', uri: 'file:///2.jpg' } as const;
  await openApp().reportPhotos.set(second);
  const { rentalReports, reportPhotos } = openApp();
  const looks: Promise<void>[] = [];
  const store = jest.fn(async (photo: RentalPhoto) => {
    if (photo.category === second.category) looks.push(look());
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
  { answer: 'a lapsed sign-in', status: 401, times: 2 },
])('a photo that meets $answer is sent $times times', async ({ status, times }) => {
  const error = Object.assign(new Error('No'), { data: { httpStatus: status } });
  const server = serverWith({ arrived: false, why: 'not confirmed', error });
  await reportHole('R1');
  await openApp().reportPhotos.sendUnsent(server.photos, { running: [], ended: ['R1'] });
  await openApp().reportPhotos.sendUnsent(server.photos, { running: [], ended: ['R1'] });
  expect(server.sent).toHaveLength(times);
});

describe('after the report', () => {
  const clock = jest.spyOn(Date, 'now');
  const pass = (minutes: number) => clock.mockReturnValue(Date.now() + minutes * 60_000);
  afterAll(() => clock.mockRestore());

  test('it counts for a return that follows at once; the damage is told whenever', async () => {
    await reportHole('R1');
    pass(14);
    expect(await openApp().rentalReports.get('R1')).toMatchObject({ damageReportCompleted: true });
    pass(2);
    const late = await openApp().rentalReports.get('R1');
    expect(late).toEqual({ photos: [expect.objectContaining({ category, note: 'A hole' })] });

    // What was found before the ride is not taken back after it.
    await openApp().rentalReports.takeBackDamage('R1');
    expect(await openApp().rentalReports.get('R1')).toEqual(late);
  });

  test('what is left is sent while the app stays open, too', async () => {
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

  test('a photo that the ending sends during a look is not sent again', async () => {
    const { reportPhotos } = openApp();
    await reportPhotos.set({ rentalId: 'R6', uri: 'file:///unit.jpg' });
    await reportPhotos.set({ rentalId: 'R6', category, uri: 'file:///hole.jpg' });
    const store = jest.fn(async (photo: RentalPhoto): Promise<PhotoOutcome> => {
      if (!photo.category) await reportPhotos.send(photos, { rentalId: 'R6', category });
      return { arrived: true };
    });
    const photos = { upload: store } as unknown as PhotoUploader;
    // The phone has slept since.
    pass(16);
    await reportPhotos.sendUnsent(photos, { running: [], ended: ['R6'] });
    expect(store).toHaveBeenCalledTimes(2);
  });

  test('it gets no younger on a phone whose store is read late', async () => {
    jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('Busy'));
    const { rentalReports } = openApp();
    await rentalReports.add('R5', { noCharge: true });
    pass(16);
    expect(await rentalReports.get('R5')).toEqual({});
  });

  test('a lock that never opened counts until it opens', async () => {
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

test('a damage that turns out to be none takes its photo along, and leaves other reasons', async () => {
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

test('a store that could not be read at first loses nothing', async () => {
  await reportHole('R1');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('Busy'));
  const { rentalReports } = openApp();
  await rentalReports.add('R2', { noCharge: true });
  expect(await rentalReports.get('R1')).toMatchObject({ damageReportCompleted: true });
  expect(await openApp().rentalReports.get('R1')).toMatchObject({ damageReportCompleted: true });
  expect(await openApp().rentalReports.get('R2')).toMatchObject({ noCharge: true });
});

test.each([
  { store: 'a store that answers', prepare: () => {} },
  {
    store: 'a store that cannot be read',
    prepare: () => jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('Busy')),
  },
])('nothing is left in $store after the rider has signed out', async ({ prepare }) => {
  await reportHole('R1');
  prepare();
  await openApp().rentalReports.forgetAll();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(new Directory(Paths.document, 'reported-photos').exists).toBe(false);
});

test('a phone that keeps nothing more still knows the report until the app is closed', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValue(new Error('Full'));
  const { rentalReports, reportPhotos } = openApp();
  await rentalReports.add('R1', { noCharge: true });
  await reportPhotos.set({ rentalId: 'R1', category, uri: 'file:///gone.jpg' });
  expect(await rentalReports.get('R1')).toMatchObject({
    noCharge: true,
    photos: [{ name: 'file:///gone.jpg' }],
  });
});

test('a phone whose store never answers holds up nobody more than once', async () => {
  jest.useFakeTimers();
  const never = () => new Promise<never>(() => {});
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(never);
  jest.spyOn(AsyncStorage, 'setItem').mockImplementation(never);
  const { rentalReports, reportPhotos } = openApp();
  async function reportTwice() {
    await rentalReports.add('R9', { noCharge: true });
    await reportPhotos.set({ rentalId: 'R9', category, uri: 'file:///hole.jpg' });
    return rentalReports.get('R9');
  }
  const report = reportTwice();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await report).toMatchObject({ noCharge: true, photos: [{ category }] });
});
