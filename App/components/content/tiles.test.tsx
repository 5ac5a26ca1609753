import { render, screen } from '@testing-library/react-native';
import type { CmsTile } from '@/types/content';
import TileGrid from './TileGrid';
import TileStrip from './TileStrip';

const picture = (address: string): CmsTile => ({ dir: 'Browser', target_link: address });

test.each([
  [
    'strip',
    (tiles: CmsTile[]) => <TileStrip tiles={tiles} width={90} height={90} onPress={jest.fn()} />,
  ],
  ['grid', (tiles: CmsTile[]) => <TileGrid tiles={tiles} onPress={jest.fn()} />],
])('a %s removes the pictures that its new data lacks, even unnamed ones', (_, tilesOf) => {
  const [first, second, sofa] = [picture('https://a'), picture('https://b'), { title: 'Sofa' }];
  // With duplicate keys, React would leave old pictures on the screen.
  const linkCount = () => JSON.stringify(screen.toJSON()).split('"role":"link"').length - 1;
  render(tilesOf([first, second, sofa]));
  screen.rerender(tilesOf([sofa, first]));
  expect(linkCount()).toBe(2);
});
