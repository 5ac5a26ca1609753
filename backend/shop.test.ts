import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createShop } from './shop';

const hashedFile = `index-${'0a'.repeat(16)}.js`;

test('browsers cache files that never change, and revalidate the page that names them', async () => {
  const root = mkdtempSync(join(tmpdir(), 'shop-'));
  writeFileSync(join(root, 'index.html'), 'page');
  writeFileSync(join(root, hashedFile), 'code');
  const shop = createShop(root);
  const cachingOf = async (path: string, accept = '*/*') => {
    const { status, headers } = await shop.request(path, { headers: { accept } });
    return `${status} ${headers.get('cache-control')}`;
  };
  expect(await cachingOf(`/${hashedFile}`)).toMatch('200 public, max-age=31536000');
  expect(await cachingOf(`/${hashedFile.replace('index', 'older')}`)).toBe('404 null');
  expect(await cachingOf('/')).toBe('200 no-cache');
  expect(await cachingOf('/jual/sofa', 'text/html')).toBe('200 no-cache');
});
