import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';

import { HomeScreen } from '@/maps/map-tab/HomeScreen';
import { UniversalBackButton } from '@/shell/back-button';

export default function Screen() {
  const { showBack } = useLocalSearchParams<{ showBack?: string }>();
  return (
    <View style={{ flex: 1 }}>
      {showBack === 'true' && <UniversalBackButton />}
      <HomeScreen />
    </View>
  );
}
