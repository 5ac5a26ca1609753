import { render, screen } from '@testing-library/react-native';
import Button from './Button';

test('a button that waits has moving dots in place of its title, but keeps its name', () => {
  render(<Button busy title="Simpan" onPress={() => {}} />);
  expect(screen.queryByText('Simpan')).toBeNull();
  screen.getByRole('button', { name: 'Simpan', busy: true });
});
