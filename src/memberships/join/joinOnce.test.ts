import { NoAnswerError } from '@/services/withTimeout';

import { joinOnce } from './joinOnce';

type Record = { id: string; email?: string };

/** A server of which single answers get lost, and what a rider's presses come to. */
function createServer({
  isPaid = true,
  held = [] as Record[],
  email = undefined as string | undefined,
}) {
  const recordsBefore = { current: undefined };
  const lost = new Set<string>();
  let sent = 0;
  const lose = (what: string) => {
    if (lost.has(what)) throw new Error(`${what} got lost`);
  };

  async function press(losing: string[] = []) {
    lost.clear();
    losing.forEach(what => lost.add(what));
    try {
      const id = await joinOnce({
        isPaid,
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
          return { data: { id: `UM${sent}` } };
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
])('with $lost lost, the presses end as $told', async ({ lost, told, sent }) => {
  const server = createServer({});
  const ends: string[] = [];
  for (const losing of lost) ends.push(await server.press(losing));
  expect(ends).toEqual(told);
  expect(server.countSent()).toBe(sent);
});

test('what the server does a moment after the connection broke counts as joined', async () => {
  jest.useFakeTimers();
  const fetchUserMemberships = jest.fn(async () => [{ id: 'UM1' }]);
  fetchUserMemberships.mockResolvedValueOnce([]).mockResolvedValueOnce([]);
  const send = () => Promise.reject(new NoAnswerError());
  const joining = joinOnce({
    fetchUserMemberships,
    send,
    isPaid: true,
    recordsBefore: { current: undefined },
  });
  await jest.advanceTimersByTimeAsync(2_000);
  expect(await joining).toBe('UM1');
});

test('a free membership is joined without knowing what the rider holds', async () => {
  expect(await createServer({ isPaid: false }).press(['list'])).toBe('joined UM1');
});

test('an older request is not taken for the one that failed', async () => {
  const held = [{ id: 'UM0', email: 'old@wenlock.example' }];
  const server = createServer({ isPaid: false, held, email: 'new@wenlock.example' });
  expect(await server.press(['request'])).toBe('request got lost');
});
