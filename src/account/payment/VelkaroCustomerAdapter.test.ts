import { Analytics } from '@/services/analytics';

import { VelkaroCustomerAdapter } from './VelkaroCustomerAdapter';

const track = jest.spyOn(Analytics, 'track').mockResolvedValue();
const onError = jest.fn();
const adapter = new VelkaroCustomerAdapter('cus_1', '5550100', 'T', 'seti_1', onError);

const card = (funding: string) => ({ id: 'pm_1', card: { funding } });
const credit = card('credit');
/** What the card sheet gets for a refused card. */
const idAlone = { id: 'pm_1' };

type Reply = Error | 'no JSON' | { status?: number; body: unknown };
const ok = (body: unknown): Reply => ({ body });
const refusal = (status: number, message?: string): Reply => ({ status, body: { message } });
const cards = (count: number) =>
  ok({ paymentMethods: Array.from({ length: count }, () => credit) });

function answer(reply: Reply) {
  if (reply instanceof Error) return Promise.reject(reply);
  if (reply === 'no JSON') return Promise.resolve(new Response('<html>'));
  return Promise.resolve(new Response(JSON.stringify(reply.body), { status: reply.status }));
}

const attach = () => adapter.attachPaymentMethod('pm_1');
const detach = () => adapter.detachPaymentMethod('pm_1');
const list = () => adapter.fetchPaymentMethods();

const offline = 'Connection error. Please check your internet and try again.';

type Row = {
  when: string;
  act: () => Promise<unknown>;
  replies: Reply[];
  gives?: unknown;
  code?: string;
  message?: string;
};

test.each<Row>([
  {
    when: 'a good card is added',
    act: attach,
    replies: [ok(credit), ok({ paymentMethod: { id: 'pm_2' } })],
    gives: { id: 'pm_2' },
  },
  {
    when: 'the server adds it but does not return it',
    act: attach,
    replies: [ok(credit), ok({})],
    gives: credit,
  },
  {
    when: 'Stripe does not know the card',
    act: attach,
    replies: [refusal(404)],
    code: 'verification_failed',
  },
  {
    when: 'the card is prepaid',
    act: attach,
    replies: [ok(card('prepaid'))],
    code: 'prepaid_not_allowed',
  },
  {
    when: 'the bank declines',
    act: attach,
    replies: [ok(credit), refusal(402, 'No')],
    code: 'card_declined',
    message: 'Your card was declined. Please try a different card.',
  },
  {
    when: 'the card is invalid, for a reason',
    act: attach,
    replies: [ok(credit), refusal(400, 'No such month')],
    code: 'invalid_card',
    message: 'No such month',
  },
  {
    when: 'the card is invalid',
    act: attach,
    replies: [ok(credit), refusal(400)],
    code: 'invalid_card',
    message: 'Invalid card information. Please check and try again.',
  },
  {
    when: 'the server fails',
    act: attach,
    replies: [ok(credit), refusal(500)],
    code: 'attach_failed',
  },
  {
    when: 'a browser is offline',
    act: attach,
    replies: [new Error('Failed to fetch')],
    code: 'network_error',
    message: offline,
  },
  {
    when: 'a phone is offline',
    act: attach,
    replies: [ok(credit), new Error('fetch failed: The connection was lost')],
    code: 'network_error',
    message: offline,
  },
  {
    when: 'the server answers with something other than JSON',
    act: attach,
    replies: [ok(credit), 'no JSON'],
    code: 'network_error',
    message: 'Unable to add payment method. Please try again.',
  },

  {
    when: 'one of two cards is removed',
    act: detach,
    replies: [cards(2), ok({ paymentMethod: credit })],
    gives: credit,
  },
  {
    when: 'the rider has only one card',
    act: detach,
    replies: [cards(1)],
    code: 'last_payment_method',
  },
  {
    when: 'the cards cannot be counted',
    act: detach,
    replies: [refusal(500)],
    code: 'verification_failed',
  },
  {
    when: 'the server refuses',
    act: detach,
    replies: [cards(2), refusal(409, 'In use')],
    code: 'removal_failed',
    message: 'In use',
  },
  {
    when: 'the connection breaks',
    act: detach,
    replies: [cards(2), new Error('?')],
    code: 'unknown_error',
  },

  { when: 'there are cards', act: list, replies: [cards(1)], gives: [credit] },
  {
    when: 'the server refuses',
    act: list,
    replies: [refusal(500)],
    gives: [],
    code: 'fetch_failed',
  },
  {
    when: 'the connection breaks',
    act: list,
    replies: [new Error('?')],
    gives: [],
    code: 'fetch_failed',
  },
])('$act.name, when $when', async row => {
  const { act, replies, gives = idAlone, code, message = expect.any(String) } = row;
  onError.mockClear();
  const left = [...replies];
  global.fetch = jest.fn(() => answer(left.shift() ?? new Error('nothing more was expected')));

  expect(await act()).toEqual(gives);
  expect(onError.mock.calls).toEqual(code ? [[{ code, message }]] : []);
  expect(left).toEqual([]);
});

test('the token travels in the body of an addition only, and never to analytics', async () => {
  const replies = [ok(credit), refusal(500, 'Closed')];
  const fetch = jest.fn((_address: unknown, _options?: RequestInit) =>
    answer(replies.shift() ?? 'no JSON'),
  );
  global.fetch = fetch as typeof global.fetch;
  track.mockClear();
  await attach();

  const [look, addition] = fetch.mock.calls;
  expect(look?.[0]).toMatch(/\/api\/stripe\/payment\/pm_1$/);
  expect(look?.[1]).toEqual({
    headers: { 'Content-Type': 'application/json', customerId: 'cus_1' },
    signal: expect.anything(),
  });
  expect(addition).toEqual([
    look?.[0],
    {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: expect.any(String),
      signal: expect.anything(),
    },
  ]);
  expect(JSON.parse(addition?.[1]?.body as string)).toEqual({
    customerId: 'cus_1',
    phoneNumber: '5550100',
    userToken: 'T',
    setupIntentId: 'seti_1',
  });
  expect(track.mock.calls).toEqual([
    [
      'Payment Method Attach Error',
      { error_message: '{"message":"Closed"}', timestamp: expect.any(String) },
    ],
  ]);
});
