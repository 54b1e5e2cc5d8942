import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { liveRegion } from '@/shell/platform/announce';
import { useAnnounced } from '@/shell/platform/useAnnounced';
import { Text } from '@/theme';

/** Shows riders where to hold the code. The frame shrinks to fit a short screen. */
export function ScanFrame({ isChecking }: { isChecking: boolean }) {
  const { t, tc } = useAppTranslation();
  const { width } = useWindowDimensions();
  const processingText = isChecking ? tc('cameraScanner.processingCode') : '';
  useAnnounced([processingText]);

  return (
    <View style={styles.area}>
      <View style={[styles.frame, { height: width * 0.7 }]} />
      <Text
        {...liveRegion}
        look="name"
        color="white"
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={styles.instruction}
      >
        {processingText || t('alignqrcode')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 10,
  },
  frame: {
    flexShrink: 1,
    aspectRatio: 1,
    borderWidth: 3,
    borderRadius: 24,
    borderColor: 'rgba(255, 255, 255, 0.85)',
  },
  instruction: {
    flexShrink: 0,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
