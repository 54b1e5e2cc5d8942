import { useLocalSearchParams } from 'expo-router';

import { SignUpInfoScreen } from '@/account/sign-in/SignUpInfoScreen';

type Params = { phone?: string; phoneWithCode?: string; countryCode?: string };

export default function Screen() {
  const { phone = '', phoneWithCode = '', countryCode = '' } = useLocalSearchParams<Params>();
  return <SignUpInfoScreen phone={phone} phoneWithCode={phoneWithCode} countryCode={countryCode} />;
}
