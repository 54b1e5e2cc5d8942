import { endRentalRoute, startRentalRoute } from '.';

test('a screen reads the same parameters that it was opened with', () => {
  const params = {
    id: 'R1',
    earlyEndReported: true,
    earlyEndTags: ['short_trip', 'weather'],
    earlyEndNote: 'Too windy, sadly',
    earlyEndDuration: 0,
  };
  const { params: texts } = endRentalRoute.toHref(params) as { params: Record<string, string> };

  expect(texts).toEqual({
    id: 'R1',
    earlyEndReported: 'true',
    earlyEndTags: 'short_trip,weather',
    earlyEndNote: 'Too windy, sadly',
    earlyEndDuration: '0',
  });
  expect(endRentalRoute.fromSearchParams(texts)).toMatchObject({ ...params, noCharge: false });
});

test('coordinates that are not numbers count as missing', () => {
  const texts = { hardware_id: 'H1', latitude: 'NaN', longitude: '', eKeyOptional: 'false' };
  expect(startRentalRoute.fromSearchParams(texts)).toMatchObject({
    hardware_id: 'H1',
    latitude: undefined,
    longitude: undefined,
    eKeyOptional: false,
  });
});
