import { getCameraConfig } from './cameraConfig';
import { pictures } from './pictures';

const bikeText = 'Make sure it shows the entire bike and the locked lock.';

test.each([
  {
    name: 'Kayak',
    over: 'Shows all items and locked door? (3/3)',
    sheet: 'Lock the locker door by firmly closing. Capture all items and locked door.',
    picture: 'kayakLocking',
  },
  {
    name: 'kayak',
    mode: 'damageReport',
    over: 'Make sure it shows the entire hull and accessories.',
    sheet: 'Flip the kayak and capture the entire hull and accessories',
    picture: 'kayakHull',
  },
  {
    name: 'kayak 2',
    over: bikeText,
    header: 'Shows the entire kayak 2 and the locked lock?',
    sheet: 'Capture the rental item and locked lock',
    picture: 'kayakCamera',
  },
  {
    name: 'noke',
    over: 'Shows locked lock?',
    header: 'Shows your items inside the locker?',
    sheet: 'Capture a photo of the entier bike and the locked lock',
    picture: 'kayakCamera',
  },
  {
    name: 'Bike Room',
    over: 'Shows the locked locker door?',
    header: 'Shows the locker is locked?',
    sheet: 'Capture the locked locker door.',
    picture: 'tHandle',
  },
  {
    name: 'kingmeter bike',
    mode: 'damageReport',
    over: bikeText,
    header: 'Shows the entire bike and the locked lock?',
    sheet: 'Capture the entire bike for damage inspection',
    picture: 'eBikeCamera',
  },
  {
    name: 'okai',
    over: bikeText,
    header: 'Shows the entire scooter and the locked lock?',
    sheet: 'Capture the entire scooter and locked lock',
    picture: 'kayakCamera',
  },
  {
    name: 'Table Tennis',
    mode: 'damageReport',
    over: bikeText,
    header: 'Shows the entire table tennis and the locked lock?',
    sheet: 'Capture all items for damage inspection',
    picture: 'lawnGames',
  },
] as const)('the camera asks for the right photo of a $name', row => {
  const config = getCameraConfig(row.name, 'mode' in row ? row.mode : undefined);

  expect(config).toMatchObject({
    confirmationText: row.over,
    sheetHeaderText: row.sheet,
    sheetImageSource: pictures[row.picture],
  });
  expect(config.cameraHeaderText).toBe('header' in row ? row.header : undefined);
});
