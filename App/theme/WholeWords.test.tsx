import { fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { PrimaryText } from '.';

const laidOut = (...lines: string[]) => {
  const nativeEvent = { lines: lines.map((text) => ({ text })) };
  fireEvent(screen.getByText('Dapatkan nomor pengembalian'), 'textLayout', { nativeEvent });
  return screen.getByText('Dapatkan nomor pengembalian').props.maxFontSizeMultiplier;
};

test('large letters shrink until no word is broken, and not below their usual size', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.3);
  render(<PrimaryText>Dapatkan nomor pengembalian</PrimaryText>);
  expect(laidOut('Dapatkan ', 'nomor ', 'pengembalian')).toBe(1.4);
  expect(laidOut('Dapatkan ', 'nomor ', 'pengembalia', 'n')).toBeCloseTo((1.3 * 11) / 12);
  expect(laidOut('Dapat', 'kan ', 'nomor ')).toBe(1);
  // Long lists show other products in the same rows.
  screen.rerender(<PrimaryText>Sofa</PrimaryText>);
  expect(screen.getByText('Sofa').props.maxFontSizeMultiplier).toBe(1.4);
});
