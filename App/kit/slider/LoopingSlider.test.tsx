import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, ScrollView, Text } from 'react-native';
import LoopingSlider from './LoopingSlider';

const { default: native } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');

test('pages turn by themselves, but not where nobody sees them', () => {
  jest.useFakeTimers();
  render(
    <LoopingSlider count={3} width={390} shownFor={4000} page={(index) => <Text>{index}</Text>} />,
  );
  const scrollTo = jest.spyOn(screen.UNSAFE_getByType(ScrollView).instance, 'scrollTo');
  const waitAt = (top: number) => {
    native.measureInWindow.mockImplementation((tell: (...place: number[]) => void) =>
      tell(0, top, 390, 290),
    );
    act(() => jest.advanceTimersByTime(4000));
  };
  waitAt(-2800);
  const nextPage = { x: 780, animated: true };
  expect(scrollTo).not.toHaveBeenCalledWith(nextPage);
  waitAt(-200);
  expect(scrollTo).toHaveBeenCalledWith(nextPage);
});

test('no page turns away under the finger that moves it', () => {
  jest.useFakeTimers();
  native.measureInWindow.mockImplementation((tell: (...place: number[]) => void) =>
    tell(0, 0, 390, 290),
  );
  render(
    <LoopingSlider count={3} width={390} shownFor={4000} page={(index) => <Text>{index}</Text>} />,
  );
  const list = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(list.instance, 'scrollTo').mockClear();
  fireEvent(list, 'touchStart');
  // Browsers say so once the list follows the finger.
  fireEvent(list, 'pointerLeave', { nativeEvent: { pointerType: 'touch' } });
  act(() => jest.advanceTimersByTime(8000));
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(list, 'touchEnd');
  act(() => jest.advanceTimersByTime(4000));
  expect(scrollTo).toHaveBeenCalledWith({ x: 780, animated: true });
});

test('with a screen reader turned on, the slider stays at its page and has each page once', () => {
  const page = (index: number) => <Text>Foto {index + 1}</Text>;
  render(<LoopingSlider count={3} width={390} page={page} />);
  const list = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(list.instance, 'scrollTo');
  fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 780, y: 0 } } });
  expect(screen.getAllByText(/Foto/)).toHaveLength(1);

  const listeners = jest.mocked(AccessibilityInfo.addEventListener).mock.calls;
  for (const [, follow] of listeners) act(() => follow(true as never));
  expect(screen.getAllByText(/Foto/)).toHaveLength(3);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 390, animated: false });
});
