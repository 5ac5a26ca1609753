import { fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import Picture from '@/kit/picture/Picture';
import ZoomStage from './ZoomStage';

test('a zoomed picture is sharper, also on phones, which load a picture only as large as its layout', () => {
  render(<ZoomStage pictures={['sofa.webp']} start={0} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 390, height: 700 } } });
  fireEvent.press(screen.getByRole('button', { name: 'Perbesar' }));
  const { side, style } = screen.UNSAFE_getAllByType(Picture).at(-1)?.props ?? {};
  const { width, transform } = StyleSheet.flatten(style);
  expect([side, width * PixelRatio.get(), width * transform[0].scale]).toEqual([2400, 2400, 390]);
});

test('a finger that moves down to the buttons doesn’t turn to another picture', () => {
  render(<ZoomStage pictures={['sofa.webp', 'kaki.webp']} start={0} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 390, height: 700 } } });
  const surface = screen.root.find(({ props }) => props.onResponderStart);
  const touch = (event: string, ...touches: object[]) =>
    fireEvent(surface, event, { nativeEvent: { ...touches[0], touches } });
  const start = { pageX: 195, pageY: 400, locationX: 195, locationY: 350 };
  touch('responderGrant', start);
  touch('responderStart', start);
  // Android measures from the button that now lies under the finger.
  touch('responderMove', { pageX: 195, pageY: 690, locationX: 30, locationY: 10 });
  touch('responderEnd');
  screen.getByText('1/2');
});
