import { useLocalSearchParams } from 'expo-router';

import { TermsPage } from '@/start-rental/gates/readingScreens';

export default function Screen() {
  const { systemOldId = '' } = useLocalSearchParams<{ systemOldId?: string }>();
  return <TermsPage systemOldId={systemOldId} />;
}
