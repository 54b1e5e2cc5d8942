import { act, renderHook } from '@testing-library/react-native';

import { settings } from '@/services/settings';

import { useRentalChoices } from './useRentalChoices';

jest.mock('@tanstack/react-query', () => ({ useQueryClient: jest.fn() }));
jest.mock('@/offer', () => ({}));
jest.mock('@/services/procedures', () => ({ useProcedures: jest.fn() }));

const unitForRent = { unit: { id: 'H1' }, system: {}, rates: [], tutorial: [], memberships: [] };

test.each([
  { picked: 'another membership', id: 'M1' },
  { picked: 'vexo', id: settings.VEXO_ID },
])('after $picked, a long return time that is shortened again buys nothing more', ({ id }) => {
  const { result } = renderHook(() => useRentalChoices(unitForRent, {}));
  const returnIn = (hours: number) =>
    act(() => result.current.pickReturnTime(new Date(Date.now() + hours * 3_600_000)));

  act(() => result.current.pickMembership(id));
  returnIn(8);
  returnIn(9);
  expect(result.current.membershipId).toBe(settings.VEXO_ID);
  returnIn(2);
  expect(result.current.membershipId).toBe(id);
});
