import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { noPages } from '@/http/pages';
import PagedList from './PagedList';

function Review({ name }: { name: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return <Text onPress={() => setIsOpen(true)}>{`${name}${isOpen ? ' lengkap' : ''}`}</Text>;
}

test('an opened row opens no other one that comes into its place', () => {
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
