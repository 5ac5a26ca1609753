import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createSectionEvents, SectionEventsContext } from '@/kit/section/sectionEvents';
import { eventCollector } from '@/platform/eventCollector';
import { createTestStore } from '../../../../scripts/test/appStore';
import HomeRecommendations from './HomeRecommendations';

const { default: nativeMethods } = jest.requireActual(
  '@react-native/jest-preset/jest/MockNativeMethods',
);

test('recommendations count as seen once the shopper has come to them', async () => {
  const { store } = createTestStore();
  const page = createSectionEvents();
  render(
    <Provider store={store}>
      <SectionEventsContext value={page}>
        <HomeRecommendations toggleWishlist={() => {}} />
      </SectionEventsContext>
    </Provider>,
  );
  await screen.findByText('Rekomendasi Spesial Untukmu');
  const viewsAt = (y: number) => {
    nativeMethods.measureInWindow.mockImplementation((tell: (...place: number[]) => void) =>
      tell(0, y, 390, 600),
    );
    act(() => page.positionChecks.notify());
    return eventCollector.events().filter(({ name }) => name === 'recommendation_view').length;
  };
  expect([2000, 500, 300].map(viewsAt)).toEqual([0, 1, 1]);
});
