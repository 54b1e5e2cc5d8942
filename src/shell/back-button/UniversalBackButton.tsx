import { useBackButton } from './BackButtonProvider';
import { RoundBackButton } from './RoundBackButton';

/** The back button of most screens, drawn while they let it be shown. */
export function UniversalBackButton({ customOnPress }: { customOnPress?: () => void }) {
  const { showBackButton, handleBack } = useBackButton();
  if (!showBackButton) return null;

  return <RoundBackButton onPress={customOnPress ?? handleBack} />;
}
