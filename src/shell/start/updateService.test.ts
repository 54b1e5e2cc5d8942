import { checkForUpdateAsync, latestContext, reloadAsync } from 'expo-updates';

import { updateService } from './updateService';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
  latestContext: { restartCount: 0 },
}));

test.each([
  { offer: 'a new update', isAvailable: true, isRollBackToEmbedded: false, hasUpdate: true },
  { offer: 'a rollback', isAvailable: false, isRollBackToEmbedded: true, hasUpdate: true },
  { offer: 'nothing', isAvailable: false, isRollBackToEmbedded: false, hasUpdate: false },
])('when the server offers $offer, an update is available: $hasUpdate', async row => {
  jest.mocked(checkForUpdateAsync).mockResolvedValue(row as never);
  expect(await updateService.isUpdateAvailable()).toBe(row.hasUpdate);
});

test('an update that fails to start restarts the app only once', async () => {
  await updateService.reload();
  latestContext.restartCount += 1;
  await updateService.reload();
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});
