import { useLocalSearchParams } from 'expo-router';

import { JoinScreen } from '@/memberships/join/JoinScreen';

export default function Screen() {
  const { id = '' } = useLocalSearchParams<{ id?: string }>();
  return <JoinScreen key={id} id={id} />;
}
