import { checkForUpdateAsync, latestContext, reloadAsync } from 'expo-updates';

import { updateService } from './updateService';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
  latestContext: { restartCount: 0 },
}));

test.each([
  ['a new update', { isAvailable: true, isRollBackToEmbedded: false }, true],
  ['the way back from a bad one', { isAvailable: false, isRollBackToEmbedded: true }, true],
  ['nothing', { isAvailable: false, isRollBackToEmbedded: false }, false],
])('the server offers %s', async (_, answer, isThere) => {
  jest.mocked(checkForUpdateAsync).mockResolvedValue(answer as never);
  expect(await updateService.isUpdateAvailable()).toBe(isThere);
});

test('an update that the phone does not take starts the app again only once', async () => {
  await updateService.reload();
  latestContext.restartCount += 1;
  await updateService.reload();
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});
