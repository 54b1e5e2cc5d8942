import { Row } from '@/theme';
import { brand } from '@/theme/brand';

import { BandButton } from './BandButton';
import { BottomBand } from './BottomBand';

type BottomHeaderDualProps = {
  headerText?: string;
  /** Leaves out the decorative lines beside the title. */
  onlyShowText?: boolean;
  primaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  primaryButtonBackgroundColor?: string;
  primaryButtonDisabled?: boolean;
  isLoadingPrimary?: boolean;
  secondaryButtonText?: string;
  /** Without it there is only the primary button, and that is wider. */
  onSecondaryButtonPress?: () => void;
};

/** The band at the bottom of a screen that offers a choice of two. */
export function BottomHeaderDual({
  headerText = 'Rental Details',
  onlyShowText = false,
  primaryButtonText = 'I Agree',
  onPrimaryButtonPress,
  primaryButtonBackgroundColor,
  primaryButtonDisabled,
  isLoadingPrimary,
  secondaryButtonText = 'Disagree',
  onSecondaryButtonPress,
}: BottomHeaderDualProps) {
  const width = onSecondaryButtonPress ? '35%' : '80%';
  return (
    <BottomBand
      title={headerText}
      look="sentence"
      hasLines={!onlyShowText}
      backgroundColor={brand.text}
    >
      <Row width="100%" justifyContent="center" gap="$11">
        {onSecondaryButtonPress && (
          <BandButton
            look="secondary"
            text={secondaryButtonText}
            width={width}
            onPress={onSecondaryButtonPress}
          />
        )}
        <BandButton
          look="primary"
          text={primaryButtonText}
          width={width}
          backgroundColor={primaryButtonBackgroundColor}
          isDisabled={primaryButtonDisabled}
          isBusy={isLoadingPrimary}
          onPress={onPrimaryButtonPress}
        />
      </Row>
    </BottomBand>
  );
}
