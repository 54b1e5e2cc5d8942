import { StepUnlockScreen } from '@/start-rental/unlock-screens/StepUnlockScreen';

export default function SwingStartRentalRoute() {
  return <StepUnlockScreen lock="Swing" />;
}
