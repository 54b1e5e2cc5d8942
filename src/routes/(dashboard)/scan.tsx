import { useLocalSearchParams } from 'expo-router';

import { QrScanner } from '@/maps/scan/QrScanner';

type Params = {
  qr_code?: string;
  reportedDamage?: string;
  earlyEndCompleted?: string;
  hardwareName?: string;
};

export default function Screen() {
  const { qr_code, reportedDamage, earlyEndCompleted, hardwareName } =
    useLocalSearchParams<Params>();
  return (
    <QrScanner
      qrCode={qr_code}
      reportedDamage={Boolean(reportedDamage)}
      earlyEndCompleted={Boolean(earlyEndCompleted)}
      hardwareName={hardwareName}
    />
  );
}
