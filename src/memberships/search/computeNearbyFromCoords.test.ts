import { computeNearbyFromCoords } from './computeNearbyFromCoords';

const riderPosition = { latitude: 40, longitude: -73 };
const near = { lat: 40.1, long: -73, system_gid: 'near' };
const far = { lat: 40.5, long: -73, system_gid: 'far' };

test.each([
  { when: 'one system is nearer', stations: [far, near], found: ['near', 'far'] },
  {
    when: 'the farther system also has the nearest station',
    stations: [far, near, { ...far, lat: 40.01 }],
    found: ['far', 'near'],
  },
  {
    when: 'one system is out of reach',
    stations: [
      { ...near, lat: 41 },
      { ...far, lat: 41.001 },
    ],
    found: ['near'],
  },
  {
    when: 'one station lacks its gid, the other its latitude',
    stations: [
      { ...near, system_gid: undefined },
      { ...far, lat: null },
    ],
    found: [],
  },
])('when $when, the systems nearby are $found', ({ stations, found }) => {
  expect(computeNearbyFromCoords(riderPosition, stations)).toEqual(found);
});
