import { useLocalSearchParams } from 'expo-router';

import { MembershipDetail } from '@/memberships/detail/MembershipDetail';

export default function Screen() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <MembershipDetail key={id} id={id} />;
}
