import { PressableCard } from '@/shell/components/PressableCard';
import { Shimmer } from '@/shell/components/Shimmer';
import { Column, Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { formatPhone } from './formatPhone';

type UserProfileProps = {
  /** Undefined while the profile loads. */
  name?: string;
  phone: string;
  email: string;
  onPress: () => void;
};

export function UserProfile({ name, phone, email, onPress }: UserProfileProps) {
  return (
    <PressableCard onPress={onPress}>
      <Column
        width={60}
        height={60}
        borderRadius={30}
        alignItems="center"
        justifyContent="center"
        backgroundColor={brand.line}
      >
        <Icon name="person" size={32} color={brand.faintIcon} />
      </Column>
      <Column flex={1} gap={2}>
        {name === undefined ? (
          <Shimmer width="70%" height={18} />
        ) : (
          <Text fontWeight={700} fontSize={getResponsiveFontSize(16)} numberOfLines={2}>
            {name}
          </Text>
        )}
        <Text look="body" color="$color">
          {formatPhone(phone)}
        </Text>
        <Text look="body" color="$color" numberOfLines={2}>
          {email}
        </Text>
      </Column>
      <Icon name="chevron-forward" color={brand.accountAccent} />
    </PressableCard>
  );
}
