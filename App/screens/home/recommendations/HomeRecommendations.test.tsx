import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createSectionEvents, SectionEventsContext } from '@/kit/section/sectionEvents';
import { eventCollector } from '@/platform/eventCollector';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import HomeRecommendations from './HomeRecommendations';

const { default: nativeMethods } = jest.requireActual(
  '@react-native/jest-preset/jest/MockNativeMethods',
);

const { store, signIn } = createCustomerStore();

async function open() {
  const page = createSectionEvents();
  render(
    <Provider store={store}>
      <SectionEventsContext value={page}>
        <HomeRecommendations toggleWishlist={() => {}} />
      </SectionEventsContext>
    </Provider>,
  );
  await screen.findByText('Rekomendasi Spesial Untukmu');
  return page;
}

test('recommendations count as seen once the shopper has come to them', async () => {
  const page = await open();
  const viewsAt = (y: number) => {
    nativeMethods.measureInWindow.mockImplementation((tell: (...place: number[]) => void) =>
      tell(0, y, 390, 600),
    );
    act(() => page.positionChecks.notify());
    return eventCollector.events().filter(({ name }) => name === 'recommendation_view').length;
  };
  expect([2000, 500, 300].map(viewsAt)).toEqual([0, 1, 1]);
});

test('a customer who signs in gets recommendations of their own', async () => {
  await open();
  const guestsProduct = 'Kayura Alva Sofa 3 Dudukan';
  screen.getByText(guestsProduct);
  await act(() => signIn('budi@example.test'));
  await screen.findByText('Rekomendasi Spesial Untukmu');
  expect(screen.queryByText(guestsProduct)).toBeNull();
});
