import { chooseReturnSteps } from './chooseReturnSteps';

test.each([
  ['kayak', {}, 'kayak', 'damageReport returned doorIsLock photo'],
  ['axa lock', {}, 'axa lock', 'location ringLock cableLock photo'],
  ['axa lock', { bleUnlockFailed: true }, 'axa lock', 'location photo'],
  ['axa lock', { mayHaveOpened: true }, 'axa lock', 'ringLock location photo'],
  ['T-Handle Lock', { bleUnlockFailed: true }, 't-handle lock', ''],
  ['Bike Rack', { bleUnlockFailed: true }, 'bike room', ''],
  ['Bike Rack', { bikeRoomMac: 'A1' }, 'bike room', 'returnedBikeRoom'],
  ['Okai Scooter', { skipsPhoto: true }, 'okai scooter', 'location'],
  ['', {}, 'kayak', 'returned doorIsLock photo'],
])('%j with %j is returned as "%s": %s', (name, circumstances, productKey, steps) => {
  const hardware = { hardware_product_name: name };
  const chosen = chooseReturnSteps(hardware, circumstances);
  expect(chosen.productKey).toBe(productKey);
  expect(chosen.config.steps.map(({ id }) => id).join(' ')).toBe(steps);
});
