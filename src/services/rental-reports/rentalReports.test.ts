import AsyncStorage from '@react-native-async-storage/async-storage';
import * as files from 'expo-file-system';

import type * as Reports from './rentalReports';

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
    app.reports = require('./rentalReports') as typeof Reports;
  });
  if (!app.reports) throw new Error('The app did not start');
  return app.reports.rentalReports;
}

async function reportHole(rentalGid: string) {
  const taken = new File(Paths.cache, `${rentalGid}.jpg`);
  taken.write(`the hole of ${rentalGid}`);
  const reports = openApp();
  await reports.add(rentalGid, { source: 'startRental', damageReportCompleted: true });
  await reports.setPhoto(rentalGid, { category, uri: taken.uri, note: 'A hole' });
  taken.delete();
}

const photosOnPhone = () => new Directory(Paths.document, 'reported-photos').list().length;

test('a report outlives the app, and its photo the rental until the server has it', async () => {
  await reportHole('R1');
  await reportHole('R2');

  const reports = openApp();
  const photo = await reports.photoOf('R1', category);
  expect(photo?.note).toBe('A hole');
  expect(await new File(photo?.uri ?? '').text()).toBe('the hole of R1');
  expect(
    await reports.add('R1', { source: 'endRental', damageReportCompleted: false }),
  ).toMatchObject({ source: 'startRental', damageReportCompleted: true });

  await reports.end('R1');
  expect(Object.keys(await openApp().of('R1'))).toEqual(['photos']);
  await openApp().setPhotoSent('R1', category);
  await openApp().end('R1');
  expect(await openApp().of('R1')).toEqual({});
  expect(photosOnPhone()).toBe(1);
});

describe('after the report', () => {
  const clock = jest.spyOn(Date, 'now');
  const pass = (minutes: number) => clock.mockReturnValue(Date.now() + minutes * 60_000);
  afterAll(() => clock.mockRestore());

  test('a promise holds for a return that follows at once; then the damage is left', async () => {
    await openApp().setPhoto('R1', { category: 'early_end_photo', uri: 'file:///rain.jpg' });
    await reportHole('R1');
    pass(14);
    expect(await openApp().of('R1')).toMatchObject({ damageReportCompleted: true });

    pass(2);
    const { photos, ...promise } = await openApp().of('R1');
    expect(promise).toEqual({});
    expect(photos).toMatchObject([{ category }]);
    await openApp().end('R1');
    expect(await openApp().of('R1')).toEqual({ photos });
  });

  test('nothing is charged for a lock that never opened, until the rider can ride', async () => {
    const neverOpened = { bleUnlockFailed: true, noCharge: true };
    await openApp().add('R3', neverOpened);
    await openApp().add('R4', neverOpened);
    pass(600);
    expect(await openApp().of('R3')).toMatchObject(neverOpened);

    await openApp().setLockOpened('R3', 'ride');
    expect((await openApp().of('R3')).noCharge).toBeUndefined();
    await openApp().setLockOpened('R4', 'return');
    expect(await openApp().of('R4')).toMatchObject({ bleUnlockFailed: false, noCharge: true });
  });
});

test('nothing is left after the rider has signed out', async () => {
  await reportHole('R1');
  await openApp().forgetAll();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(new Directory(Paths.document, 'reported-photos').exists).toBe(false);
});

test('a phone that keeps nothing more still knows the report until the app is closed', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValue(new Error('Full'));
  const reports = openApp();
  await reports.add('R1', { noCharge: true });
  await reports.setPhoto('R1', { category, uri: 'file:///gone.jpg' });
  expect(await reports.of('R1')).toMatchObject({ noCharge: true });
  expect(await reports.photoOf('R1', category)).toMatchObject({ uri: 'file:///gone.jpg' });
});

test('a phone whose store never answers still takes a report', async () => {
  jest.useFakeTimers();
  const never = () => new Promise<never>(() => {});
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(never);
  jest.spyOn(AsyncStorage, 'setItem').mockImplementation(never);
  const report = openApp().add('R9', { noCharge: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await report).toMatchObject({ noCharge: true });
});
