import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import { systemBannerAddress } from '@/services/rest/systemBanner';
import { Pager } from '@/shell/components/Pager';
import { Text } from '@/theme';
import { brand } from '@/theme/brand';

type ImageCarouselProps = {
  /** If empty, the system's banner is shown. */
  images: readonly string[];
  /** The system's gid. */
  systemGid: string;
  height: number;
};

/** Pictures to swipe through, each as wide as the screen. */
export function ImageCarousel({ images, systemGid, height }: ImageCarouselProps) {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const urls = images.length ? images : [systemBannerAddress(systemGid)];

  return (
    <View style={styles.band}>
      <Pager
        width={width}
        onPage={setPage}
        pages={urls.map((url, index) => (
          <Picture
            key={url}
            url={url}
            index={index}
            height={height}
            label={`Hardware image ${index + 1} of ${urls.length}`}
          />
        ))}
      />
      {urls.length > 1 && (
        <View style={styles.counter} pointerEvents="none">
          <Text
            accessibilityLabel={`Image ${page + 1} of ${urls.length}`}
            color="white"
            fontWeight={600}
            fontSize={12}
          >
            {`${page + 1}/${urls.length}`}
          </Text>
        </View>
      )}
    </View>
  );
}

type PictureProps = { url: string; index: number; height: number; label: string };

function Picture({ url, index, height, label }: PictureProps) {
  const [isBroken, setBroken] = useState(false);
  return (
    <Image
      // Drop a broken source: in browsers, expo-image 57 may hide the placeholder too.
      source={isBroken ? undefined : url}
      placeholder={require('@/assets/images/unit-placeholder.png') as number}
      placeholderContentFit="cover"
      transition={300}
      accessibilityLabel={label}
      onError={({ error }) => {
        setBroken(true);
        void Analytics.track('Image Carousel Load Error', { index, ...failureDetails(error) });
      }}
      style={{ width: '100%', height, backgroundColor: brand.paleTeal }}
    />
  );
}

const styles = StyleSheet.create({
  band: { overflow: 'hidden', borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  counter: {
    position: 'absolute',
    right: 12,
    bottom: 48,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
});
