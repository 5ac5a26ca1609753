import { act, render, renderHook, screen } from '@testing-library/react-native';
import Picture from './Picture';
import { useShownPicture } from './pictureProps';
import { NO_PICTURE } from './pictures';

test('a picture that fails to load is requested again after pauses that grow', () => {
  jest.useFakeTimers();
  const onMissing = jest.fn();
  const { result } = renderHook(() => useShownPicture({ path: 'sofa.webp', onMissing }));
  let failures = 0;
  for (let minute = 0; minute < 60; minute += 1) {
    if (result.current.shownPath === 'sofa.webp') {
      failures += 1;
      act(() => result.current.onFailed());
      expect(result.current.shownPath).toBe(NO_PICTURE);
      act(() => result.current.onLoaded());
      expect(onMissing).toHaveBeenLastCalledWith(true);
    }
    act(() => jest.advanceTimersByTime(60_000));
  }
  expect(failures).toBeGreaterThan(10);
  expect(failures).toBeLessThan(25);
  while (result.current.shownPath === NO_PICTURE) act(() => jest.advanceTimersByTime(60_000));
  act(() => result.current.onLoaded());
  expect(onMissing).toHaveBeenLastCalledWith(false);
  jest.useRealTimers();
});

test('a row that is used again for another product shows nothing of the last one', () => {
  render(<Picture path="sofa.webp" label="Foto" width={240} />);
  // The phone empties the place when this changes.
  const { recyclingKey } = screen.getByLabelText('Foto').props;
  screen.rerender(<Picture path="meja.webp" label="Foto" width={240} />);
  expect(screen.getByLabelText('Foto').props.recyclingKey).not.toBe(recyclingKey);
});
