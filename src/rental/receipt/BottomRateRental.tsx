import { StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { HeaderStrip } from '@/shell/components/HeaderStrip';
import { StarRating } from '@/shell/components/StarRating';
import { Column, type Color } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

type BottomRateRentalProps = {
  headerText?: string;
  headerHeight?: number;
  backgroundColor?: Color;
  cardBackgroundColor?: Color;
  headerTextColor?: Color;
  /** The two upper lines beside the header. */
  lineColor1?: Color;
  /** The two lower ones. */
  lineColor2?: Color;
  rating?: number;
  onRatingChange?: (rating: number) => void;
  disableStartButton?: boolean;
};

/** Asks how the ride was. */
export function BottomRateRental({
  headerText,
  headerHeight = 60,
  backgroundColor = brand.ink,
  cardBackgroundColor = 'white',
  headerTextColor = 'white',
  lineColor1 = '#F57E75',
  lineColor2 = brand.teal,
  rating = 0,
  onRatingChange,
  disableStartButton = false,
}: BottomRateRentalProps) {
  const { tc } = useAppTranslation();
  return (
    <Column backgroundColor={backgroundColor} style={styles.band}>
      <HeaderStrip
        title={headerText ?? tc('rental.rating.rateAndFinish')}
        height={headerHeight}
        color={headerTextColor}
        fontFamily="MontserratBold"
        fontSize={getResponsiveFontSize('h5')}
        lineColors={{ upper: lineColor1, lower: lineColor2 }}
      />
      <Column backgroundColor={cardBackgroundColor} style={styles.card}>
        <StarRating disabled={disableStartButton} rating={rating} onRatingChange={onRatingChange} />
      </Column>
    </Column>
  );
}

const styles = StyleSheet.create({
  band: { width: '100%', minHeight: 120 },
  card: {
    minHeight: 80,
    justifyContent: 'center',
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});
