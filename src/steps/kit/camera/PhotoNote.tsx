import { ImpactFeedbackStyle } from 'expo-haptics';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { tapFeedback } from '@/shell/components/tapFeedback';
import { Icon, Input, Text } from '@/theme';

type PhotoNoteProps = { note: string; placeholder: string; onChange: (note: string) => void };

/** A note about the photo: a line of text, which a press turns into a text field. */
export function PhotoNote({ note, placeholder, onChange }: PhotoNoteProps) {
  const [isEditing, setEditing] = useState(false);

  if (isEditing) {
    return (
      <View style={styles.note}>
        <Input
          // The rider has just asked to write.
          // oxlint-disable-next-line jsx-a11y/no-autofocus
          autoFocus
          multiline
          submitBehavior="blurAndSubmit"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor="rgba(255, 255, 255, 0.6)"
          color="white"
          fontSize={16}
          value={note}
          onChangeText={onChange}
          onSubmitEditing={() => setEditing(false)}
          style={styles.field}
        />
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={note || placeholder}
      onPress={() => {
        tapFeedback(ImpactFeedbackStyle.Light);
        setEditing(true);
      }}
      style={[styles.note, styles.preview]}
    >
      <Icon name="create-outline" size={20} color="white" />
      <Text color="white" fontSize={16} numberOfLines={2} flexShrink={1}>
        {note || placeholder}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  note: {
    minHeight: 52,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  preview: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center', gap: 10 },
  field: {
    maxHeight: 100,
    marginHorizontal: -8,
    paddingHorizontal: 8,
    borderWidth: 0,
    backgroundColor: 'transparent',
  },
});
