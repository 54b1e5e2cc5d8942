import { simulatedPhone } from '@/services/phone/simulatedPhone';

import { LockModule as phoneLocks } from './LockModule';
import { LockModule } from './LockModule.web';

test('a build without the native module refuses every command clearly', async () => {
  await expect(phoneLocks.unlock('V1', '', '', true)).rejects.toThrow('cannot talk to locks');
  phoneLocks.addListener('onLockStateChange', () => {}).remove();
});

describe('simulated locks', () => {
  const reports: [atMs: number, value: string][] = [];
  const listeners = (['onLockStateChange', 'onBleTimeout'] as const).map(event =>
    LockModule.addListener(event, ({ value }) => reports.push([Date.now(), value || event])),
  );

  beforeEach(() => {
    jest.useFakeTimers({ now: 0 });
    simulatedPhone.reset();
    reports.length = 0;
  });
  afterAll(() => {
    jest.useRealTimers();
    listeners.forEach(listener => listener.remove());
  });

  test('a good lock opens, closes and tells its state', async () => {
    await LockModule.unlock('V1', 'key', 'pass', false);
    await jest.advanceTimersByTimeAsync(5_000);
    await LockModule.connectAndGetState('V1', '', '', true);
    await jest.advanceTimersByTimeAsync(5_000);
    await LockModule.lock('V1', 'key', 'pass', false);
    await jest.advanceTimersByTimeAsync(5_000);

    expect(reports).toEqual([
      [800, 'unlocked'],
      [5_500, 'unlocked'],
      [10_800, 'locking'],
      [12_000, 'locked'],
    ]);
    expect(simulatedPhone.calls('unlock')).toEqual([
      { at: 0, name: 'unlock', args: ['V1', 'key', 'pass', false] },
    ]);
  });

  test('planned outcomes come in order and the last one stays', async () => {
    simulatedPhone.planLock('unlockOmni', 'refused', 'silent', [{ afterMs: 9, value: 'late' }]);
    await expect(LockModule.unlockOmni('MAC', '', '', '')).rejects.toThrow('refused');
    for (let attempt = 0; attempt < 3; attempt++) await LockModule.unlockOmni('MAC', '', '', '');
    await jest.advanceTimersByTimeAsync(60_000);
    expect(reports).toEqual([
      [9, 'late'],
      [9, 'late'],
    ]);
  });

  test.each([
    ['L-silent', [undefined, undefined, undefined]],
    ['L-timeout', ['onBleTimeout', 'onBleTimeout', 'onBleTimeout']],
    ['L-third', [undefined, undefined, 'unlocked']],
  ])('the lock %s behaves by its name', async (lockId, answers) => {
    for (const answer of answers) {
      reports.length = 0;
      await LockModule.unlockVelkaro(lockId, '', '');
      await jest.advanceTimersByTimeAsync(20_000);
      expect(reports[0]?.[1]).toBe(answer);
    }
  });
});
