import { View } from 'react-native';

import { brand } from '@/theme/brand';

/** Points on. A view, because the start need not wait for the icons' font then. */
export const Chevron = () => (
  <View
    style={{
      width: 9,
      height: 9,
      marginRight: 7,
      borderTopWidth: 2,
      borderRightWidth: 2,
      borderTopRightRadius: 1,
      borderColor: brand.teal,
      transform: [{ rotate: '45deg' }],
    }}
  />
);
