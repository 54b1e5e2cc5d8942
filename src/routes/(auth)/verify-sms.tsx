import { useLocalSearchParams } from 'expo-router';

import { SMSVerificationScreen } from '@/account/sign-in/SMSVerificationScreen';

export default function Screen() {
  const { phone = '', countryCode = '' } = useLocalSearchParams<{
    phone?: string;
    countryCode?: string;
  }>();
  return <SMSVerificationScreen phone={phone} countryCode={countryCode} />;
}
