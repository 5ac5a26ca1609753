import { act, renderHook } from '@testing-library/react-native';
import { useFields } from './useFields';

test('a form keeps all that a password manager fills in at once', () => {
  const { result } = renderHook(() => useFields({ contact: '', password: '' }, () => ({})));
  const { field } = result.current;
  act(() => {
    field('contact').onChangeText('rina@example.test');
    field('password').onChangeText('rumahku123');
  });
  expect(result.current.values).toEqual({ contact: 'rina@example.test', password: 'rumahku123' });
});
