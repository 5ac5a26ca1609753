import { fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';

jest.mock('@/components/header/HeaderComponent', () => () => null);

test('a screen whose code got lost on the way comes with the next try', async () => {
  const lost = new Error('Network request failed');
  const load = jest
    .fn(async () => ({ default: ({ name }: { name: string }) => <Text>Halo {name}</Text> }))
    .mockRejectedValueOnce(lost)
    .mockRejectedValueOnce(lost);
  const Screen = lazyScreen(load);
  const visit = () =>
    renderAsync(
      <Suspense fallback={null}>
        <Screen name="Rina" />
      </Suspense>,
    );

  await visit();
  await fireEventAsync.press(screen.getByText('Coba Lagi'));
  expect(screen.getByText('Halo Rina')).toBeTruthy();

  // React keeps the first outcome for good, so a later visit begins with it.
  await screen.unmountAsync();
  await visit();
  expect(screen.getByText('Halo Rina')).toBeTruthy();
});
