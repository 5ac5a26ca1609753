import { renderHook } from '@testing-library/react-native';
import { useFreshCodes } from './useFreshCodes';

test('a code counts once while it is in view, and again a moment after the camera is back', () => {
  jest.useFakeTimers();
  const scannedTexts: string[] = [];
  const onScan = (text: string) => scannedTexts.push(text);
  const { result, rerender } = renderHook(useFreshCodes, {
    initialProps: { kind: 'barcode', isOn: true, onScan },
  });
  const point = (text: string, seconds: number, format = 'ean13') => {
    scannedTexts.length = 0;
    for (let look = 0; look < seconds * 4; look += 1) {
      result.current(text, format);
      jest.advanceTimersByTime(250);
    }
    return [...scannedTexts];
  };
  expect(point('https://store', 1, 'qr')).toEqual([]);
  expect(point('1', 10)).toEqual(['1']);
  expect(point('2', 1)).toEqual(['2']);
  expect(point('1', 1)).toEqual(['1']);

  rerender({ kind: 'barcode', isOn: false, onScan });
  jest.advanceTimersByTime(60_000);
  rerender({ kind: 'barcode', isOn: true, onScan });
  expect(point('1', 2)).toEqual([]);
  expect(point('1', 10)).toEqual(['1']);

  rerender({ kind: 'barcode', isOn: true, onScan, paused: true });
  expect(point('3', 1)).toEqual([]);
  rerender({ kind: 'barcode', isOn: true, onScan });
  expect(point('3', 1)).toEqual(['3']);
  jest.useRealTimers();
});
