import { device } from './device';

jest.mock('expo-device', () => ({
  osName: 'samsung/a52qnsxx/a52q:13/TP1A.220624.014/A525FXXU6DWH2:user/release-keys',
}));

test('a phone whose system gives its build for its name is described as Android', () => {
  expect(device.os).toBe('Android');
});
