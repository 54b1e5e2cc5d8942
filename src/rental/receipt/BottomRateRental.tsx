import { StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { BottomBand } from '@/shell/components/BottomBand';
import { StarRating } from '@/shell/components/StarRating';
import { brand } from '@/theme/brand';

type BottomRateRentalProps = {
  headerText?: string;
  rating?: number;
  onRatingChange?: (rating: number) => void;
  disableStartButton?: boolean;
};

export function BottomRateRental({
  headerText,
  rating = 0,
  onRatingChange,
  disableStartButton = false,
}: BottomRateRentalProps) {
  const { tc } = useAppTranslation();
  return (
    <BottomBand
      title={headerText ?? tc('rental.rating.rateAndFinish')}
      titleHeight={60}
      backgroundColor={brand.text}
      cardStyle={styles.card}
    >
      <StarRating disabled={disableStartButton} rating={rating} onRatingChange={onRatingChange} />
    </BottomBand>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 80, justifyContent: 'center', paddingHorizontal: 16, paddingBottom: 16 },
});
