import { act, renderHook } from '@testing-library/react-native';

import { Analytics } from '@/services/analytics';
import { reportClosedScreens } from '@/services/app-state';
import { useAuth } from '@/services/auth';
import { simulatedPhone } from '@/services/phone/simulatedPhone';
import { settings } from '@/services/settings';

import { finishInBackground } from './finishInBackground';
import { geolocationLibrary } from './geolocationLibrary';
import { useBackgroundGeolocation } from './useBackgroundGeolocation';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/auth', () => ({ useAuth: jest.fn() }));
jest.mock('@/services/position/position', () =>
  jest.requireActual('@/services/position/position.web'),
);
jest.mock('./geolocationLibrary', () => jest.requireActual('./geolocationLibrary.web'));

const here = { latitude: 47, longitude: 15 };
const track = jest.spyOn(Analytics, 'track');
const upload = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());

beforeEach(() => {
  jest.clearAllMocks();
  simulatedPhone.reset();
  simulatedPhone.script({ positions: [here] });
  signIn('A');
});

function signIn(name: string) {
  const user = { phone: name, userToken: `token of ${name}`, metadata: {} };
  jest.mocked(useAuth).mockReturnValue({ user } as ReturnType<typeof useAuth>);
}

const render = async () => {
  const hook = renderHook(() => useBackgroundGeolocation({ rentalId: 'R1' }));
  await act(async () => {});
  return hook;
};

const uploads = () =>
  upload.mock.calls.map(([address, options]) => ({
    address,
    rider: new Headers(options?.headers).get('user-name'),
    body: JSON.parse(options?.body as string) as unknown,
  }));

test('each fix is uploaded, but only exact ones change the current location', async () => {
  const { result } = await render();
  await act(() => result.current.startTracking());
  expect(result.current.isTracking).toBe(true);
  expect(uploads()).toEqual([
    {
      address: `${settings.API_URL}/api/location`,
      rider: 'A',
      body: { location: expect.objectContaining({ coords: expect.objectContaining(here) }) },
    },
  ]);

  act(() => simulatedPhone.moveTo({ latitude: 48, longitude: 15, accuracy: 60 }));
  expect(result.current.currentLocation?.coords.latitude).toBe(47);
  expect(track).toHaveBeenCalledWith(
    'LocationFiltered',
    expect.objectContaining({ accuracy: 60, threshold: 50, rental_id: 'R1' }),
  );

  await act(() => result.current.setAccuracyMode('standard'));
  act(() => simulatedPhone.moveTo({ latitude: 49, longitude: 15, accuracy: 60 }));
  expect(result.current.currentLocation?.coords.latitude).toBe(49);

  await act(() => result.current.stopTracking());
  expect(simulatedPhone.state.tracking.enabled).toBe(false);
});

test('tracking starts even if the library refuses to mark the rider as moving', async () => {
  const changePace = jest
    .spyOn(geolocationLibrary(), 'changePace')
    .mockRejectedValueOnce('Refused');
  const { result, unmount } = await render();
  await act(() => result.current.startTracking());
  expect(result.current).toMatchObject({ currentLocation: { coords: here }, error: null });

  // A rider who opens the app again after a rest is about to ride on.
  unmount();
  await render();
  expect(changePace.mock.calls).toEqual([[true], [true]]);
});

test('tracking that an earlier rider has started goes on as the next rider', async () => {
  const first = await render();
  await act(() => first.result.current.startTracking());
  first.unmount();

  signIn('B');
  const { result } = await render();
  expect(result.current.isTracking).toBe(true);
  act(() => simulatedPhone.moveTo(here));
  expect(uploads().map(({ rider }) => rider)).toEqual(['A', 'B']);
});

test('positions that are still unsent outlast a restart of the app, but not another sign-in', async () => {
  let unsent: string[] = [];
  jest.spyOn(geolocationLibrary(), 'destroyLocations').mockImplementation(async () => {
    unsent = [];
    return true;
  });
  const track = async () => {
    const { result, unmount } = await render();
    await act(() => result.current.startTracking());
    unmount();
    reportClosedScreens();
  };
  await track();
  unsent = ['a place of A'];
  await track();
  expect(unsent).toEqual(['a place of A']);
  signIn('B');
  await track();
  expect(unsent).toEqual([]);
});

test('tracking ends when nobody is signed in, but not while the rider is still being loaded', async () => {
  const first = await render();
  await act(() => first.result.current.startTracking());
  first.unmount();

  const user = { phone: '', userToken: '', metadata: {} };
  const asNobody = (loading: boolean) =>
    jest.mocked(useAuth).mockReturnValue({ user, loading } as ReturnType<typeof useAuth>);
  asNobody(true);
  const { rerender } = await render();
  expect(simulatedPhone.state.tracking.enabled).toBe(true);

  asNobody(false);
  rerender({});
  await act(async () => {});
  expect(simulatedPhone.state.tracking.enabled).toBe(false);
});

test('a single reading is not uploaded as an earlier rider', async () => {
  const first = await render();
  await act(() => first.result.current.startTracking());
  await act(() => first.result.current.stopTracking());

  signIn('B');
  const { result } = await render();
  await act(async () => {
    expect(await result.current.getCurrentLocation()).toMatchObject({ coords: here });
  });
  expect(uploads().map(({ rider }) => rider)).toEqual(['A']);
});

test('tracking without a first fix still counts as tracking', async () => {
  simulatedPhone.script({ positions: [{ error: 'No satellites' }] });
  const { result } = await render();
  await act(() => result.current.startTracking());
  expect(result.current).toMatchObject({
    isTracking: true,
    error: 'Failed to configure location tracking',
  });
  await act(async () => {
    expect(await result.current.getCurrentLocation()).toBeNull();
  });
});

test('the background task ends, even if the work has failed', async () => {
  const release = jest.spyOn(geolocationLibrary(), 'stopBackgroundTask');
  await expect(finishInBackground(Promise.reject(new Error('Refused')))).rejects.toThrow('Refused');
  await act(async () => {});
  expect(release).toHaveBeenCalledTimes(1);
});
