import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/theme';

import { useBottomInset } from './AdaptiveSafeAreaView';
import { LiveCamera } from './LiveCamera';

type PhotoCameraProps = Omit<ComponentProps<typeof LiveCamera>, 'children'> & {
  instructionText: string;
  confirmationText: string;
};

export function PhotoCamera({ instructionText, confirmationText, ...camera }: PhotoCameraProps) {
  const bottomInset = useBottomInset();

  return (
    <LiveCamera {...camera}>
      {controls => (
        <>
          <View style={styles.guide}>
            <Text
              color="white"
              fontWeight={600}
              fontSize={16}
              textAlign="center"
              style={styles.instruction}
            >
              {instructionText}
            </Text>
            <View style={styles.frame} />
          </View>
          <View style={[styles.bar, { paddingBottom: bottomInset || 20 }]}>
            <Text
              color="white"
              fontWeight={600}
              fontSize={15}
              textAlign="center"
              numberOfLines={2}
              adjustsFontSizeToFit
            >
              {confirmationText}
            </Text>
            {controls}
          </View>
        </>
      )}
    </LiveCamera>
  );
}

const styles = StyleSheet.create({
  // Begins above the screen's top edge, so that its centred content sits above the screen's centre.
  guide: {
    position: 'absolute',
    top: '-15%',
    bottom: 0,
    left: '5%',
    right: '5%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    pointerEvents: 'none',
  },
  instruction: {
    // Keeps the text from running under the back button.
    marginHorizontal: 42,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  frame: {
    width: '100%',
    height: '40%',
    borderWidth: 2,
    borderRadius: 8,
    borderColor: 'rgba(255, 255, 255, 0.7)',
  },
  bar: {
    gap: 16,
    paddingTop: 16,
    paddingHorizontal: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
