import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Row } from '@/theme';
import { brand } from '@/theme/brand';
import { ACCESSIBILITY_CONFIG } from '@/theme/textScaling';

import { editBox, eraseBefore, type CodeBoxes } from './codeBoxes';

type CodeInputProps = { boxes: CodeBoxes; onChange: (boxes: CodeBoxes) => void };

// Sooner, the phone's keyboard does not come up.
const FOCUS_AFTER_MS = 100;

/** A box for each digit. The rider goes from one to the next by typing alone. */
export function CodeInput({ boxes, onChange }: CodeInputProps) {
  const { t } = useAppTranslation();
  const inputs = useRef<(TextInput | null)[]>([]);
  const [focused, setFocused] = useState<number>();

  useEffect(() => {
    const timer = setTimeout(() => inputs.current[0]?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  function apply(edited: { boxes: CodeBoxes; focus: number }) {
    onChange(edited.boxes);
    inputs.current[edited.focus]?.focus();
  }

  function handleKeyPress(index: number, key: string) {
    const edited = key === 'Backspace' && eraseBefore(boxes, index);
    if (edited) apply(edited);
    // A digit typed over its like is no change of text. Browsers write it only after this event, and
    // where the focus is by then.
    else if (key === boxes[index]) setTimeout(() => inputs.current[index + 1]?.focus());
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
          onChangeText={text => apply(editBox(boxes, index, text))}
          onKeyPress={({ nativeEvent }) => handleKeyPress(index, nativeEvent.key)}
          onFocus={() => setFocused(index)}
          onBlur={() => setFocused(current => (current === index ? undefined : current))}
          style={[styles.box, focused === index && styles.focused]}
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
    color: brand.ink,
    fontSize: 28,
    textAlign: 'center',
    // The border marks the focus; browsers would add a frame of their own.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderWidth: 2, borderColor: brand.teal },
});
