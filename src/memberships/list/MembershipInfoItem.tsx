import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { LineSeparator } from '@/shell/components/LineSeparator';
import { PressableCard } from '@/shell/components/PressableCard';
import { Shimmer } from '@/shell/components/Shimmer';
import { Column, Icon, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

type MembershipInfoItemProps = {
  title: string;
  subtitle?: string;
  /** A URL, or one of the app's own pictures when `isLocalLogo`. */
  logoUrl?: string | number | null;
  isLocalLogo?: boolean;
  showLines?: boolean;
  onPress: () => void;
};

export function MembershipInfoItem({
  title,
  subtitle,
  logoUrl,
  isLocalLogo = false,
  showLines = true,
  onPress,
}: MembershipInfoItemProps) {
  return (
    <Column gap={8}>
      <PressableCard onPress={onPress}>
        {!!logoUrl && (
          <Image
            aria-hidden
            source={logoUrl}
            contentFit={isLocalLogo ? 'contain' : 'cover'}
            style={styles.logo}
          />
        )}
        <Column flex={1} gap={2}>
          <Text look="name" {...shrinkToFit} numberOfLines={2}>
            {title}
          </Text>
          {!!subtitle && (
            <Text look="note" {...shrinkToFit} numberOfLines={3}>
              {subtitle}
            </Text>
          )}
        </Column>
        <Icon name="chevron-forward" color={brand.pending} />
      </PressableCard>
      {showLines && <LineSeparator />}
    </Column>
  );
}

const shrinkToFit = { adjustsFontSizeToFit: true, minimumFontScale: 0.8 };

export function MembershipSkeleton() {
  return (
    <Row alignItems="center" gap={14} padding={14} marginBottom={8}>
      <Shimmer width={44} height={44} borderRadius={22} />
      <View style={styles.bars}>
        <Shimmer width="70%" height={20} />
        <Shimmer width="90%" height={16} />
      </View>
      <Shimmer width={24} height={24} />
    </Row>
  );
}

const styles = StyleSheet.create({
  logo: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 2,
    borderColor: 'white',
    backgroundColor: '#EEF1F4',
  },
  bars: { flex: 1, gap: 8 },
});
