import { Image } from 'expo-image';
import { useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

import { pictures } from '@/catalogue/pictures';
import { systemBannerAddress } from '@/services/rest/systemBanner';

type SystemBannerProps = { system_gid: string | null | undefined; style: StyleProp<ImageStyle> };

/** The picture of a rental system, or a general one until it has loaded. */
export function SystemBanner({ system_gid, style }: SystemBannerProps) {
  const [missing, setMissing] = useState<string | null>();
  const hasBanner = system_gid && system_gid !== missing;

  return (
    <Image
      source={hasBanner ? systemBannerAddress(system_gid) : undefined}
      placeholder={pictures.anyHardware}
      placeholderContentFit="cover"
      cachePolicy="memory-disk"
      transition={500}
      // A browser would take the general picture away.
      onError={() => setMissing(system_gid)}
      style={style}
    />
  );
}
