import { getResponsiveFontSize } from '@/services/textScaling';
import { Button, Spinner, Text } from '@/theme';

type ContinueButtonProps = { isBusy: boolean; onPress: () => void; children: string };

export function ContinueButton({ isBusy, onPress, children }: ContinueButtonProps) {
  return (
    <Button
      minHeight="$5"
      borderWidth={0}
      borderRadius="$5"
      accessibilityLabel={children}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={isBusy && { opacity: 0.7 }}
    >
      {isBusy ? (
        <Spinner color="white" />
      ) : (
        <Text
          color="white"
          fontWeight={600}
          fontSize={getResponsiveFontSize('button')}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
        >
          {children}
        </Text>
      )}
    </Button>
  );
}
