import { useLocalSearchParams } from 'expo-router';

import { TutorialPage } from '@/start-rental/tutorial-and-terms/readOnlyPages';

export default function Screen() {
  const { id = '', systemGid = '' } = useLocalSearchParams<{ id?: string; systemGid?: string }>();
  return <TutorialPage id={id} systemGid={systemGid} />;
}
