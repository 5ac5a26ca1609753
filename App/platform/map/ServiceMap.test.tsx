import { fireEvent, render, screen } from '@testing-library/react-native';
import NativeMap from 'react-native-maps';
import ServiceMap from './ServiceMap';

const placeAt = (latitude: number) => ({ latitude, longitude: 106.8 });

test('the place follows each move of the shopper on Apple’s map, which reports no gestures', () => {
  const move = jest.spyOn(NativeMap.prototype, 'animateCamera').mockImplementation(() => {});
  const reportedLatitudes: number[] = [];
  const mapAt = (latitude: number) => (
    <ServiceMap
      center={placeAt(latitude)}
      onMove={(place) => reportedLatitudes.push(place.latitude)}
    />
  );
  render(mapAt(-6.1));
  const map = screen.UNSAFE_getByType(NativeMap);
  const comeTo = (latitude: number) =>
    fireEvent(map, 'regionChangeComplete', placeAt(latitude), { isGesture: false });
  fireEvent(map, 'mapReady');
  comeTo(-6.1);
  // Told to move to where it already is, the map would not report the next move.
  expect([reportedLatitudes, move.mock.calls.length]).toEqual([[], 0]);

  // A double tap zooms in on its place, and the map goes on moving for a moment.
  fireEvent(map, 'touchStart');
  comeTo(-6.2);
  screen.rerender(mapAt(-6.2));
  comeTo(-6.3);
  screen.rerender(mapAt(-6.3));
  expect([reportedLatitudes, move.mock.calls.length]).toEqual([[-6.2, -6.3], 0]);

  screen.rerender(mapAt(-6.4));
  comeTo(-6.4);
  expect([reportedLatitudes.length, move.mock.calls.length]).toEqual([2, 1]);
});
