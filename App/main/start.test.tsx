import { fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, TextInput } from 'react-native';
import TextField from '@/kit/controls/TextField';
import { start } from './start';

const focusedInput = jest.fn();
Object.assign(TextInput, { State: { currentlyFocusedInput: focusedInput } });

test('an iPhone scrolls to the field whose place the keyboard has taken, and follows a long text', async () => {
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
    focusedInput.mockReturnValue({ getBoundingClientRect, parentNode: { parentNode: page } });
  };
  const typeIn = async (top: number, height: number) => {
    placeField(top, height);
    DeviceEventEmitter.emit('keyboardDidShow', {});
    await null;
    return scrollTo.mock.lastCall?.[0].y;
  };
  start(() => {});

  expect(await typeIn(300, 50)).toBeUndefined();
  expect(await typeIn(600, 50)).toBeGreaterThanOrEqual(550);
  expect(await typeIn(50, 50)).toBeLessThanOrEqual(350);
  // The page shows the top of a field that is higher than its room.
  expect(await typeIn(400, 600)).toBe(700);

  // Of several calls at once, only the first scrolls the page.
  const [first] = [typeIn(600, 50), typeIn(900, 50)];
  const toFirst = await first;
  expect(await typeIn(600, 50)).toBe(toFirst);

  render(<TextField multiline label="Ulasan" />);
  const growTo = async (height: number) => {
    placeField(500 - height + 22, height);
    fireEvent(screen.getByLabelText('Ulasan'), 'layout', { nativeEvent: { layout: { height } } });
    await null;
    return scrollTo.mock.lastCall?.[0].y;
  };
  expect(await growTo(280)).toBeGreaterThanOrEqual(422);
  // Also once the top of the field is out of sight.
  scrollTo.mockClear();
  expect(await growTo(600)).toBeGreaterThanOrEqual(422);
});
