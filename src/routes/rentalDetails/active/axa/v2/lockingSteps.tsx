import { useLocalSearchParams } from 'expo-router';

import { LockingStepAxaV2 } from '@/ride/axa/LockingStepAxaV2';

export default function Screen() {
  const { id = '' } = useLocalSearchParams<{ id?: string }>();
  return <LockingStepAxaV2 key={id} id={id} />;
}
