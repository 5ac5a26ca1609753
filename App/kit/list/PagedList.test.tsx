import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { noPages } from '@/http/pagination';
import PagedList from './PagedList';

function Review({ name }: { name: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return <Text onPress={() => setIsOpen(true)}>{`${name}${isOpen ? ' lengkap' : ''}`}</Text>;
}

test('an entry that takes the place of an opened row is not open', () => {
  const list = (...entries: string[]) => (
    <PagedList
      pages={{ ...noPages, entries, more: () => {}, refresh: () => {}, keyOf: (name) => name }}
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
});

test('what was opened in the header stays open when the first entries arrive', () => {
  const list = (...entries: string[]) => (
    <PagedList
      pages={{ ...noPages, entries, more: () => {}, refresh: () => {} }}
      header={<Review name="Filter" />}
      empty={<Text>Kosong</Text>}
    >
      {(name) => <Text>{name}</Text>}
    </PagedList>
  );
  render(list());
  fireEvent.press(screen.getByText('Filter'));
  screen.rerender(list('Rina'));
  screen.getByText('Rina');
  screen.getByText('Filter lengkap');
});
