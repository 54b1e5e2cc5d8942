import { useLocalSearchParams } from 'expo-router';

import { RentalDetails } from '@/ride/active/RentalDetails';

export default function Screen() {
  const { id = '' } = useLocalSearchParams<{ id?: string }>();
  return <RentalDetails key={id} id={id} />;
}
