import { Image } from 'expo-image';
import { useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

import { pictures } from '@/catalogue/pictures';
import { systemBannerAddress } from '@/services/rest/systemBanner';

type SystemBannerProps = { system_gid: string | null | undefined; style: StyleProp<ImageStyle> };

/** The picture of a rental system; a general one while that loads or if it fails. */
export function SystemBanner({ system_gid, style }: SystemBannerProps) {
  const [failedGid, setFailedGid] = useState<string | null>();
  const hasBanner = system_gid && system_gid !== failedGid;

  return (
    <Image
      source={hasBanner ? systemBannerAddress(system_gid) : undefined}
      placeholder={pictures.anyHardware}
      placeholderContentFit="cover"
      cachePolicy="memory-disk"
      transition={500}
      // In browsers, the placeholder may disappear if the failed source stays.
      onError={() => setFailedGid(system_gid)}
      style={style}
    />
  );
}
