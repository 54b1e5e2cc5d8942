import { useBackButton } from './BackButtonProvider';
import { RoundBackButton } from './RoundBackButton';

/** The back button of most screens, which show and hide it with `setShowBackButton`. */
export function UniversalBackButton({ customOnPress }: { customOnPress?: () => void }) {
  const { showBackButton, handleBack } = useBackButton();
  if (!showBackButton) return null;

  return <RoundBackButton onPress={customOnPress ?? handleBack} />;
}
