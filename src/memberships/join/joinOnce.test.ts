import { NoAnswerError } from '@/services/withTimeout';

import { joinOnce } from './joinOnce';

type HeldRecord = { id: string; email?: string };

/** A server whose answers can get lost. `press` joins once, and resolves to what came of it. */
function createServer({ isPurchase = true }) {
  const recordsBefore = { current: undefined };
  let held: HeldRecord[] = [];
  const lost = new Set<string>();
  let sent = 0;
  const lose = (what: string) => {
    if (lost.has(what)) throw new Error(`${what} got lost`);
  };

  async function press(losing: string[] = [], email?: string) {
    lost.clear();
    losing.forEach(what => lost.add(what));
    try {
      const id = await joinOnce({
        isPurchase,
        email,
        recordsBefore,
        async fetchUserMemberships() {
          lose(sent ? 'list after' : 'list');
          return held;
        },
        async send() {
          lose('request');
          sent++;
          held = [...held, { id: `UM${sent}`, email }];
          lose('answer');
          return `UM${sent}`;
        },
      });
      return `joined ${id}`;
    } catch (error) {
      return (error as Error).message;
    }
  }
  return { press, countSent: () => sent };
}

test.each([
  { lost: [[]], told: ['joined UM1'], sent: 1 },
  { lost: [['answer']], told: ['joined UM1'], sent: 1 },
  { lost: [['request'], []], told: ['request got lost', 'joined UM1'], sent: 1 },
  { lost: [['answer', 'list after'], []], told: ['answer got lost', 'joined UM1'], sent: 1 },
  { lost: [['list'], []], told: ['list got lost', 'joined UM1'], sent: 1 },
  { lost: [[], []], told: ['joined UM1', 'duplicate'], sent: 1 },
])('when the presses lose $lost, they end as $told', async ({ lost, told, sent }) => {
  const server = createServer({});
  const ends: string[] = [];
  for (const losing of lost) ends.push(await server.press(losing));
  expect(ends).toEqual(told);
  expect(server.countSent()).toBe(sent);
});

test('a record that appears a moment after the connection broke counts as joined', async () => {
  jest.useFakeTimers();
  const fetchUserMemberships = jest.fn(async () => [{ id: 'UM1' }]);
  fetchUserMemberships.mockResolvedValueOnce([]).mockResolvedValueOnce([]);
  const send = () => Promise.reject(new NoAnswerError());
  const joining = joinOnce({
    fetchUserMemberships,
    send,
    isPurchase: true,
    recordsBefore: { current: undefined },
  });
  await jest.advanceTimersByTimeAsync(2_000);
  expect(await joining).toBe('UM1');
});

test('a free membership is joined even if the list of held memberships does not load', async () => {
  expect(await createServer({ isPurchase: false }).press(['list'])).toBe('joined UM1');
});

test('an older request with another e-mail address is not taken for the one that failed', async () => {
  const server = createServer({ isPurchase: false });
  await server.press(['answer', 'list after'], 'old@wenlock.example');
  expect(await server.press(['request'], 'new@wenlock.example')).toBe('request got lost');
});
