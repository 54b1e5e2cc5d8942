import { changeRenewalOnce, type RenewalAction } from './changeRenewalOnce';
import { getPlanState } from './getPlanState';

test.each([
  { canceled: false, expires_on: '2026-05-02T00:00:00Z', state: 'going on' },
  { canceled: true, expires_on: '2026-05-02T00:00:00Z', state: 'running out' },
  { canceled: true, expires_on: '2026-04-30T00:00:00Z', state: 'ended' },
  { canceled: true, expires_on: null, state: 'going on' },
])('on 1 May, cancelled: $canceled and good until $expires_on is $state', ({ state, ...plan }) => {
  expect(getPlanState(plan, new Date('2026-05-01T00:00:00Z'))).toBe(state);
});

/** Presses the button once for each list, and loses the requests or answers that the list names. */
async function press(action: RenewalAction, presses: string[][]) {
  let canceled = action === 'renew';
  let sent = 0;
  const told: string[] = [];
  for (const lost of presses) {
    const before = sent;
    const lose = (what: string) => {
      if (lost.includes(what)) throw new Error(`${what} lost`);
    };
    await changeRenewalOnce({
      action,
      async fetchUserMembership() {
        lose(sent === before ? 'question' : 'question after');
        return { canceled };
      },
      async send() {
        lose('request');
        sent++;
        canceled = !canceled;
        lose('answer');
      },
    }).then(
      () => told.push('done'),
      (error: Error) => told.push(error.message),
    );
  }
  return { told, sent };
}

test.each<{ action: RenewalAction; lost: string[][]; told: string[]; sent: number }>([
  { action: 'renew', lost: [[]], told: ['done'], sent: 1 },
  { action: 'renew', lost: [['answer']], told: ['done'], sent: 1 },
  {
    action: 'renew',
    lost: [['answer', 'question after'], []],
    told: ['answer lost', 'done'],
    sent: 1,
  },
  { action: 'renew', lost: [['question'], []], told: ['question lost', 'done'], sent: 1 },
  { action: 'renew', lost: [['question after'], []], told: ['done', 'done'], sent: 1 },
  { action: 'cancel', lost: [['request'], []], told: ['request lost', 'done'], sent: 1 },
  { action: 'cancel', lost: [['answer']], told: ['done'], sent: 1 },
])(
  'when the presses to $action lose $lost, they end as $told',
  async ({ action, lost, told, sent }) => {
    expect(await press(action, lost)).toEqual({ told, sent });
  },
);
