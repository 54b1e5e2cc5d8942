import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { Icon } from '@/theme';

import { RoutePanel } from './RoutePanel';
import type { DrawnRoute } from './routes';

type FullScreenMapProps = {
  isOpen: boolean;
  onClose: () => void;
  map: ReactNode;
  routes: readonly DrawnRoute[];
};

export function FullScreenMap({ isOpen, onClose, map, routes }: FullScreenMapProps) {
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Modal visible={isOpen} animationType="slide" statusBarTranslucent onRequestClose={onClose}>
      <StatusBar hidden={isOpen} animated hideTransitionAnimation="slide" />
      {map}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('close')}
        style={[styles.close, { top: top + 10 }]}
        onPress={onClose}
      >
        <Icon name="close" size={26} color="white" />
      </Pressable>
      {routes.length > 0 && <RoutePanel routes={routes} />}
    </Modal>
  );
}

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    right: 16,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
