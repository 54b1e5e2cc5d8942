import { useLocalSearchParams } from 'expo-router';

import { type RentalIds, StepUnlockScreen } from '@/start-rental/unlock-screens/StepUnlockScreen';

export default function Screen() {
  return <StepUnlockScreen {...useLocalSearchParams<RentalIds>()} lock="Noke" />;
}
