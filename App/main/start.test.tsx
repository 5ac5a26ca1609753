import { fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, TextInput } from 'react-native';
import TextField from '@/kit/controls/TextField';
import { start } from './start';

const focused = jest.fn();
Object.assign(TextInput, { State: { currentlyFocusedInput: focused } });

test('an iPhone scrolls to the field whose place the keyboard has taken, and follows a long text', () => {
  const scrollTo = jest.fn();
  const page = {
    getBoundingClientRect: () => ({ top: 100, bottom: 500 }),
    parentNode: null,
    scrollLeft: 0,
    scrollTop: 400,
    scrollTo,
  };
  const placeField = (top: number, height: number) => {
    const getBoundingClientRect = () => ({ top, height, bottom: top + height });
    focused.mockReturnValue({ getBoundingClientRect, parentNode: { parentNode: page } });
  };
  const typeIn = (top: number, height: number) => {
    placeField(top, height);
    DeviceEventEmitter.emit('keyboardDidShow', {});
    return scrollTo.mock.lastCall?.[0].y;
  };
  start(() => {});

  expect(typeIn(300, 50)).toBeUndefined();
  expect(typeIn(600, 50)).toBeGreaterThanOrEqual(550);
  expect(typeIn(50, 50)).toBeLessThanOrEqual(350);
  // One that is higher than its room begins at the top.
  expect(typeIn(400, 600)).toBe(700);

  render(<TextField multiline label="Ulasan" />);
  placeField(300, 280);
  fireEvent(screen.getByLabelText('Ulasan'), 'layout');
  expect(scrollTo.mock.lastCall?.[0].y).toBeGreaterThanOrEqual(480);
  expect(scrollTo).toHaveBeenCalledTimes(4);
});
