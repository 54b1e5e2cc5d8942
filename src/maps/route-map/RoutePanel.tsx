import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { calculateDistance, type DrawnRoute } from './routes';

/** The distance travelled on each of the rental's routes. */
export function RoutePanel({ routes }: { routes: readonly DrawnRoute[] }) {
  const { tc } = useAppTranslation();
  const [first] = routes;
  const kilometres = ({ coordinates }: DrawnRoute) => calculateDistance(coordinates).toFixed(2);

  return (
    <View style={styles.panel}>
      <Text look="name" accessibilityRole="header">
        {tc('topHardwareMap.routeInfoTitle')}
      </Text>
      {routes.length === 1 && first ? (
        <Text look="body" color={brand.text} {...shrinkToFit}>
          {`Distance traveled: ${kilometres(first)} km`}
        </Text>
      ) : (
        <ScrollView style={styles.list}>
          {routes.map(route => (
            <Row key={route.id} alignItems="center" gap={10} paddingVertical={6}>
              <View style={[styles.dot, { backgroundColor: route.color }]} />
              <View style={{ flex: 1 }}>
                <Text look="label" {...shrinkToFit}>
                  {route.displayName}
                </Text>
                <Text look="note" color={brand.text}>
                  {tc('topHardwareMap.distanceTraveled', { distance: kilometres(route) })}
                </Text>
              </View>
            </Row>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const shrinkToFit = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.8 };

const { width, height } = Dimensions.get('window');

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: '5%',
    right: '5%',
    bottom: height * 0.05 + width * 0.03,
    maxHeight: 300,
    gap: 6,
    padding: 16,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  list: { maxHeight: 200 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
