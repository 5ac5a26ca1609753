import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text, View } from 'react-native';
import { lazyExtra } from './lazyExtra';

jest.useFakeTimers();

const Offers = () => <Text>Promo</Text>;
const lost = () => Promise.reject(new Error('Network request failed'));

test.each([
  { what: 'comes after a gap in the connection', isGone: false },
  { what: 'leaves its place when it is gone for good', isGone: true },
])('a part of a page $what', async ({ isGone }) => {
  const load = jest.fn(async () => ({ default: Offers })).mockImplementationOnce(lost);
  if (isGone) load.mockImplementation(lost);
  const Part = lazyExtra(load);
  render(
    <View>
      <Suspense fallback={<Text>Memuat</Text>}>
        <Part />
      </Suspense>
    </View>,
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText('Memuat');
  await act(() => jest.advanceTimersByTimeAsync(300_000));
  expect(screen.queryByText('Memuat')).toBeNull();
  expect(screen.queryByText('Promo') === null).toBe(isGone);
});
