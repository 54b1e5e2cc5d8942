import { toTitleCase } from '@/services/format';
import { NotchedStepCard } from '@/steps/cards/NotchedStepCard';
import { StepContent, StepText } from '@/steps/cards/stepTexts';
import { Icon, Row, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { CardBrand } from './CardBrand';
import { CardContent } from './cardParts';

type PaymentMethodStepProps = {
  paymentOption: {
    isLoading?: boolean;
    /** What the card is called on the screen, such as its last four digits. */
    label?: string | null;
    image?: string | null;
    brand?: string | null;
  };
  /** Without it the card is only shown. */
  onPress?: () => void;
};

/** "Visa 4242": the drawing says the brand to the eye alone, and dots would be read out one by one. */
function spokenName({ brand: name, label }: PaymentMethodStepProps['paymentOption']) {
  const brandName = name === 'unknown' ? undefined : toTitleCase(name);
  return [brandName, label?.replace(/[•·]/g, '').trim()].filter(Boolean).join(' ');
}

/** The card that pays for a rental. */
export function PaymentMethodStepComponent({ paymentOption, onPress }: PaymentMethodStepProps) {
  const { isLoading = false, label, image } = paymentOption;
  const hasBrand = Boolean(image || paymentOption.brand);

  return (
    <NotchedStepCard notchPosition={{ vertical: 'bottom', horizontal: 'right', offset: 30 }}>
      <CardContent onPress={onPress} disabled={isLoading}>
        <StepContent>
          {isLoading ? (
            <Row>
              <Spinner color={brand.teal} />
            </Row>
          ) : label ? (
            <Row alignItems="center" gap={10}>
              {hasBrand ? (
                <CardBrand name={paymentOption.brand} />
              ) : (
                <Icon name="card-outline" color={brand.ink} size={32} />
              )}
              <Text
                accessibilityLabel={spokenName(paymentOption)}
                color={brand.ink}
                fontWeight={600}
                fontSize={13}
              >
                {label}
              </Text>
            </Row>
          ) : (
            <StepText>Add payment method</StepText>
          )}
        </StepContent>
        {onPress && <Icon name="chevron-forward" color={brand.teal} size={22} />}
      </CardContent>
    </NotchedStepCard>
  );
}
