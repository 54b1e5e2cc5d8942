import { useState } from 'react';
import { Pressable, ScrollView, Switch } from 'react-native';

import { Column, Icon, Input, Row, Text } from '@/theme';

import { controlFor } from './storyList';

type StoryControlsProps = { args: object; onChange: (args: object) => void; notes?: string };

export function StoryControls({ args, onChange, notes }: StoryControlsProps) {
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Column borderTopWidth={1} borderColor="$borderColor" maxHeight="50%">
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Row gap="$3" padding="$3" alignItems="center" minHeight="$4">
          <Icon name={isOpen ? 'chevron-down' : 'chevron-up'} />
          <Text>Controls</Text>
        </Row>
      </Pressable>
      {isOpen && (
        <ScrollView>
          <Column gap="$3" padding="$3">
            {Object.entries(args).map(([name, value]: [string, unknown]) => (
              <PropControl
                key={name}
                name={name}
                value={value}
                onChange={next => onChange({ ...args, [name]: next })}
              />
            ))}
            {notes && <Text fontSize="$2">{notes}</Text>}
          </Column>
        </ScrollView>
      )}
    </Column>
  );
}

type PropControlProps = {
  name: string;
  value: unknown;
  onChange: (value: unknown) => void;
};

const swatches = ['#FFD700', '#FF0000', '#0066CC', '#4CAF50', '#182F59', '#00B7BD'] as const;

function PropControl({ name, value, onChange }: PropControlProps) {
  const control = controlFor(name, value);
  if (!control) return null;
  const isNumeric = control === 'number';

  return (
    <Column gap="$2">
      <Text fontSize="$2">{name}</Text>
      {control === 'switch' ? (
        <Switch aria-label={name} value={value === true} onValueChange={onChange} />
      ) : (
        <Input
          aria-label={name}
          // Uncontrolled for numbers: with `value`, a typed "3." would at once turn back into "3".
          {...(isNumeric ? { defaultValue: String(value) } : { value: String(value) })}
          keyboardType={isNumeric ? 'numeric' : 'default'}
          placeholder={control === 'date' ? 'YYYY-MM-DD' : undefined}
          onChangeText={text => onChange(isNumeric ? Number(text) : text)}
        />
      )}
      {control === 'color' && (
        <Row gap="$2">
          {swatches.map(color => (
            <Pressable
              key={color}
              accessibilityRole="button"
              accessibilityLabel={color}
              onPress={() => onChange(color)}
            >
              <Row width="$4" height="$4" borderRadius="$4" backgroundColor={color} />
            </Pressable>
          ))}
        </Row>
      )}
    </Column>
  );
}
