import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { location } from '@/components/rating/location';
import { storeReview } from '@/platform/storeReview';
import { combined } from '@/store/records';
import RatingSheet from './RatingSheet';

jest.mock('@/kit/motion/nativeDriver', () => ({ movesNatively: false }));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const store = legacy_createStore(combined);
const sheet = (openings: number) => (
  <Provider store={store}>
    <RatingSheet openings={openings} location={location.HOMEPAGE} />
  </Provider>
);

test('an opinion that is kept late takes nothing from the one that is written meanwhile', async () => {
  jest.useFakeTimers();
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(true);
  const askStore = jest.spyOn(storeReview, 'request').mockResolvedValue();
  globalThis.fetch = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20_000));
    return new Response('{}');
  });
  render(sheet(1));
  await pass(1000);
  fireEvent.press(screen.getByRole('radio', { name: 'Sangat baik' }));
  fireEvent.press(screen.getByText('SUBMIT'));
  await pass(1000);
  fireEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  await pass(1000);
  screen.rerender(sheet(2));
  await pass(1000);
  fireEvent.changeText(screen.getByLabelText('Feedback'), 'Cepat');
  await pass(30_000);
  screen.getByDisplayValue('Cepat');
  expect(askStore).toHaveBeenCalledTimes(1);
});
