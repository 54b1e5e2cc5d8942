import { View } from 'react-native';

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
      borderColor: '#00B7BD',
      transform: [{ rotate: '45deg' }],
    }}
  />
);
