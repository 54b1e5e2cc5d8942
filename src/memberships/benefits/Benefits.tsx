import { Image, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Column, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize, type FontSizeName } from '@/theme/textScaling';

import { Section } from '../helpers/Section';
import type { MembershipBenefit } from './listBenefits';

type BenefitsProps = { benefits: readonly MembershipBenefit[]; cardTitleSize: FontSizeName };

export function Benefits({ benefits, cardTitleSize }: BenefitsProps) {
  const { t } = useAppTranslation();
  return (
    <Section title={t('benefits')}>
      {benefits.map((benefit, index) => (
        <BenefitCard key={index} {...benefit} titleSize={cardTitleSize} />
      ))}
    </Section>
  );
}

type BenefitCardProps = MembershipBenefit & { titleSize: FontSizeName };

function BenefitCard({ title, subtitle, additionalInfo, icon, titleSize }: BenefitCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.frame}>
        <Image aria-hidden source={icon} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.lineOverPicture} />
      <View style={styles.lineUnderTexts} />
      <Column flex={1} justifyContent="center" gap={4} paddingVertical={12}>
        <Text
          color={brand.text}
          fontWeight={700}
          fontSize={getResponsiveFontSize(titleSize)}
          lineHeight={getResponsiveFontSize(titleSize) * 1.3}
        >
          {title}
        </Text>
        {[subtitle, additionalInfo].filter(Boolean).map(line => (
          <Text
            key={line}
            color={brand.secondaryText}
            fontFamily="MontserratRegular"
            fontSize={getResponsiveFontSize('small')}
            lineHeight={getResponsiveFontSize('small') * 1.4}
          >
            {line}
          </Text>
        ))}
      </Column>
    </View>
  );
}

const PICTURE_WIDTH = 100;
const cornerLine = { position: 'absolute', height: 22, pointerEvents: 'none' } as const;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 20, minHeight: 120 },
  frame: {
    width: PICTURE_WIDTH,
    borderRadius: 12,
    // The background colour of the pictures, some of which do not fill the frame.
    backgroundColor: brand.paleTeal,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  lineOverPicture: {
    ...cornerLine,
    top: -5,
    left: 6,
    width: PICTURE_WIDTH,
    borderTopWidth: 1.5,
    borderRightWidth: 1.5,
    borderTopRightRadius: 16,
    borderColor: brand.orange,
  },
  lineUnderTexts: {
    ...cornerLine,
    bottom: 0,
    left: PICTURE_WIDTH + 7,
    right: 0,
    borderBottomWidth: 1.5,
    borderLeftWidth: 1.5,
    borderBottomLeftRadius: 16,
    borderColor: brand.lightGreen,
  },
});
