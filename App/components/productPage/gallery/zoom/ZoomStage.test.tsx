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
