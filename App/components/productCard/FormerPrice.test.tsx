import { render, screen } from '@testing-library/react-native';
import FormerPrice from './FormerPrice';

test('a discount of less than one percent is named like any other', () => {
  render(<FormerPrice price={999_000} discount={0} />);
  screen.getByText(/\(0%\)/);
  // Where the discount stands elsewhere, the price is alone.
  screen.rerender(<FormerPrice price={999_000} />);
  expect(screen.queryByText(/%/)).toBeNull();
});
