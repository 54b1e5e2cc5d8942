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
  isReadOnly?: boolean;
};

// Focused any earlier, the field does not open the phone's keyboard.
const FOCUS_AFTER_MS = 100;

/** A row of boxes that show the digits of one invisible text field, which lies over them. */
export function SMSCodeInput({ onCodeFilled, length = 6, isReadOnly = false }: SMSCodeInputProps) {
  const { t } = useAppTranslation();
  const input = useRef<TextInput>(null);
  const [code, setCode] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  function handleChange(typed: string) {
    if (isReadOnly) return;
    const edited = editCode(code, typed, length);
    setCode(edited.code);
    if (edited.isJustCompleted) onCodeFilled(edited.code);
  }

  return (
    <View style={styles.container}>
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
            borderColor={code[index] ? brand.indigo : brand.faintLine}
            backgroundColor="white"
          >
            <Text fontSize={getResponsiveFontSize('h3')} fontWeight={600}>
              {code[index] ?? ''}
            </Text>
          </Column>
        ))}
      </Row>
      <TextInput
        ref={input}
        accessibilityLabel={t('pleaseenterthesmscodewesentyou')}
        inputMode="numeric"
        autoComplete="one-time-code"
        importantForAutofill="yes"
        maxLength={length}
        caretHidden
        value={code}
        onChangeText={handleChange}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { maxWidth: '100%' },
  // With an opacity of 0 the field would get no taps.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
});
