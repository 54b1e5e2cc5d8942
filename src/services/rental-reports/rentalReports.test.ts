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

test('a report and its photo outlive the app, and go with their rental', async () => {
  await reportHole('R1');
  await reportHole('R2');

  const reports = openApp();
  const photo = await reports.photoOf('R1', category);
  expect(photo?.note).toBe('A hole');
  expect(await new File(photo?.uri ?? '').text()).toBe('the hole of R1');
  expect(
    await reports.add('R1', { source: 'endRental', damageReportCompleted: false }),
  ).toMatchObject({ source: 'startRental', damageReportCompleted: true });

  await reports.keepOnly(['R2']);
  expect(photosOnPhone()).toBe(2);
  await openApp().keepOnly(['R2']);
  expect(await openApp().of('R1')).toEqual({});
  expect(photosOnPhone()).toBe(1);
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
