import { getResponsiveFontSize } from '@/theme/textScaling';
import { Row, Text, type StackProps, type TextProps } from '@/theme';
import { brand } from '@/theme/brand';

export const MembershipText = (props: TextProps) => (
  <Text
    color={brand.ink}
    fontWeight={600}
    fontSize={getResponsiveFontSize('micro')}
    marginRight={8}
    {...props}
  />
);

/** What a membership gives. */
export const BenefitsText = (props: TextProps) => (
  <Text
    color={brand.charcoal}
    fontWeight={700}
    fontSize={13}
    marginVertical={4}
    maxFontSizeMultiplier={1.3}
    {...props}
  />
);

/** Holds a membership's logo at the start of its card. */
export const VexoLogoContainer = (props: StackProps) => (
  <Row
    alignSelf="flex-start"
    alignItems="center"
    paddingRight={10}
    paddingVertical={4}
    borderRadius={20}
    {...props}
  />
);
