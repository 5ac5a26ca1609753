import { act, fireEvent, fireEventAsync, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { dimensions } from '@/theme';
import AlertModal from '../modal/AlertModal';
import TabView from './TabView';

jest.useFakeTimers();
jest.mock('../motion/nativeDriver', () => ({ movesNatively: false }));

function Account() {
  const [selected, setSelected] = useState(0);
  const addresses = (
    <>
      <Text>Rumah</Text>
      <AlertModal modalVisible title="Tersimpan" />
    </>
  );
  return (
    <TabView
      selected={selected}
      onSelect={setSelected}
      tabs={[
        { title: 'Profile', content: <Text>Rina</Text> },
        { title: 'Alamat', content: addresses },
      ]}
    />
  );
}

const open = async (name: string) => {
  await fireEventAsync.press(screen.getByRole('tab', { name }));
  await act(async () => jest.advanceTimersByTime(1000));
};

test('a tab is rendered when it is first shown, and its modals are hidden with it', async () => {
  render(<Account />);
  expect(screen.queryByText('Rumah', { includeHiddenElements: true })).toBeNull();

  await open('Alamat');
  screen.getByText('Tersimpan');
  expect(screen.queryByText('Rina')).toBeNull();

  await open('Profile');
  screen.getByText('Rina');
  screen.getByText('Rumah', { includeHiddenElements: true });
  expect(JSON.stringify(screen.toJSON())).not.toContain('Tersimpan');

  await open('Alamat');
  screen.getByText('Tersimpan');
});

test('a swipe renders the next page, and selects it once it has arrived', () => {
  render(<Account />);
  const { width } = dimensions;
  const swipeTo = (x: number) =>
    fireEvent.scroll(screen.getByTestId('pages'), { nativeEvent: { contentOffset: { x, y: 0 } } });
  swipeTo(width / 3);
  screen.getByText('Rumah');
  screen.getByRole('tab', { name: 'Profile', selected: true });

  swipeTo(width);
  screen.getByRole('tab', { name: 'Alamat', selected: true });
  expect(screen.queryByText('Rina')).toBeNull();
});
