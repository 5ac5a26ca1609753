import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import ReviewRatingPage from './ReviewRatingPage';

const { store, signIn } = createCustomerStore();

function page(params?: { selectedTab: 'Product' | 'History' }) {
  const props = { navigation: {}, route: { params } } as ComponentProps<typeof ReviewRatingPage>;
  return (
    <Provider store={store}>
      <ReviewRatingPage {...props} />
    </Provider>
  );
}

test('a notification that opens the page again leaves the review that is being written', async () => {
  await signIn('rina@example.test');
  const { rerender } = render(page({ selectedTab: 'History' }));
  fireEvent.press(await screen.findByText('Perbarui Ulasan'));
  fireEvent.changeText(await screen.findByLabelText('Ulasan Anda'), 'Kokoh dan rapi');
  rerender(page());
  await screen.findAllByText('Belum Diulas');
  screen.getByDisplayValue('Kokoh dan rapi');
});
