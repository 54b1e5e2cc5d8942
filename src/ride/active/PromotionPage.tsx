import { useWindowDimensions, View } from 'react-native';

import { GuestPassPromoScreen } from '@/offer';
import { backButtonEnd } from '@/shell/back-button';

/** The promotion in place of a ride's map and details, clear of the notch and the back button. */
export function PromotionPage({ onBack }: { onBack: () => void }) {
  const { height } = useWindowDimensions();
  return (
    <View style={{ flex: 1, paddingTop: backButtonEnd(height), backgroundColor: 'white' }}>
      <GuestPassPromoScreen onBack={onBack} />
    </View>
  );
}
