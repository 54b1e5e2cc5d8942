import { act, render, waitFor } from '@testing-library/react-native';
import { AppState, DeviceEventEmitter } from 'react-native';

import { reportClosedScreens } from '@/services/app-state';

import { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';
import type * as Module from './CardSheet';

jest.mock('@stripe/stripe-react-native/lib/commonjs/specs/NativeStripeSdkModule', () => ({
  getConstants: () => ({}),
  initCustomerSheet: jest.fn(async () => ({})),
  presentCustomerSheet: jest.fn(),
  retrieveCustomerSheetPaymentOptionSelection: jest.fn(async () => ({ paymentOption: {} })),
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

// Stripe's package logs warnings about its own imports while it loads.
jest.spyOn(console, 'warn').mockReturnValue();
const { CardSheet, retrievePaymentOptionSelection } =
  jest.requireActual<typeof Module>('./CardSheet');

test("Stripe's sheet on a phone leaves adding and removing cards to the adapter", async () => {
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
  await waitFor(() => expect(native.initCustomerSheet).toHaveBeenCalled());
  const [params, overrides] = native.initCustomerSheet.mock.calls[0];
  expect(overrides).toMatchObject({
    fetchPaymentMethods: true,
    attachPaymentMethod: true,
    detachPaymentMethod: true,
    setupIntentClientSecretForCustomerAttach: false,
  });
  expect(params).not.toHaveProperty('setupIntentClientSecret');

  DeviceEventEmitter.emit('onCustomerAdapterAttachPaymentMethodCallback', {
    paymentMethodId: 'pm_1',
  });
  const receive = native.customerAdapterAttachPaymentMethodCallback;
  await waitFor(() => expect(receive).toHaveBeenCalledWith({ id: 'pm_1' }));
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ code: 'prepaid_not_allowed' }));

  const choice = { paymentOption: { image: '', label: '•••• 4242' } };
  await act(async () => choose(choice));
  expect(onResult).toHaveBeenCalledWith(choice);

  // Stripe is asked for the choice until Android closes all screens.
  expect(await retrievePaymentOptionSelection('cus_1')).toHaveProperty('paymentOption');
  reportClosedScreens();
  expect(await retrievePaymentOptionSelection('cus_1')).toEqual({});
});

test.each([
  { method: 'fetchPaymentMethods', name: 'FetchPaymentMethods' },
  { method: 'detachPaymentMethod', name: 'DetachPaymentMethod' },
] as const)('of two overlapping calls of $method, only the later one resolves', async row => {
  const resolvers: ((result: never) => void)[] = [];
  jest
    .spyOn(VelkaroCustomerAdapter.prototype, row.method)
    .mockImplementation(() => new Promise<never>(resolve => resolvers.push(resolve)));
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
  resolvers.forEach((resolve, index) => resolve(index as never));
  const receive = native[`customerAdapter${row.name}Callback`];
  await waitFor(() => expect(receive).toHaveBeenCalledWith(1));
  expect(receive).toHaveBeenCalledTimes(1);
});

test('a sheet that would open while the app is in the background counts as closed', async () => {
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
