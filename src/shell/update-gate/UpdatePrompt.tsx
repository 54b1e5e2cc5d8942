import { ImpactFeedbackStyle } from 'expo-haptics';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import {
  Animated,
  Keyboard,
  Linking,
  Modal,
  type ModalProps,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { settings } from '@/services/settings';
import { Button, Column, Text } from '@/theme';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { LinkText } from '../components/LinkText';
import { tapFeedback } from '../components/tapFeedback';
import { useFade } from '../components/useFade';

const looks = {
  forceUpdate: {
    image: require('@/assets/images/update-required.png') as number,
    color: '#FF1744',
  },
  recommendedUpdate: {
    image: require('@/assets/images/update-available.png') as number,
    color: '#00BCD4',
  },
} as const;

type UpdatePromptProps = {
  visible: boolean;
  isForceUpdate: boolean;
  onUpdate: () => void;
  onDismiss?: () => void;
};

export default function UpdatePrompt({
  visible,
  isForceUpdate,
  onUpdate,
  onDismiss,
}: UpdatePromptProps) {
  const { tc } = useAppTranslation();
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const kind = isForceUpdate ? 'forceUpdate' : 'recommendedUpdate';
  const { image, color } = looks[kind];
  const dismiss = isForceUpdate ? undefined : onDismiss;

  async function handleUpdate() {
    tapFeedback(ImpactFeedbackStyle.Light);
    await Linking.openURL(settings.UPDATE_STORE_URL).catch(() => {});
    if (!isForceUpdate) onUpdate();
  }

  function handleDismiss() {
    tapFeedback(ImpactFeedbackStyle.Light);
    dismiss?.();
  }

  return (
    <Frame
      visible={visible}
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={dismiss}
    >
      <Column
        flex={1}
        backgroundColor="white"
        padding={24}
        paddingBottom={Math.max(40, bottom + 8)}
      >
        <ScrollView contentContainerStyle={[styles.message, { paddingTop: height * 0.15 - 24 }]}>
          <Image
            source={image}
            style={{ width: width / 2, height: width / 2 }}
            contentFit="contain"
          />
          <Text
            accessibilityRole="header"
            color="black"
            textAlign="center"
            fontSize={getResponsiveFontSize(28)}
            style={styles.title}
          >
            {tc(`updatePrompt.${kind}.title`)}
          </Text>
          <Text
            color="#4A4A4A"
            textAlign="center"
            fontSize={getResponsiveFontSize(16)}
            lineHeight={24}
          >
            {tc(`updatePrompt.${kind}.description`)}
          </Text>
        </ScrollView>

        <Button backgroundColor={color} style={styles.updateButton} onPress={handleUpdate}>
          {tc('updatePrompt.buttons.updateNow')}
        </Button>
        {dismiss && (
          <LinkText
            color={color}
            textAlign="center"
            fontSize={getResponsiveFontSize(16)}
            lineHeight={24}
            marginTop={8}
            onPress={handleDismiss}
          >
            {tc('updatePrompt.buttons.notNow')}
          </LinkText>
        )}
      </Column>
    </Frame>
  );
}

const Frame = Platform.OS === 'ios' ? FullScreenView : Modal;

/**
 * iPhones show one modal at a time, and this prompt may appear while another one is open. A second
 * `Modal` would be invisible, and yet take every press.
 */
function FullScreenView({ visible, children }: ModalProps) {
  const opacity = useFade(visible ? 1 : 0, 0);

  useEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);

  return (
    visible && (
      <Animated.View accessibilityViewIsModal style={[StyleSheet.absoluteFill, { opacity }]}>
        {children}
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  // Roboto exists on Android only; elsewhere the system's font takes its place.
  title: { fontFamily: 'Roboto, System', fontWeight: 700 },
  // Browsers focus this button when the prompt opens, and the focus ring would look like a border.
  updateButton: { outlineStyle: 'solid', outlineWidth: 0 },
  message: { alignItems: 'center', gap: 16, paddingBottom: 24 },
});
