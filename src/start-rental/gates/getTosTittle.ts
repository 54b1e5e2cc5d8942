const lawnGames = [
  'cornhole',
  'table tennis',
  'bocce ball',
  'disc golf',
  'volleyball',
  'pickleball',
  'putting',
];

/** What a rider does with a product, for "… has risks". */
export function getTosTittle(productName: string) {
  const name = productName.toLowerCase().trim();
  if (!name || name === 'kayak') return 'Kayaking';
  return lawnGames.includes(name) ? productName : 'Biking';
}
