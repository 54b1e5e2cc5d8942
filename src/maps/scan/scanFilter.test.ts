import { createScanFilter } from './scanFilter';

// 'B300': the camera reads code B after 300 ms. 'busy': another code is being checked.
test.each([
  { camera: 'holds still on a code', reads: ['A0', 'A1500', 'A3000', 'A4500'], taken: ['A0'] },
  { camera: 'looks away and back', reads: ['A0', 'A500', 'A2500'], taken: ['A0', 'A2500'] },
  { camera: 'passes over a neighbour', reads: ['A0', 'B300', 'B2000'], taken: ['A0', 'B2000'] },
  {
    camera: 'holds still on two codes',
    reads: ['A0', 'B1000', 'A1500', 'B2000', 'A3000', 'B3500', 'A4500', 'B5000', 'A6000'],
    taken: ['A0', 'B2000'],
  },
  {
    camera: 'goes on while a code is checked',
    reads: ['A0', 'A1900 busy', 'B2500 busy', 'A3800', 'B3900'],
    taken: ['A0', 'B3900'],
  },
])('a camera that $camera scans only $taken', ({ reads, taken }) => {
  const acceptScan = createScanFilter();
  const isTaken = (read: string) =>
    acceptScan(read.charAt(0), parseInt(read.slice(1), 10), read.endsWith('busy'));
  expect(reads.filter(isTaken)).toEqual(taken);
});
