import { act, renderHook } from '@testing-library/react-native';

import { openSystemSettings } from '../platform/systemSettings';
import { useCameraAccess } from './useCameraAccess';

const mockAsk = jest.fn();
const mockRead = jest.fn();
jest.mock('expo-camera', () => ({
  useCameraPermissions: () => [{ granted: false, canAskAgain: false }, mockAsk, mockRead],
}));
jest.mock('../platform/systemSettings', () => ({ openSystemSettings: jest.fn() }));
jest.mock('@/services/analytics/Analytics');

test('Android is asked once more before its settings open, since it may only seem to refuse', async () => {
  const { result } = renderHook(useCameraAccess);
  mockAsk.mockResolvedValueOnce({ granted: true, canAskAgain: true });
  await act(() => result.current.askPermission());
  expect(openSystemSettings).not.toHaveBeenCalled();

  mockAsk.mockResolvedValueOnce({ granted: false, canAskAgain: false });
  await act(() => result.current.askPermission());
  expect(openSystemSettings).toHaveBeenCalledTimes(1);
});
