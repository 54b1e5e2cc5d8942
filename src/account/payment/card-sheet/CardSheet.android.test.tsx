import { act, render, waitFor } from '@testing-library/react-native';
import { AppState, DeviceEventEmitter } from 'react-native';

import { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import type * as Module from './CardSheet';

jest.mock('@stripe/stripe-react-native/lib/commonjs/specs/NativeStripeSdkModule', () => ({
  getConstants: () => ({}),
  initCustomerSheet: jest.fn(async () => ({})),
  presentCustomerSheet: jest.fn(),
  customerAdapterFetchPaymentMethodsCallback: jest.fn(),
  customerAdapterAttachPaymentMethodCallback: jest.fn(),
  customerAdapterDetachPaymentMethodCallback: jest.fn(),
}));
const native = jest.requireMock<{
  initCustomerSheet: jest.Mock;
  presentCustomerSheet: jest.Mock;
  customerAdapterFetchPaymentMethodsCallback: jest.Mock;
  customerAdapterAttachPaymentMethodCallback: jest.Mock;
  customerAdapterDetachPaymentMethodCallback: jest.Mock;
}>('@stripe/stripe-react-native/lib/commonjs/specs/NativeStripeSdkModule');

// As it loads, the card service's package complains about its own imports.
jest.spyOn(console, 'warn').mockReturnValue();
const { CardSheet } = jest.requireActual<typeof Module>('./CardSheet');

test("the phone's own sheet leaves adding and removing cards to the adapter", async () => {
  let choose = (_choice: object) => {};
  native.presentCustomerSheet.mockReturnValue(new Promise(resolve => (choose = resolve)));
  global.fetch = jest.fn(async () => Response.json({ id: 'pm_1', card: { funding: 'prepaid' } }));
  const onError = jest.fn();
  const onResult = jest.fn();

  render(
    <CardSheet
      visible
      customerAdapter={new VelkaroCustomerAdapter('cus_1', '5550100', 'T', 'seti_1', onError)}
      customerEphemeralKeySecret="key"
      onResult={onResult}
    />,
  );
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  const [params, takenOver] = native.initCustomerSheet.mock.calls[0];
  expect(takenOver).toMatchObject({
    fetchPaymentMethods: true,
    attachPaymentMethod: true,
    detachPaymentMethod: true,
    setupIntentClientSecretForCustomerAttach: false,
  });
  expect(params).not.toHaveProperty('setupIntentClientSecret');

  DeviceEventEmitter.emit('onCustomerAdapterAttachPaymentMethodCallback', {
    paymentMethodId: 'pm_1',
  });
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(native.customerAdapterAttachPaymentMethodCallback).toHaveBeenCalledWith({
    id: 'pm_1',
  });
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ code: 'prepaid_not_allowed' }));

  const choice = { paymentOption: { image: '', label: '•••• 4242' } };
  await act(async () => choose(choice));
  expect(onResult).toHaveBeenCalledWith(choice);
});

test.each([
  { question: 'fetchPaymentMethods', name: 'FetchPaymentMethods' },
  { question: 'detachPaymentMethod', name: 'DetachPaymentMethod' },
] as const)('of two questions at once, only the last is answered ($question)', async row => {
  const answers: ((answer: never) => void)[] = [];
  jest
    .spyOn(VelkaroCustomerAdapter.prototype, row.question)
    .mockImplementation(() => new Promise<never>(resolve => answers.push(resolve)));
  render(
    <CardSheet
      visible
      customerAdapter={new VelkaroCustomerAdapter('cus_1', '5550100', 'T')}
      customerEphemeralKeySecret="key"
      onResult={() => {}}
    />,
  );

  const event = `onCustomerAdapter${row.name}Callback`;
  DeviceEventEmitter.emit(event, { paymentMethodId: 'pm_1' });
  DeviceEventEmitter.emit(event, { paymentMethodId: 'pm_2' });
  answers.forEach((answer, index) => answer(index as never));
  const hear = native[`customerAdapter${row.name}Callback`];
  await waitFor(() => expect(hear).toHaveBeenCalledWith(1));
  expect(hear).toHaveBeenCalledTimes(1);
});

test('the sheet of a rider who has left the app counts as closed: an iPhone would never answer', async () => {
  AppState.currentState = 'background';
  native.presentCustomerSheet.mockReset().mockReturnValue(new Promise(() => {}));
  const onResult = jest.fn();
  render(
    <CardSheet
      visible
      customerAdapter={new VelkaroCustomerAdapter('cus_1', '5550100', 'T')}
      customerEphemeralKeySecret="key"
      onResult={onResult}
    />,
  );
  await waitFor(() => expect(onResult).toHaveBeenCalled());
  expect(onResult.mock.lastCall).toMatchObject([{ error: { code: 'Canceled' } }]);
});
