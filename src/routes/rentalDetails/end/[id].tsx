import { useLocalSearchParams } from 'expo-router';

import { RentalDetailsEnd } from '@/reports/finished-rental/RentalDetailsEnd';

export default function Screen() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <RentalDetailsEnd key={id} id={id} />;
}
