import { BottomBand } from '@/shell/components/BottomBand';

/** The band at the bottom of a screen that only names it. */
export function BottomHeaderNoButton({ headerText = 'Rental Details' }: { headerText?: string }) {
  return <BottomBand title={headerText} />;
}
