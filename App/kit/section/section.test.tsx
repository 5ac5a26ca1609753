import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { get } from '@/http/define';
import { retryNow } from '@/http/nextTry';
import { text } from '@/types/readers';
import LaterSection from './LaterSection';
import SectionScroll from './SectionScroll';
import { createSectionEvents, SectionEventsContext } from './sectionEvents';
import { useSectionData } from './useSectionData';

const { default: native } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');

test('a section is built a screen ahead', () => {
  jest.useFakeTimers();
  const standAt = (y: number) =>
    native.measureInWindow.mockImplementation((tell: (...place: number[]) => void) =>
      tell(0, y, 390, 300),
    );
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x: 0, y } },
    });
  standAt(5000);
  render(
    <SectionScroll onPull={() => {}}>
      <LaterSection expectedHeight={300}>
        <Text>Ada</Text>
      </LaterSection>
    </SectionScroll>,
  );
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Ada')).toBeNull();
  standAt(1400);
  scrollTo(3600);
  screen.getByText('Ada');
  jest.useRealTimers();
});

test.each([
  {
    what: 'has failed for now is repeated by itself until it succeeds',
    isAnswered: true,
    status: 500,
  },
  { what: 'was refused is repeated by a pull', isAnswered: true, status: 200 },
  { what: 'is about to be refused is repeated by a pull', isAnswered: false, status: 200 },
])('a request that $what; loaded data stays', async ({ isAnswered, status }) => {
  const answers = [{ error: true }, { error: true }, { data: 'offers' }, { data: 'others' }];
  let requestCount = 0;
  globalThis.fetch = jest.fn(async () => {
    requestCount += 1;
    const answer = JSON.stringify(answers[requestCount - 1]);
    return new Response(answer, { status: requestCount <= 2 ? status : 200 });
  });
  const page = createSectionEvents();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SectionEventsContext value={page}>{children}</SectionEventsContext>
  );
  const offers = get(() => text)('/offers');
  const { result } = renderHook(() => useSectionData(offers, []), { wrapper });
  expect(result.current).toMatchObject({ data: null, isLoading: true });
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  if (isAnswered) {
    await settle();
    expect(result.current).toMatchObject({ data: null, isLoading: false });
  }
  for (const data of [null, 'offers', 'offers']) {
    act(status === 200 ? page.pulls.notify : retryNow);
    await settle();
    expect(result.current.data).toBe(data);
  }
  expect(requestCount).toBe(3);
});
