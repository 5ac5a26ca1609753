import { act, render } from '@testing-library/react-native';
import { createSectionEvents, SectionEventsContext } from '@/kit/section/sectionEvents';
import NearMark from './NearMark';

const { default: nativeMethods } = jest.requireActual(
  '@react-native/jest-preset/jest/MockNativeMethods',
);

test('on a short page, the shopper’s next scroll after a pause calls `onNear` again', () => {
  jest.useFakeTimers();
  const standAt = (y: number) =>
    nativeMethods.measureInWindow.mockImplementation((tell: (...place: number[]) => void) =>
      tell(0, y, 390, 1),
    );
  const page = createSectionEvents();
  const onNear = jest.fn();
  render(
    <SectionEventsContext value={page}>
      <NearMark onNear={onNear} />
    </SectionEventsContext>,
  );
  const scroll = () => act(() => page.positionChecks.notify());
  standAt(900);
  scroll();
  scroll();
  expect(onNear).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(6000));
  scroll();
  expect(onNear).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
