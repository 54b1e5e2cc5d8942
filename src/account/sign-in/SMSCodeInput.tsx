import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Column, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { editCode } from './smsCode';

type SMSCodeInputProps = {
  /** Called once for each code that the rider completes. */
  onCodeFilled: (code: string) => void;
  length?: number;
  /** While a code is being checked it stays as it is. */
  isLocked?: boolean;
};

// Sooner, the phone's keyboard does not come up.
const FOCUS_AFTER_MS = 100;

/** Boxes that show what is typed into one invisible field above them. */
export function SMSCodeInput({ onCodeFilled, length = 6, isLocked = false }: SMSCodeInputProps) {
  const { t } = useAppTranslation();
  const field = useRef<TextInput>(null);
  const [code, setCode] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [length]);

  function handleChange(typed: string) {
    if (isLocked) return;
    const edited = editCode(code, typed, length);
    setCode(edited.code);
    if (edited.isReady) onCodeFilled(edited.code);
  }

  return (
    <View style={styles.room}>
      <Row gap={12} justifyContent="center" aria-hidden>
        {Array.from({ length }, (_, index) => (
          <Column
            key={index}
            flexShrink={1}
            width={70}
            height={70}
            alignItems="center"
            justifyContent="center"
            borderWidth={2}
            borderRadius="$5"
            borderColor={code[index] ? brand.indigo : brand.emptyLine}
            backgroundColor="white"
          >
            <Text fontSize={getResponsiveFontSize('h3')} fontWeight={600}>
              {code[index] ?? ''}
            </Text>
          </Column>
        ))}
      </Row>
      <TextInput
        ref={field}
        accessibilityLabel={t('pleaseenterthesmscodewesentyou')}
        inputMode="numeric"
        autoComplete="one-time-code"
        importantForAutofill="yes"
        maxLength={length}
        caretHidden
        value={code}
        onChangeText={handleChange}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { maxWidth: '100%' },
  // Phones give no taps to a view that is wholly transparent.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
});
