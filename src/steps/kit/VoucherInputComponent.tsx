import { useQuery } from '@tanstack/react-query';
import { Keyboard } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { getVoucherDescription } from '@/services/format';
import { useProcedures } from '@/services/procedures';
import type { UserCoupon } from '@/services/records';
import { useSingleTap } from '@/shell/components/useSingleTap';
import { Button, Column, Input, Row, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { ToggleIcon } from './toggles';

const ERROR_COLOR = '#FF3B30';

type VoucherInputProps = {
  value: string;
  onChangeText: (text: string) => void;
  /** Gets the code as it was typed. */
  onApply?: (code: string) => void;
  isChecking?: boolean;
  error?: string;
  /** The code of the voucher that is applied now. */
  appliedCoupon?: string | null;
  /** Called with the chosen voucher, or with an empty one to remove the applied voucher. */
  handleExistingVoucher: (voucher: Partial<UserCoupon>, description: string) => void;
  /** Only vouchers of this system are shown. */
  system_id: string | null | undefined;
  /** The currency of the running rental. */
  currency?: string | null;
};

export function VoucherInputComponent({
  value,
  onChangeText,
  onApply,
  isChecking = false,
  error,
  appliedCoupon,
  handleExistingVoucher,
  system_id,
  currency,
}: VoucherInputProps) {
  const { tc } = useAppTranslation();
  const procedures = useProcedures();
  const { data: vouchers, refetch } = useQuery(procedures.userCoupons.queryOptions());
  const canApply = !isChecking && Boolean(value.trim());

  function apply() {
    if (!canApply) return;
    // The keyboard would cover the toast with the result.
    Keyboard.dismiss();
    onApply?.(value);
    void refetch();
  }

  return (
    <Column>
      <Row gap={8} alignItems="center">
        <Input
          flex={1}
          minWidth={0}
          height={44}
          paddingHorizontal={12}
          borderRadius={8}
          borderColor={error ? ERROR_COLOR : '#DDD'}
          backgroundColor="white"
          fontSize={14}
          accessibilityLabel={tc('voucher.enterVoucherCode')}
          aria-invalid={Boolean(error)}
          autoCapitalize="characters"
          autoCorrect={false}
          placeholder={tc('voucher.enterVoucherCode')}
          placeholderTextColor={brand.faintText}
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={apply}
        />
        <Button
          backgroundColor="#4A7DCB"
          borderWidth={0}
          borderRadius={8}
          minWidth={76}
          paddingHorizontal={16}
          paddingVertical={12}
          color="white"
          fontSize={14}
          accessibilityLabel={tc('voucher.apply')}
          aria-busy={isChecking}
          disabled={!canApply}
          onPress={apply}
        >
          {isChecking ? <Spinner color="white" /> : tc('voucher.apply')}
        </Button>
      </Row>
      {Boolean(error) && (
        <Text look="cardText" role="alert" marginTop={8} color={ERROR_COLOR}>
          {error}
        </Text>
      )}
      {vouchers
        ?.filter(({ system_gid }) => system_gid === system_id)
        .map(voucher => (
          <OwnVoucherRow
            key={voucher.gid}
            voucher={voucher}
            currency={currency}
            isApplied={Boolean(appliedCoupon) && voucher.code === appliedCoupon}
            disabled={isChecking}
            onChoose={handleExistingVoucher}
          />
        ))}
    </Column>
  );
}

type OwnVoucherRowProps = Pick<VoucherInputProps, 'currency'> & {
  voucher: UserCoupon;
  isApplied: boolean;
  disabled: boolean;
  onChoose: VoucherInputProps['handleExistingVoucher'];
};

function OwnVoucherRow({ voucher, currency, isApplied, disabled, onChoose }: OwnVoucherRowProps) {
  const description = getVoucherDescription(voucher, currency);
  const handlePress = useSingleTap(() =>
    isApplied ? onChoose({}, '') : onChoose(voucher, description),
  );

  return (
    <Row marginTop={16} alignItems="center" justifyContent="space-between">
      <Column flex={1}>
        <Text look="cardHeading" color="$color">
          {voucher.code}
        </Text>
        <Text look="cardText" color={brand.descriptionText}>
          {description}
        </Text>
      </Column>
      <Row marginRight="$4">
        <ToggleIcon
          accessibilityLabel={voucher.code ?? description}
          selected={isApplied}
          disabled={disabled}
          onPress={handlePress}
        />
      </Row>
    </Row>
  );
}
