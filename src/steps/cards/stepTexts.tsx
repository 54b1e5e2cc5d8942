import { Column, Text, type StackProps, type TextProps } from '@/theme';
import { brand } from '@/theme/brand';

/** Holds the texts of a card's header, beside its icon. */
export const StepContent = (props: StackProps) => <Column flex={1} {...props} />;

export const StepText = (props: TextProps) => (
  <Text fontSize={13} fontWeight={500} color={brand.text} {...props} />
);

export const StepBigText = (props: TextProps) => (
  <Text
    fontSize={18}
    lineHeight={27}
    fontWeight={700}
    color={brand.text}
    // With larger system fonts, long words would not fit into a line.
    maxFontSizeMultiplier={1.25}
    {...props}
  />
);

export const SubtitleText = (props: TextProps) => (
  <Text fontSize={11} marginTop={4} color={brand.text} {...props} />
);
