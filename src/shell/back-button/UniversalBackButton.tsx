import { StyleSheet } from 'react-native';

import { useBackButton } from './BackButtonProvider';
import { RoundBackButton } from './RoundBackButton';

/** Floats over the screen's upper left corner while the back button is shown at all. */
export function UniversalBackButton({ customOnPress }: { customOnPress?: () => void }) {
  const { showBackButton, handleBack } = useBackButton();
  if (!showBackButton) return null;

  return <RoundBackButton onPress={customOnPress ?? handleBack} style={styles.corner} />;
}

const styles = StyleSheet.create({ corner: { top: '5%', left: 0, margin: 16 } });
