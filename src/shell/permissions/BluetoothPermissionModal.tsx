import { useEffect, useEffectEvent } from 'react';
import { Modal, ScrollView, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics, type Events } from '@/services/analytics';
import { onceBluetoothIsReady } from '@/services/locks/onceBluetoothIsReady';
import { Button, Column, Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { openSystemSettings } from '../platform/systemSettings';
import ToastHost from '../ToastHost';
import { withBluetoothHint } from './withBluetoothHint';

type Props = {
  visible: boolean;
  onDismiss: () => void;
  /** Called when the rider has allowed Bluetooth, or switched it on, and is back in the app. */
  onAllowed?: () => void;
  /** What the analytics events say about the place where the modal appeared. */
  context: Events['Bluetooth Permission Modal Dismissed'];
};

/** Tells the rider that the lock cannot be reached without Bluetooth. */
export function BluetoothPermissionModal({ visible, onDismiss, onAllowed, context }: Props) {
  const { tc } = useAppTranslation();

  const closeAndContinue = useEffectEvent(() => {
    onDismiss();
    onAllowed?.();
  });
  useEffect(() => {
    if (visible) return onceBluetoothIsReady(() => closeAndContinue());
  }, [visible]);

  function dismiss() {
    void Analytics.track('Bluetooth Permission Modal Dismissed', context);
    onDismiss();
  }

  function openSettings() {
    void Analytics.track('Bluetooth Permission Settings Opened', context);
    // If the settings do not open, the rider can still read the text and press "Cancel".
    openSystemSettings().catch(() => {});
  }

  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={dismiss}
    >
      <ScrollView style={styles.overlay} contentContainerStyle={styles.middle}>
        <Column
          width="100%"
          maxWidth={400}
          gap={16}
          padding={24}
          borderRadius={16}
          backgroundColor="white"
        >
          <Column alignItems="center">
            <Icon name="bluetooth" size={56} color={brand.teal} />
          </Column>
          <Text look="title" color="$color" textAlign="center">
            {tc('hardware.bluetoothRequired')}
          </Text>
          <Text look="body" color="$color" textAlign="center">
            {withBluetoothHint(tc('hardware.bluetoothRequiredMessage'))}
          </Text>
          <Column gap={8}>
            <ModalButton label={tc('hardware.goToSettings')} onPress={openSettings} />
            <ModalButton label={tc('button.cancel')} onPress={dismiss} isOutlined />
          </Column>
        </Column>
      </ScrollView>
      <ToastHost />
    </Modal>
  );
}

type ModalButtonProps = { label: string; onPress: () => void; isOutlined?: boolean };

function ModalButton({ label, onPress, isOutlined = false }: ModalButtonProps) {
  return (
    <Button
      width="100%"
      minHeight={48}
      aria-label={label}
      onPress={onPress}
      {...(isOutlined && { backgroundColor: 'transparent', borderColor: brand.teal })}
    >
      <Text
        color={isOutlined ? '$gray12' : 'white'}
        fontWeight={600}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
      >
        {label}
      </Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
});
