import { StepUnlockScreen } from '@/start-rental/unlock-screens/StepUnlockScreen';

export default function THandleStartRentalRoute() {
  return <StepUnlockScreen lock="THandle" />;
}
