import { BottomBand } from '@/shell/components/BottomBand';

/** A band with a title at the bottom of a screen. */
export function BottomHeaderNoButton({ headerText = 'Rental Details' }: { headerText?: string }) {
  return <BottomBand title={headerText} />;
}
