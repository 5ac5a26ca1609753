import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import ZoomStage from './ZoomStage';

test('a picture shows more when it is zoomed, also on phones, which drop pixels without room', () => {
  render(<ZoomStage pictures={['sofa.webp']} start={0} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 390, height: 700 } } });
  fireEvent.press(screen.getByRole('button', { name: 'Perbesar' }));
  const pictures = screen.UNSAFE_getAllByType(Image).map(({ props }) => props);
  expect(pictures).toContainEqual(
    expect.objectContaining({
      source: expect.stringContaining('w_2400'),
      allowDownscaling: false,
    }),
  );
});
