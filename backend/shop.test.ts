import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createShop } from './shop';

const hashed = `index-${'0a'.repeat(16)}.js`;

test('browsers keep what never changes, and always ask for the page that names it', async () => {
  const root = mkdtempSync(join(tmpdir(), 'shop-'));
  writeFileSync(join(root, 'index.html'), 'page');
  writeFileSync(join(root, hashed), 'code');
  const shop = createShop(root);
  const kept = async (path: string, accept = '*/*') => {
    const { status, headers } = await shop.request(path, { headers: { accept } });
    return `${status} ${headers.get('cache-control')}`;
  };
  expect(await kept(`/${hashed}`)).toMatch('200 public, max-age=31536000');
  expect(await kept(`/${hashed.replace('index', 'older')}`)).toBe('404 null');
  expect(await kept('/')).toBe('200 no-cache');
  expect(await kept('/jual/sofa', 'text/html')).toBe('200 no-cache');
});
