import { getProcedureClient } from './getProcedureClient';

test.each([
  { when: 'together with', afterMs: 0 },
  { when: 'just before', afterMs: 49 },
  { when: 'just after', afterMs: 51 },
])('a price requested $when a picture is sent in a request of its own', async ({ afterMs }) => {
  jest.useFakeTimers();
  const send = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  send.mockClear();
  const client = getProcedureClient({ phone: '+1', token: 'T' });

  // This timer is set first: at 0 ms, the picture's batch must not have left yet.
  setTimeout(() => void client.getSystemRates.query({ system_id: 'S1' }), afterMs);
  void client.stationIcon.query({ stationId: 'S1' });
  await jest.advanceTimersByTimeAsync(100);
  expect(send).toHaveBeenCalledTimes(2);
});
