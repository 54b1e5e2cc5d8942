import { installUpdate } from './installUpdate';

const mockTrack = jest.fn();
jest.mock('@/services/analytics', () => ({
  Analytics: { track: (...event: unknown[]) => mockTrack(...event) },
  failureDetails: (error: Error) => ({ error_message: error.message }),
}));
jest.useFakeTimers();

const after = <Value>(delayMs: number, value?: Value) =>
  new Promise<Value | undefined>(resolve => setTimeout(() => resolve(value), delayMs));

test.each([
  { when: 'there is no update', available: false, calls: ['check'], seconds: 0 },
  { when: 'there is one', calls: ['check', 'fetch', 'reload'], seconds: 0 },
  { when: 'none may be applied', mayApply: false, calls: ['check'], seconds: 0 },
  { when: 'the check hangs', checkMs: 60_000, calls: ['check'], seconds: 3 },
  { when: 'it arrives late', fetchMs: 10_000, calls: ['check', 'fetch'], seconds: 3 },
])(
  'when $when, the app calls $calls and waits $seconds s',
  async ({ available = true, mayApply = true, checkMs = 0, fetchMs = 0, calls, seconds }) => {
    const made: string[] = [];
    let waited: number | undefined;
    const startedAt = Date.now();

    void installUpdate({
      mayApply,
      isUpdateAvailable: () => (made.push('check'), after(checkMs, available)) as Promise<boolean>,
      fetchUpdate: () => (made.push('fetch'), after(fetchMs)),
      reload: async () => void made.push('reload'),
    }).then(() => (waited = Math.round((Date.now() - startedAt) / 1_000)));
    await jest.advanceTimersByTimeAsync(20_000);

    expect({ made, waited }).toEqual({ made: calls, waited: seconds });
  },
);

test('an update service that fails is measured and does not stop the app', async () => {
  await installUpdate({
    mayApply: true,
    isUpdateAvailable: () => Promise.reject(new Error('offline')),
    fetchUpdate: jest.fn(),
    reload: jest.fn(),
  });

  expect(mockTrack).toHaveBeenCalledWith('App Update Check Error', {
    error_message: 'offline',
  });
});
