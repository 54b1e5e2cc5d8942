import { act, render, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle, type Ref } from 'react';
import type { MapViewProps as NativeProps } from 'react-native-maps';

import { MapView } from './MapView';
import type { MapHandle, MapPoint, Region } from './MapView.types';

const mockMap = jest.fn<void, [NativeProps]>();
const mockMove = jest.fn();
const mockFit = jest.fn<void, [MapPoint[]]>();
const mockIsFocused = jest.fn(() => true);

jest.mock('expo-router', () => ({ useIsFocused: () => mockIsFocused() }));
jest.mock('react-native-maps', () => ({ __esModule: true, default: MockMap }));

function MockMap({ ref, ...props }: NativeProps & { ref: Ref<object> }) {
  useImperativeHandle(ref, () => ({ animateToRegion: mockMove, fitToCoordinates: mockFit }));
  mockMap(props);
  return null;
}

const harbour: Region = {
  latitude: 44.5,
  longitude: -73.2,
  latitudeDelta: 0.02,
  longitudeDelta: 0.01,
};
const island = { ...harbour, latitude: 44.8 };

beforeEach(() => mockMove.mockClear());

test('the map gets its region only once it is ready, and again when the region changes', () => {
  render(<MapView region={harbour} />);
  const [first] = mockMap.mock.lastCall ?? [];
  expect(first).toMatchObject({ initialCamera: { center: { latitude: 44.5, longitude: -73.2 } } });
  expect(mockMove).not.toHaveBeenCalled();

  act(() => first?.onMapReady?.());
  screen.update(<MapView region={{ ...harbour }} />);
  expect(mockMove.mock.calls).toEqual([[harbour, 0]]);

  screen.update(<MapView region={island} />);
  expect(mockMove).toHaveBeenLastCalledWith(island, 0);
  for (const [props] of mockMap.mock.calls) {
    expect(props.region ?? props.initialRegion).toBeUndefined();
  }
});

test('a map that opened without a region moves to the first one that it is given', () => {
  render(<MapView />);
  act(() => mockMap.mock.lastCall?.[0].onMapReady?.());
  expect(mockMove).not.toHaveBeenCalled();

  screen.update(<MapView initialRegion={harbour} />);
  screen.update(<MapView initialRegion={island} />);
  expect(mockMove.mock.calls).toEqual([[harbour, 0]]);
});

test('a map whose screen is left before it is ready is mounted anew, a ready one stays', () => {
  function leave() {
    mockMap.mockClear();
    mockIsFocused.mockReturnValueOnce(false);
    screen.update(<MapView region={{ ...harbour }} />);
  }
  render(<MapView region={harbour} />);
  leave();
  expect(mockMap).not.toHaveBeenCalled();

  screen.update(<MapView region={island} />);
  act(() => mockMap.mock.lastCall?.[0].onMapReady?.());
  leave();
  expect(mockMap).toHaveBeenCalled();
});

test('a map that is fitted to a rider at the station also shows what is around them', () => {
  const map = createRef<MapHandle>();
  render(<MapView ref={map} />);
  map.current?.fitToPoints([harbour, harbour], 40);

  const latitudes = mockFit.mock.lastCall?.[0].map(({ latitude }) => latitude) ?? [];
  expect(Math.min(...latitudes)).toBeLessThan(44.4997);
  expect(Math.max(...latitudes)).toBeGreaterThan(44.5003);
});
