import { useLocalSearchParams } from 'expo-router';

import { VexoMembershipDetail } from '@/memberships/detail/VexoMembershipDetail';

export default function Screen() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <VexoMembershipDetail key={id} id={id} />;
}
