import { act, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, ScrollView, Text } from 'react-native';
import { deviceDetails } from '@/platform/deviceDetails';
import TurningSlider from './TurningSlider';

const { default: native } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');

test('pages turn by themselves, but not where nobody sees them', () => {
  jest.useFakeTimers();
  render(
    <TurningSlider count={3} width={390} shownFor={4000} page={(index) => <Text>{index}</Text>} />,
  );
  const scrollTo = jest.spyOn(screen.UNSAFE_getByType(ScrollView).instance, 'scrollTo');
  const waitAt = (top: number) => {
    native.measureInWindow.mockImplementation((tell: (...place: number[]) => void) =>
      tell(0, top, 390, 290),
    );
    act(() => jest.advanceTimersByTime(4000));
  };
  waitAt(-2800);
  const next = { x: 780, animated: true };
  expect(scrollTo).not.toHaveBeenCalledWith(next);
  waitAt(-200);
  expect(scrollTo).toHaveBeenCalledWith(next);
});

test('TalkBack, which goes on from the last page alone, finds each of them once', async () => {
  jest.useRealTimers();
  jest.replaceProperty(deviceDetails, 'system', 'android');
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  render(<TurningSlider count={2} width={390} page={(index) => <Text>Foto {index + 1}</Text>} />);
  await waitFor(() => expect(screen.getAllByText(/Foto/)).toHaveLength(2));
});
