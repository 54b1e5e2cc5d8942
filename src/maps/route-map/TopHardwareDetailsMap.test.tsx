import { render, screen } from '@testing-library/react-native';

import type { MapViewProps } from '../map-view/MapView.types';
import { TopHardwareDetailsMap } from './TopHardwareDetailsMap';

const mockMap = jest.fn((_props: MapViewProps) => null);

jest.mock('../map-view', () => ({ MapView: (props: MapViewProps) => mockMap(props) }));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 47 }) }));

/** The server may send an empty text instead of a coordinate. */
const noNumber = '' as unknown as number;
const details = {
  latitude: noNumber,
  longitude: noNumber,
  productName: 'Kayak',
  hardwareNumber: 7,
};

test('the map appears around the start of the rental, even if that becomes known later', () => {
  render(<TopHardwareDetailsMap {...details} rentalLatitude={0} rentalLongitude={0} />);
  expect(mockMap).not.toHaveBeenCalled();

  screen.update(<TopHardwareDetailsMap {...details} rentalLatitude={44.5} rentalLongitude={-73} />);
  const initialRegion = mockMap.mock.lastCall?.[0].initialRegion;
  expect(initialRegion).toMatchObject({ latitude: 44.5, longitude: -73 });
});
