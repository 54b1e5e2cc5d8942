import type { PermissionResponse } from 'expo-camera';
import { useIsFocused } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { CameraAccessNotice, FailedCameraNotice } from '@/shell/components/CameraNotice';
import { TorchSwitch } from '@/shell/components/TorchSwitch';
import { useCameraAccess } from '@/shell/components/useCameraAccess';
import { useKeyboardShown } from '@/shell/platform/useKeyboardShown';
import { Button, Column, Icon, Row, Spinner, Text } from '@/theme';

import { CodeField } from './CodeField';
import { MapHint } from './MapHint';
import { ScanCamera } from './ScanCamera';
import { ScanFrame } from './ScanFrame';
import type { CheckCode } from './useCodeCheck';
import { useCodeEntry } from './useCodeEntry';

type ScanViewProps = {
  /** The code of a link that opened no unit. Pressing "go" in the empty field checks this code again. */
  linkedCode?: string;
  checkCode: CheckCode;
  isChecking: boolean;
  canGoBack: boolean;
};

/** The camera, and a field in which riders can type the code instead. */
export function ScanView({ linkedCode, checkCode, isChecking, canGoBack }: ScanViewProps) {
  useShownBackButton();
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const isTyping = useKeyboardShown();
  const { permission, askPermission } = useCameraAccess();
  const [camera, setCamera] = useState({ attempt: 1, hasFailed: false });
  const [isTorchOn, setTorchOn] = useState(false);
  const { typedCode, setTypedCode, submitTypedCode, checkScannedText } = useCodeEntry({
    linkedCode,
    checkCode,
    isChecking,
  });

  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar style="light" />}
      {permission?.granted && (
        <ScanCamera
          key={camera.attempt}
          isTorchOn={isTorchOn}
          onRead={checkScannedText}
          onFailure={() => setCamera({ ...camera, hasFailed: true })}
        />
      )}
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View style={[styles.overCamera, { paddingTop: top }]}>
            {!isTyping && (
              <CameraOverlay
                permission={permission}
                onAskPermission={askPermission}
                hasCameraFailed={camera.hasFailed}
                onTryAgain={() => setCamera({ attempt: camera.attempt + 1, hasFailed: false })}
                isChecking={isChecking}
              />
            )}
          </View>
          <Column
            gap={10}
            paddingTop={12}
            paddingHorizontal={16}
            paddingBottom={isTyping ? 52 : 12}
            backgroundColor="rgba(0, 0, 0, 0.6)"
          >
            <Text color="white" fontWeight={700} textAlign="center">
              {t('or')}
            </Text>
            <CodeField
              code={typedCode}
              isLocked={isChecking}
              onChange={setTypedCode}
              onSubmit={submitTypedCode}
            />
            <MapHint />
            <Row alignItems="center" justifyContent="center" gap={56}>
              {permission?.granted && (
                <View style={styles.torch}>
                  <TorchSwitch isOn={isTorchOn} onChange={setTorchOn} />
                </View>
              )}
              <SubmitButton
                isBlank={!typedCode.trim()}
                isChecking={isChecking}
                onPress={submitTypedCode}
              />
            </Row>
          </Column>
        </ScrollView>
      </KeyboardAvoidingView>
      {canGoBack && (
        <View style={[styles.back, { top: top + 10 }]}>
          <UniversalBackButton />
        </View>
      )}
    </View>
  );
}

type CameraOverlayProps = {
  permission: PermissionResponse | null;
  onAskPermission: () => void;
  hasCameraFailed: boolean;
  onTryAgain: () => void;
  isChecking: boolean;
};

/** The frame for the code, or the reason why the camera shows nothing. */
function CameraOverlay({
  permission,
  onAskPermission,
  hasCameraFailed,
  onTryAgain,
  isChecking,
}: CameraOverlayProps) {
  const { tc } = useAppTranslation();

  if (!permission) {
    return (
      <Text color="white" textAlign="center" style={styles.waiting}>
        {tc('cameraScanner.requestingPermission')}
      </Text>
    );
  }
  if (permission.granted && !hasCameraFailed) return <ScanFrame isChecking={isChecking} />;
  return (
    <View style={styles.notice}>
      {permission.granted ? (
        <FailedCameraNotice onTryAgain={onTryAgain} />
      ) : (
        <CameraAccessNotice permission={permission} onRequestAccess={onAskPermission} />
      )}
    </View>
  );
}

type SubmitButtonProps = { isBlank: boolean; isChecking: boolean; onPress: () => void };

function SubmitButton({ isBlank, isChecking, onPress }: SubmitButtonProps) {
  const { t } = useAppTranslation();
  return (
    <Button
      accessibilityLabel={t('submit')}
      aria-busy={isChecking}
      disabled={isBlank || isChecking}
      onPress={onPress}
      width={56}
      height={56}
      borderRadius={28}
      borderWidth={0}
      paddingHorizontal={0}
      style={isChecking && styles.busy}
    >
      {isChecking ? <Spinner color="white" /> : <Icon name="checkmark" color="white" />}
    </Button>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  page: { flex: 1 },
  content: { flexGrow: 1 },
  overCamera: { flexGrow: 1 },
  waiting: { marginVertical: 'auto' },
  // Leaves room for the back button.
  notice: { flexGrow: 1, minHeight: 300, paddingTop: 36 },
  torch: { padding: 4, borderRadius: 28, backgroundColor: 'rgba(255, 255, 255, 0.18)' },
  // Undoes the dimming of disabled buttons.
  busy: { opacity: 1 },
  // Makes up for the button's own margin.
  back: { position: 'absolute', left: -6, marginTop: -16 },
});
