import { isLawnGame } from '@/catalogue/endRentalConfigs';

/** What the rider is about to do, as in "Kayaking has risks". */
export function getTosTittle(productName: string) {
  const name = productName.toLowerCase().trim();
  if (!name || name === 'kayak') return 'Kayaking';
  return isLawnGame(name) ? productName : 'Biking';
}
