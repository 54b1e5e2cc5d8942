import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Row } from '@/theme';
import { brand } from '@/theme/brand';
import { ACCESSIBILITY_CONFIG } from '@/theme/textScaling';

import { editBox, erasePreviousBox, type CodeBoxes } from './codeBoxes';

type EmailCodeInputProps = { boxes: CodeBoxes; onChange: (boxes: CodeBoxes) => void };

// Focused any earlier, the field does not open the phone's keyboard.
const FOCUS_AFTER_MS = 100;

/** One text field for each digit of the code. Typing moves the focus to the next one. */
export function EmailCodeInput({ boxes, onChange }: EmailCodeInputProps) {
  const { t } = useAppTranslation();
  const inputs = useRef<(TextInput | null)[]>([]);
  const [focusedIndex, setFocusedIndex] = useState<number>();

  useEffect(() => {
    const timer = setTimeout(() => inputs.current[0]?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  function applyEdit(edited: { boxes: CodeBoxes; focus: number }) {
    onChange(edited.boxes);
    inputs.current[edited.focus]?.focus();
  }

  function handleKeyPress(index: number, key: string) {
    if (key === 'Backspace') {
      const edited = erasePreviousBox(boxes, index);
      if (edited) applyEdit(edited);
    } else if (key === boxes[index]) {
      // Typing the same digit again does not call `onChangeText`, so move on here. Wait until this event is
      // over: only then do browsers insert the digit, into the focused field.
      setTimeout(() => inputs.current[index + 1]?.focus());
    }
  }

  return (
    <Row justifyContent="center" gap={12}>
      {boxes.map((character, index) => (
        <TextInput
          {...ACCESSIBILITY_CONFIG}
          key={index}
          ref={input => void (inputs.current[index] = input)}
          accessibilityLabel={`${t('enteremailcode')} ${index + 1}/${boxes.length}`}
          inputMode="numeric"
          autoComplete={index ? 'off' : 'one-time-code'}
          importantForAutofill={index ? 'no' : 'yes'}
          // Room for a whole code, so that it can be pasted.
          maxLength={boxes.length}
          selectTextOnFocus
          value={character}
          onChangeText={text => applyEdit(editBox(boxes, index, text))}
          onKeyPress={({ nativeEvent }) => handleKeyPress(index, nativeEvent.key)}
          onFocus={() => setFocusedIndex(index)}
          onBlur={() => setFocusedIndex(current => (current === index ? undefined : current))}
          style={[styles.box, focusedIndex === index && styles.focused]}
        />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 56,
    height: 64,
    padding: 0,
    borderWidth: 1,
    borderColor: brand.line,
    borderRadius: 12,
    backgroundColor: 'white',
    color: brand.text,
    fontSize: 28,
    textAlign: 'center',
    // The border shows the focus, so browsers need not draw their own ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderWidth: 2, borderColor: brand.teal },
});
