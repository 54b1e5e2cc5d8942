import { Column, Text, type StackProps, type TextProps } from '@/theme';

/** The texts of a card's header: as wide as the icon beside them allows. */
export const StepContent = (props: StackProps) => <Column flex={1} {...props} />;

export const StepText = (props: TextProps) => (
  <Text fontSize={13} fontFamily="MontserratMedium" color="#16233E" {...props} />
);

export const StepBigText = (props: TextProps) => (
  <Text fontSize={18} lineHeight={27} fontFamily="MontserratBold" color="#16233E" {...props} />
);

export const SubtitleText = (props: TextProps) => (
  <Text fontSize={11} marginTop={4} color="#16233E" {...props} />
);
