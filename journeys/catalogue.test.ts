import { journey } from './journey';
import type { Shopper } from './Shopper';

const LIST = '/api/domvela/product/v2';

const lastQuery = async ({ backend }: Shopper) =>
  (await backend.requests()).filter(({ path }) => path.startsWith(LIST)).at(-1)?.query;

journey('A sorted and filtered list stays in its place behind a product', async (shopper) => {
  const { page } = shopper;
  await shopper.open('/pcp/furniture.html');
  await shopper.see(/Menampilkan 102 produk/);

  await shopper.tap('Paling Relevan');
  await shopper.tap('Harga Termurah');
  await shopper.dontSee('Urut Berdasarkan');
  // The district's delivery methods load late, but move nothing that can be tapped.
  await shopper.backend.rule({ path: '/api/domvela/misc/express', times: 1, delayMs: 800 });
  await shopper.tap('Filter');
  await shopper.control('Pickup').waitFor();
  expect(await shopper.control('Sameday Delivery').isVisible()).toBe(true);
  await shopper.type('Maximum', '1');
  await shopper.tap('Reset');
  await shopper.tap('Brand, Lihat Semua');
  await shopper.tap('Kayura');
  // Another page that opens meanwhile doesn't reset the filter.
  await shopper.device('openScreen', 'FaqPage', { title: 'Bantuan' });
  await shopper.see('Bantuan');
  await page.locator('dialog[open]').first().waitFor({ state: 'detached' });
  await shopper.back();
  await shopper.tap('Simpan');
  await shopper.tap('Terapkan');
  await shopper.dontSee('Terapkan');
  await shopper.see(/Menampilkan \d\d produk/);
  expect(await lastQuery(shopper)).toMatchObject({ from: '0', sort: 'lowestPrice', brands: '11' });

  const product = shopper.control(/^Kayura Elok Rak Buku/);
  await shopper.scrollTo(product);
  const place = await shopper.placeOf(product);
  await product.tap();
  await page.waitForURL(/\/pdp\/kayura-elok-rak-buku/);
  await shopper.back();
  await product.waitFor();
  expect(await product.boundingBox()).toEqual(place);
});

journey('Content that comes late doesn’t move the products', async (shopper) => {
  const { page } = shopper;
  const late = [/recommendation$/, /cms-block-detail/];
  const letGo = await Promise.all(late.map((address) => shopper.hold(address)));
  await shopper.open('/pcp/furniture_sofa.html');
  const product = shopper.control(/^Kayura Alva Sofa 3/);
  const place = await shopper.placeOf(product);
  // A flick shows products rendered below the screen before the list can correct their place.
  const next = shopper.control(/^Selaras Alva Sofa 2/);
  const placeOfNext = await next.boundingBox();
  const arrivals = late.map((address) => page.waitForResponse(address));
  for (const go of letGo) go();
  await Promise.all(arrivals);
  await page.waitForTimeout(500);
  expect(await product.boundingBox()).toEqual(place);
  expect(await next.boundingBox()).toEqual(placeOfNext);
  await shopper.scrollTo(page.getByText('Produk pilihan untuk anda'));
});

journey('A category without products of its own leads to narrower ones', async (shopper) => {
  const body = { data: { total: 0, products: [] } };
  await shopper.backend.rule({ path: `${LIST}/category`, times: 1, body });
  await shopper.open('/pcp/furniture.html');
  await shopper.see('Kami tidak dapat menemukan apa yang Anda cari.');
  await shopper.tap('Ruang Makan');
  await shopper.see(/^Menampilkan/);
});

journey('A list that could not be loaded appears after another try', async (shopper) => {
  const { page, backend } = shopper;
  await backend.rule({ path: '/api/domvela/category/detail', times: 2, status: 500 });
  await shopper.open('/pcp/furniture_sofa.html');
  await shopper.see('Terjadi kesalahan koneksi');
  await shopper.tap('Paling Relevan');
  await shopper.tap('Harga Termurah');
  await shopper.dontSee('Urut Berdasarkan');
  await shopper.tap('Coba Lagi');
  await shopper.see(/Menampilkan 12 produk/);

  // The old order stays until the new one is here, and the page says so.
  await backend.rule({ path: `${LIST}/category`, times: 1, status: 500 });
  await shopper.tap('Harga Termurah');
  await shopper.tap('Harga Termahal');
  const message = page.getByRole('status').filter({ hasText: 'Terjadi kesalahan koneksi' });
  await message.waitFor();
  // While the bar still comes up from below, a tap by its name would scroll the page to it.
  await page.waitForTimeout(500);
  await message.getByRole('button', { name: 'Coba Lagi' }).tap();
  await shopper.dontSee('Terjadi kesalahan koneksi');
  await shopper.soon(async () =>
    expect(await lastQuery(shopper)).toMatchObject({ from: '0', sort: 'highestPrice' }),
  );

  await backend.rule({ path: '/api/domvela/product/navigationfilters', times: 1, status: 500 });
  await shopper.tap('Filter');
  await shopper.type('Minimum', '99000000');
  await shopper.tap('Coba Lagi');
  await shopper.see('Brand');
  await shopper.tap('Terapkan');
  await shopper.see('Kami tidak dapat menemukan apa yang Anda cari.');
  await shopper.dontSee(/^Menampilkan/);
  await shopper.tap('Reset Filter');

  // A guest who taps a heart has to sign in.
  await shopper.tap(/^Tambah ke wishlist/);
  await shopper.see('Selamat datang!');
});

journey('The end of a list doesn’t endlessly request a page that fails', async (shopper) => {
  const { page, backend } = shopper;
  await shopper.open('/jual/furnitur');
  await shopper.see(/^Menampilkan/);
  await backend.rule({ path: '/search', status: 500 });
  const before = (await backend.requests()).length;
  await shopper.scrollTo(shopper.control('Coba Lagi'));
  await page.waitForTimeout(500);
  const pages = (await backend.requests()).slice(before);
  expect(pages.filter(({ path }) => path.startsWith('/search')).length).toBeLessThan(4);
});

journey('A code in a sheet is copied without the clipboard too', async (shopper) => {
  await shopper.open('/pcp/furniture_ruang-kerja.html');
  await shopper.tap(/Syarat dan Ketentuan/);
  await shopper.loseClipboard();
  await shopper.tap(/Salin/);
  await shopper.see('Berhasil menyalin voucher');
  expect(await shopper.page.title()).toBe('KERJA25');
});
