import { render, screen } from '@testing-library/react-native';
import FormerPrice from './FormerPrice';

test('a discount of less than one percent is shown like any other', () => {
  render(<FormerPrice price={999_000} discount={0} />);
  screen.getByText(/\(0%\)/);
  // Without `discount`, only the price is shown.
  screen.rerender(<FormerPrice price={999_000} />);
  expect(screen.queryByText(/%/)).toBeNull();
});
