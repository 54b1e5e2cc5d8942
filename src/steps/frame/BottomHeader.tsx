import type { EndRentalStepProps } from '@/catalogue/endRental.types';
import { BandButton } from '@/shell/components/BandButton';
import { BottomBand } from '@/shell/components/BottomBand';

import { ICON_COMPONENT_MAP } from '../iconComponentMap';

type BottomHeaderProps = {
  headerText?: string;
  buttonText?: string;
  onButtonPress?: () => void;
  isLoading?: boolean;
  buttonBackgroundColor?: string;
  /** Replaces `buttonText` and adds icons to the button. */
  stepButtonConfig?: EndRentalStepProps['buttonConfig'];
};

/** A header and one wide button at the bottom of the screen. */
export function BottomHeader({
  headerText = 'Rental Details',
  buttonText = 'Rent',
  onButtonPress,
  isLoading,
  buttonBackgroundColor,
  stepButtonConfig,
}: BottomHeaderProps) {
  return (
    <BottomBand title={headerText}>
      <BandButton
        look="single"
        text={stepButtonConfig?.text || buttonText}
        springsWith={buttonText}
        backgroundColor={buttonBackgroundColor}
        isBusy={isLoading}
        onPress={onButtonPress}
      >
        {stepButtonConfig?.items.map(({ id, icon }) => {
          const ItemIcon = ICON_COMPONENT_MAP[icon];
          return <ItemIcon key={id} noText iconColor="white" />;
        })}
      </BandButton>
    </BottomBand>
  );
}
