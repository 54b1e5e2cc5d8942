import { computeNearbyFromCoords } from './computeNearbyFromCoords';

// On the equator, where a missing latitude would count as near if it were read as 0.
const riderPosition = { latitude: 0, longitude: -73 };
const near = { lat: 0.1, long: -73, system_gid: 'near' };
const far = { lat: 0.5, long: -73, system_gid: 'far' };

test.each([
  { when: 'one system is nearer', stations: [far, near], found: ['near', 'far'] },
  {
    when: 'the farther system also has the nearest station',
    stations: [far, near, { ...far, lat: 0.01 }],
    found: ['far', 'near'],
  },
  {
    when: 'one system is out of reach',
    stations: [
      { ...near, lat: 1 },
      { ...far, lat: 1.001 },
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
