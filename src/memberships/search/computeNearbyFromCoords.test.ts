import { computeNearbyFromCoords } from './computeNearbyFromCoords';

const rider = { latitude: 40, longitude: -73 };
const near = { lat: 40.1, long: -73, system_gid: 'near' };
const far = { lat: 40.5, long: -73, system_gid: 'far' };

test.each([
  { stations: [far, near], found: ['near', 'far'] },
  { stations: [far, near, { ...far, lat: 40.01 }], found: ['far', 'near'] },
  {
    stations: [
      { ...near, lat: 41 },
      { ...far, lat: 41.001 },
    ],
    found: ['near'],
  },
  {
    stations: [
      { ...near, system_gid: undefined },
      { ...far, lat: null },
    ],
    found: [],
  },
])('around the rider, of $stations, stand $found', ({ stations, found }) => {
  expect(computeNearbyFromCoords(rider, stations)).toEqual(found);
});
