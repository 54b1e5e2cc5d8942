import { BelowBackButton, useShownBackButton } from '@/shell/back-button';
import { Text } from '@/theme';

export function UserVouchers() {
  useShownBackButton();

  return (
    <BelowBackButton>
      <Text look="heading" color="$color" numberOfLines={1} paddingHorizontal={20}>
        Vouchers
      </Text>
    </BelowBackButton>
  );
}
