import { fireEventAsync, render, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { prepareScreens } from '@/navigation/likelyScreens';
import { lazyScreen } from './lazyScreen';

jest.mock('@/components/header/HeaderBar', () => () => 'header');

const Greeting = ({ name }: { name: string }) => <Text>Halo {name}</Text>;

test('a screen whose code failed to load opens after another try', async () => {
  const networkError = new Error('Network request failed');
  const load = jest.fn(async () => ({ default: Greeting })).mockRejectedValueOnce(networkError);
  const Screen = lazyScreen(load);

  await renderAsync(<Screen name="Rina" />);
  await fireEventAsync.press(screen.getByText('Coba Lagi'));
  expect(screen.getByText('Halo Rina')).toBeTruthy();
});

test('a screen whose code was loaded ahead opens at once', async () => {
  const Screen = lazyScreen(async () => ({ default: Greeting }), { isLikely: true });
  await prepareScreens();
  render(<Screen name="Rina" />);
  expect(screen.getByText('Halo Rina')).toBeTruthy();
});
