import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text, View } from 'react-native';
import { network } from '@/platform/network';
import { lazyExtra } from './lazyExtra';

jest.useFakeTimers();

const Offers = () => <Text>Promo</Text>;
const failToLoad = () => Promise.reject(new Error('Network request failed'));

function renderPart(load: Parameters<typeof lazyExtra>[0]) {
  const Part = lazyExtra(load);
  render(
    <View>
      <Suspense fallback={<Text>Memuat</Text>}>
        <Part />
      </Suspense>
    </View>,
  );
}

test.each([
  { what: 'appears after a gap in the connection', neverLoads: false },
  { what: 'is left out if its code never loads', neverLoads: true },
])('a part of a page $what', async ({ neverLoads }) => {
  const load = jest.fn(async () => ({ default: Offers })).mockImplementationOnce(failToLoad);
  if (neverLoads) load.mockImplementation(failToLoad);
  renderPart(load);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText('Memuat');
  await act(() => jest.advanceTimersByTimeAsync(300_000));
  expect(screen.queryByText('Memuat')).toBeNull();
  expect(screen.queryByText('Promo') === null).toBe(neverLoads);
});

test('a part of a page waits for the connection, however long that takes', async () => {
  const isOnline = jest.spyOn(network, 'isOnline').mockReturnValue(false);
  renderPart(async () => (network.isOnline() ? { default: Offers } : failToLoad()));
  await act(() => jest.advanceTimersByTimeAsync(300_000));
  isOnline.mockReturnValue(true);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('Promo');
});
