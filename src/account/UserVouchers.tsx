import { getResponsiveFontSize } from '@/theme/textScaling';
import { BelowBackButton, useShownBackButton } from '@/shell/back-button';
import { Text } from '@/theme';

export function UserVouchers() {
  useShownBackButton();

  return (
    <BelowBackButton>
      <Text
        fontWeight={700}
        fontSize={getResponsiveFontSize('large')}
        numberOfLines={1}
        paddingHorizontal={20}
      >
        Vouchers
      </Text>
    </BelowBackButton>
  );
}
