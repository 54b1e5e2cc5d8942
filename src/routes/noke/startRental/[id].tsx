import { StepUnlockScreen } from '@/start-rental/unlock-screens/StepUnlockScreen';

export default function NokeStartRentalRoute() {
  return <StepUnlockScreen lock="Noke" />;
}
