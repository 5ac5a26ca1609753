import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { retryNow } from '@/http/nextTry';
import { ContextProvider } from '@/kit/context/PageContext';
import { createTestStore } from '../../../scripts/test/appStore';
import ReviewRating from './ReviewRating';

const { backend, store } = createTestStore();
const product = {
  urlKey: 'kayura-fajar-sofa-3-dudukan.html',
  name: 'Sofa',
  activeVariant: null,
  route: { key: 'page', name: 'ProductDetailPage' as const },
};

test('the stars open the list of reviews even if the first reviews have failed to load', async () => {
  await backend.rule({ path: '/reviews', status: 500, times: 2 });
  render(
    <Provider store={store}>
      <ContextProvider value={{ showAllReviewRating: true }}>
        <ReviewRating {...product} />
      </ContextProvider>
    </Provider>,
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Coba Lagi' }));
  expect(await screen.findByText('Hendra')).toBeTruthy();
});

test('a product shows its first reviews as soon as their service answers again', async () => {
  await backend.rule({ path: '/reviews', status: 503, times: 1 });
  render(
    <Provider store={store}>
      <ReviewRating {...product} />
    </Provider>,
  );
  await waitFor(() => expect(store.getState().reviewRating.fetching).toBe(false));
  retryNow();
  await screen.findByText('Hendra');
});
