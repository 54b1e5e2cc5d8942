import { useLocalSearchParams } from 'expo-router';

import { AxaV2MidRental } from '@/ride/axa/AxaV2MidRental';

export default function Screen() {
  const { id = '' } = useLocalSearchParams<{ id?: string }>();
  return <AxaV2MidRental key={id} id={id} />;
}
