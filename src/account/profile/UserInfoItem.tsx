import { Image } from 'react-native';

import { LineSeparator } from '@/shell/components/LineSeparator';
import { PressableCard } from '@/shell/components/PressableCard';
import { Column, Icon, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

type UserInfoItemProps = {
  title: string;
  logoUrl?: string;
  onPress: () => void;
  comingSoon?: boolean;
  /** Shows a spinner and takes no presses. */
  isBusy?: boolean;
};

/** A row of the profile tab's menu. */
export function UserInfoItem({
  title,
  logoUrl,
  onPress,
  comingSoon = false,
  isBusy = false,
}: UserInfoItemProps) {
  return (
    <Column gap={8} opacity={comingSoon ? 0.7 : 1}>
      <PressableCard disabled={comingSoon || isBusy} onPress={onPress}>
        {logoUrl && (
          <Image source={{ uri: logoUrl }} style={{ width: 44, height: 44, borderRadius: 8 }} />
        )}
        <Text
          look="name"
          flex={1}
          color={comingSoon ? '$color11' : '$color12'}
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
        >
          {title}
        </Text>
        {comingSoon && (
          <Text
            padding={6}
            borderRadius={6}
            backgroundColor="$gray4"
            fontSize={getResponsiveFontSize('tiny')}
          >
            Coming Soon
          </Text>
        )}
        {isBusy ? (
          <Spinner color={brand.accountAccent} />
        ) : (
          <Icon name="chevron-forward" color={comingSoon ? '$color11' : brand.accountAccent} />
        )}
      </PressableCard>
      <LineSeparator />
    </Column>
  );
}
