import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type Text as NativeText } from 'react-native';

import { useAuth } from '@/services/auth';
import { useStationIcon } from '@/services/procedures';
import { focusScreenReader } from '@/shell/platform/focusScreenReader';
import { Column, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

type StationHeaderProps = {
  stationId: string | undefined;
  locationName?: string | null;
  systemName?: string | null;
  operatingHours: string;
};

/** Screen readers cannot focus the title before the sheet has slid in. */
const SLIDE_MS = 500;

export function StationHeader({
  stationId,
  locationName,
  systemName,
  operatingHours,
}: StationHeaderProps) {
  const { user } = useAuth();
  const { data: icon } = useStationIcon(user.phone, user.userToken, stationId);
  const [brokenUrl, setBrokenUrl] = useState<string | null>();
  const url = icon?.url;

  const title = useRef<NativeText>(null);
  useEffect(() => {
    const timer = setTimeout(() => title.current && focusScreenReader(title.current), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [stationId]);

  return (
    <Row gap={12} alignItems="center">
      <Image
        source={url === brokenUrl ? undefined : url}
        placeholder={require('@/assets/images/station-placeholder.png') as number}
        placeholderContentFit="cover"
        transition={300}
        // Without this, browsers show nothing in place of a broken image, not even the placeholder.
        onError={() => setBrokenUrl(url)}
        style={styles.picture}
      />
      <Column flex={1}>
        <Text
          ref={title}
          accessibilityRole="header"
          fontWeight={700}
          fontSize={17}
          lineHeight={22}
          color={brand.navy}
          numberOfLines={2}
        >
          {locationName}
        </Text>
        <Text fontSize="$2" color={brand.secondaryText} numberOfLines={1}>
          {systemName}
        </Text>
        <Text fontSize="$2" color={brand.secondaryText} numberOfLines={1}>
          {operatingHours}
        </Text>
      </Column>
    </Row>
  );
}

const styles = StyleSheet.create({ picture: { width: 56, height: 56, borderRadius: 28 } });
