import { BottomBand } from '@/shell/components/BottomBand';

export function BottomHeaderNoButton({ headerText = 'Rental Details' }: { headerText?: string }) {
  return <BottomBand title={headerText} />;
}
