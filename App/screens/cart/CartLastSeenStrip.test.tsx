import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { keptValues } from '@/store/kept';
import { createTestStore } from '../../../scripts/test/appStore';
import CartLastSeenStrip from './CartLastSeenStrip';

const { store } = createTestStore();

test('the cart shows the products of earlier visits, though no other page has loaded them', async () => {
  await keptValues.lastSeen.change(() => ['kayura-alva-sofa-3-dudukan.html']);
  render(
    <Provider store={store}>
      <CartLastSeenStrip />
    </Provider>,
  );
  await screen.findByText('Kayura Alva Sofa 3 Dudukan');
});
