import { toTitleCase } from '@/services/format';
import { NotchedStepCard } from '@/steps/cards/NotchedStepCard';
import { StepContent, StepText } from '@/steps/cards/stepTexts';
import { Icon, Row, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { CardBrand } from './CardBrand';
import { CardContent } from './cardParts';

type PaymentOption = {
  isLoading?: boolean;
  /** What the screen shows of the card, such as "•••• 4242". */
  label?: string | null;
  image?: string | null;
  brand?: string | null;
};

type PaymentMethodStepProps = { paymentOption: PaymentOption; onPress?: () => void };

/** The payment card with which the rider pays for a rental, or the prompt to add one. */
export function PaymentMethodStepComponent({ paymentOption, onPress }: PaymentMethodStepProps) {
  return (
    <NotchedStepCard notchPosition={{ vertical: 'bottom', horizontal: 'right', offset: 30 }}>
      <CardContent onPress={onPress} disabled={Boolean(paymentOption.isLoading)}>
        <StepContent>
          <PaymentCard {...paymentOption} />
        </StepContent>
        {onPress && <Icon name="chevron-forward" color={brand.teal} size={22} />}
      </CardContent>
    </NotchedStepCard>
  );
}

function PaymentCard({ isLoading, label, image, brand: brandName }: PaymentOption) {
  if (isLoading) {
    return (
      <Row>
        <Spinner color={brand.teal} />
      </Row>
    );
  }
  if (!label) return <StepText>Add payment method</StepText>;
  return (
    <Row alignItems="center" gap={10}>
      {image || brandName ? (
        <CardBrand name={brandName} />
      ) : (
        <Icon name="card-outline" color={brand.text} size={32} />
      )}
      <Text
        accessibilityLabel={spokenName(label, brandName)}
        color={brand.text}
        fontWeight={600}
        fontSize={13}
      >
        {label}
      </Text>
    </Row>
  );
}

/** "Visa 4242", for screen readers: they cannot see the logo, and would read "•••• 4242" dot by dot. */
function spokenName(label: string, brandName: PaymentOption['brand']) {
  const knownBrand = brandName === 'unknown' ? undefined : toTitleCase(brandName);
  return [knownBrand, label.replace(/[•·]/g, '').trim()].filter(Boolean).join(' ');
}
