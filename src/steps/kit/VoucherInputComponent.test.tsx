import { fireEvent, render, screen } from '@testing-library/react-native';

import type { UserCoupon } from '@/services/records';

import { VoucherInputComponent } from './VoucherInputComponent';

const mockCoupons: UserCoupon[] = [
  { gid: 'C1', code: 'LAKE10', system_gid: 'S1', discount_type: 'percent', discount: 10 },
  { gid: 'C2', code: 'FIVER', system_gid: 'S1', type: 'money', discount: 500 },
  { gid: 'C3', code: 'ELSEWHERE', system_gid: 'S2', type: 'money', discount: 500 },
];
const mockReload = jest.fn();
jest.mock('@tanstack/react-query', () => ({
  useQuery: () => ({ data: mockCoupons, refetch: mockReload }),
}));
jest.mock('@/services/procedures', () => ({
  useProcedures: () => ({ userCoupons: { queryOptions: () => ({}) } }),
}));

const onApply = jest.fn();
const handleExistingVoucher = jest.fn();
const input = (value: string) => (
  <VoucherInputComponent
    value={value}
    onChangeText={() => {}}
    onApply={onApply}
    appliedCoupon="LAKE10"
    handleExistingVoucher={handleExistingVoucher}
    system_id="S1"
  />
);

test('"Apply" and the return key send a code as typed, and the vouchers are read again', () => {
  const apply = () => {
    fireEvent.press(screen.getByRole('button', { name: 'Apply' }));
    fireEvent(screen.getByLabelText('Enter voucher or gift code here'), 'submitEditing');
  };
  render(input('  '));
  apply();
  expect(onApply).not.toHaveBeenCalled();

  screen.rerender(input(' lake '));
  apply();
  expect(onApply.mock.calls).toEqual([[' lake '], [' lake ']]);
  expect(mockReload).toHaveBeenCalledTimes(2);
});

test("the system's vouchers can be chosen, and the applied one can be taken back", () => {
  render(input(''));
  expect(screen.getAllByRole('checkbox')).toHaveLength(2);

  // A double tap chooses, too.
  fireEvent.press(screen.getByRole('checkbox', { name: 'FIVER' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'FIVER' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'LAKE10', checked: true }));
  expect(handleExistingVoucher.mock.calls).toEqual([
    [mockCoupons[1], 'Enjoy $5.00 off on your rental!'],
    [{}, ''],
  ]);
});
