import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { connect } from '../../../backend/connect';
import InspirationIdeas from './InspirationIdeas';

let mockReturn = () => {};
jest.mock('@/platform/network', () => ({
  network: {
    isOnline: () => true,
    onReturn: (listener: () => void) => {
      mockReturn = listener;
      return () => {};
    },
  },
}));

const backend = connect();
const waitForAnswer = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const ideas = () => screen.queryAllByRole('button', { name: /^Lihat Semua Produk/ });

test('the other themes stay available when one has no ideas or fails to load', async () => {
  render(<InspirationIdeas />);
  await waitForAnswer();
  expect(ideas()).not.toHaveLength(0);

  const choose = async (theme: string, answer?: object) => {
    if (answer)
      await backend.rule({ path: '/api/domvela/inspirations/ideas', times: 1, ...answer });
    fireEvent.press(screen.getByRole('tab', { name: theme }));
    await waitForAnswer();
  };
  await choose('Kerja & Santai', { body: { data: { menu: [], categories: [] } } });
  screen.getByText('Belum ada ide untuk tema ini.');
  expect(ideas()).toHaveLength(0);

  await choose('Dapur & Rapi', { status: 500 });
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  await waitForAnswer();
  screen.getByRole('button', { name: 'Lihat Semua Produk Dapur & Makan' });

  // Failed ideas load when the network returns. Until then, no other theme’s ideas are shown.
  await choose('Kerja & Santai', { status: 500 });
  expect(ideas()).toHaveLength(0);
  act(() => mockReturn());
  await waitForAnswer();
  expect(ideas()).not.toHaveLength(0);
});
