import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { noPages } from '@/http/pages';
import { useKept } from '../page/pageMemory';
import PagedList from './PagedList';

function Review({ name }: { name: string }) {
  const [isOpen, setIsOpen] = useKept('open', () => false);
  return <Text onPress={() => setIsOpen(true)}>{`${name}${isOpen ? ' lengkap' : ''}`}</Text>;
}

test('a row knows what it knew when it comes back into sight, and no other row does', () => {
  const list = (...entries: string[]) => (
    <PagedList
      pages={{ ...noPages, entries, more: () => {}, refresh: () => {} }}
      keyOf={(name) => name}
      empty={<Text>Kosong</Text>}
    >
      {(name) => <Review name={name} />}
    </PagedList>
  );
  render(list('Rina'));
  fireEvent.press(screen.getByText('Rina'));
  screen.getByText('Rina lengkap');
  screen.rerender(list('Sari'));
  screen.getByText('Sari');
  screen.rerender(list('Rina'));
  screen.getByText('Rina lengkap');
});
