import { router, useSegments } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { brand } from '@/theme/brand';

/** Stands in for a screen that is still to come: its name, and a way back. */
export function PlaceholderScreen() {
  const name = useSegments().join(' / ') || 'home';

  return (
    <View style={styles.page}>
      <Text style={styles.name}>{name}</Text>
      <Pressable
        accessibilityRole="button"
        style={styles.button}
        onPress={() => (router.canGoBack() ? router.back() : router.replace('/'))}
      >
        <Text style={styles.label}>Back</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: 'white',
  },
  name: { fontFamily: 'MontserratSemiBold', fontSize: 20, color: brand.navy, textAlign: 'center' },
  button: {
    borderRadius: 10,
    paddingVertical: 12,
    paddingHorizontal: 32,
    backgroundColor: brand.teal,
  },
  label: { fontFamily: 'MontserratBold', fontSize: 16, color: 'white' },
});
