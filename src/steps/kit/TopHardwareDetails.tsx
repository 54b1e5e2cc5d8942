import type { ImageSource } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { HardwareBadge, normalize } from '@/shell/components/HardwareBadge';
import { brand } from '@/theme/brand';

import { SystemBanner } from './SystemBanner';

type TopHardwareDetailsProps = {
  productName: string;
  hardwareNumber: string | number;
  logo?: ImageSource | number;
  system_gid: string | null | undefined;
};

export function TopHardwareDetails({ system_gid, ...badge }: TopHardwareDetailsProps) {
  return (
    <View style={styles.hero}>
      <SystemBanner system_gid={system_gid} style={StyleSheet.absoluteFill} />
      <HardwareBadge {...badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { height: normalize(175), overflow: 'hidden', backgroundColor: brand.line },
});
