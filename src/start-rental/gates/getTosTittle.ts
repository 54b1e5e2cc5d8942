import { isLawnGame } from '@/catalogue/endRentalConfigs';

/** What a rider does with a product, for "… has risks". */
export function getTosTittle(productName: string) {
  const name = productName.toLowerCase().trim();
  if (!name || name === 'kayak') return 'Kayaking';
  return isLawnGame(name) ? productName : 'Biking';
}
