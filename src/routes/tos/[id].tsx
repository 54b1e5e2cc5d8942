import { useLocalSearchParams } from 'expo-router';

import { TermsPage } from '@/start-rental/tutorial-and-terms/readOnlyPages';

export default function Screen() {
  const { systemOldId = '' } = useLocalSearchParams<{ systemOldId?: string }>();
  return <TermsPage systemOldId={systemOldId} />;
}
