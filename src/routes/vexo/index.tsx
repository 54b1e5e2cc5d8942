import { useLocalSearchParams } from 'expo-router';

import { LinkLanding } from '@/start-rental/link-landing/LinkLanding';

export default function Screen() {
  const { qr_code = '' } = useLocalSearchParams<{ qr_code?: string }>();
  return <LinkLanding qrCode={qr_code} />;
}
