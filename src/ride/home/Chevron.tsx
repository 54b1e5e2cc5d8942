import { View } from 'react-native';

import { brand } from '@/theme/brand';

/** An arrow to the right. Drawn as a view, so that the home screen need not wait for the icon font. */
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
