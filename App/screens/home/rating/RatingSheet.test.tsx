import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { location } from '@/components/rating/location';
import { storeReview } from '@/platform/storeReview';
import { storeReducer } from '@/store/records';
import RatingSheet from './RatingSheet';

jest.mock('@/kit/motion/nativeDriver', () => ({ movesNatively: false }));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('once a good rating is sent, the shopper is asked for a review in the app store', async () => {
  jest.useFakeTimers();
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(true);
  const askStore = jest.spyOn(storeReview, 'request').mockResolvedValue();
  globalThis.fetch = jest.fn(async () => new Response('{}'));
  render(
    <Provider store={legacy_createStore(storeReducer)}>
      <RatingSheet openings={1} location={location.HOMEPAGE} />
    </Provider>,
  );
  await pass(1000);
  fireEvent.press(screen.getByRole('radio', { name: 'Sangat baik' }));
  // A slow phone reports both taps before it renders the first tick.
  act(() => {
    for (const name of ['Produk', 'Pembayaran'])
      fireEvent.press(screen.getByRole('checkbox', { name }));
  });
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  fireEvent.press(screen.getByText('SUBMIT'));
  for (let second = 0; second < 5; second += 1) await pass(1000);
  expect(screen.queryByText('SUBMIT')).toBeNull();
  expect(askStore).toHaveBeenCalledTimes(1);
});
