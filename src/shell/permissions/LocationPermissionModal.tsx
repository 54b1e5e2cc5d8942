import { Image, Modal, Platform, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useAppTranslation } from '@/localisation';
import type { PermissionResult } from '@/services/permissions';
import { Button, Column, Icon, Row, Spinner, Text } from '@/theme';
import { getResponsiveFontSize } from '@/theme/textScaling';

import ToastHost from '../ToastHost';

type Props = {
  visible: boolean;
  permissionStatus?: PermissionResult | null;
  onOpenSettings: () => void;
  onDismiss: () => void;
  isLoading?: boolean;
};

/** The steps through the phone's settings to allow location, or the exact location. */
const settingsSteps =
  Platform.OS === 'ios'
    ? ({
        location: ['iosStep1', 'iosStep2', 'iosStep3'],
        // 'androidStep2' is "Select 'Location'", which holds for iPhones too.
        exactLocation: ['iosStep1', 'iosStep2', 'androidStep2'],
      } as const)
    : ({
        location: ['androidStep1', 'androidStep2', 'androidStep3'],
        exactLocation: ['androidStep1', 'androidStep2'],
      } as const);

/** Tells the rider how to allow location in the phone's settings. */
export function LocationPermissionModal({
  visible,
  permissionStatus,
  onOpenSettings,
  onDismiss,
  isLoading = false,
}: Props) {
  const { t, tc } = useAppTranslation();
  const { width, height } = useWindowDimensions();
  const { message, isApproximate } = permissionStatus ?? {};
  const stepKeys = isApproximate ? settingsSteps.exactLocation : settingsSteps.location;
  const steps = stepKeys.map(key => tc(`permissions.location.${key}`));
  if (isApproximate) steps.push(t('turnOnPreciseLocation'));

  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onDismiss}
    >
      <ScrollView style={styles.overlay} contentContainerStyle={styles.middle}>
        <Column
          width={Math.min(width - 40, 400)}
          gap={14}
          padding={20}
          borderRadius={16}
          backgroundColor="white"
        >
          <Image
            source={require('@/assets/images/location-check.png')}
            resizeMode="contain"
            style={[styles.picture, { width: width * 0.75, height: height * 0.15 }]}
          />

          <Text look="title" color="$color" textAlign="center">
            {tc('permissions.location.title')}
          </Text>
          <Text look="body" color="$color" textAlign="center">
            {tc('permissions.location.description')}
          </Text>

          <Column gap={8} padding={14} borderRadius={10} backgroundColor="$gray3">
            {steps.map((step, index) => (
              <Text key={step} look="note" color="$color">
                {index + 1}. {step}
              </Text>
            ))}
          </Column>

          {message && (
            <Row
              gap={8}
              padding={12}
              alignItems="center"
              borderRadius={10}
              backgroundColor="$yellow3"
            >
              <Icon name="alert-circle-outline" size={20} color="$yellow11" />
              <Text look="note" flex={1} color="$yellow12">
                {message}
              </Text>
            </Row>
          )}

          <Row gap={8} alignItems="center" justifyContent="space-between">
            <Button
              backgroundColor="transparent"
              borderWidth={0}
              disabled={isLoading}
              onPress={onDismiss}
            >
              <Text look="body" color="$color" textDecorationLine="underline">
                {tc('button.cancel')}
              </Text>
            </Button>
            <Button
              flexShrink={1}
              fontSize={getResponsiveFontSize('regular')}
              disabled={isLoading}
              aria-label={tc('permissions.location.openSettings')}
              onPress={onOpenSettings}
            >
              {isLoading ? <Spinner color="white" /> : tc('permissions.location.openSettings')}
            </Button>
          </Row>
        </Column>
      </ScrollView>
      <ToastHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  picture: { alignSelf: 'center', maxWidth: '100%' },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 40 },
});
