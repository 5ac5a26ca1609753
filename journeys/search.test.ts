import { journey } from './journey';

const SEARCH = '/search/1/indexes';

journey('A sorted and filtered search stays in its place behind a product', async (shopper) => {
  const { page, backend } = shopper;
  await shopper.open();
  await shopper.tap('Cari di Domvela');
  await shopper.type('Kata pencarian', 'sofa');
  await shopper.tap('sofa 2 dudukan');
  await shopper.see(/^Menampilkan \d+ produk .*sofa 2 dudukan/);

  await shopper.tap('Paling Relevan');
  await shopper.tap('Harga Termurah');
  await shopper.dontSee('Urut Berdasarkan');
  await shopper.tap('Filter');
  await shopper.tap('Pickup');
  await shopper.tap('Warna, Lihat Semua');
  await shopper.tap('BIRU');
  await shopper.tap('Simpan');
  await shopper.dontSee('Simpan');
  await shopper.type('Minimum', '1000000');
  await shopper.type('Maximum', '5000000');
  await shopper.tap('Terapkan');
  await shopper.dontSee('Terapkan');

  const product = shopper.control(/Sofa 2 Dudukan/);
  const place = await shopper.placeOf(product);
  await product.tap();
  await page.waitForURL(/\/pdp\//);
  await shopper.back();
  await product.waitFor();
  expect(await product.boundingBox()).toEqual(place);
  const queries = (await backend.requests()).filter(({ path }) => path.startsWith(SEARCH));
  expect(queries.at(-1)?.body).toMatchObject({
    requests: [
      {
        indexName: 'productsvariant_price_asc_nwk',
        filters: expect.stringMatching(
          /AND \(colour:#\w+\|BIRU\) AND \(delivery_method:'Pickup'\) AND selling_price > 1000000 AND selling_price < 5000000$/,
        ),
      },
    ],
  });

  // A reset shows the first products, though the page without any was scrolled.
  await shopper.tap(/^Filter/);
  await shopper.tap('Reset');
  await shopper.type('Maximum', '1');
  await shopper.tap('Terapkan');
  await shopper.see('Kami tidak dapat menemukan apa yang Anda cari.');
  await shopper.see('Lihat juga barang-barang ini');
  // For a moment after the filter has closed, the list ignores the mouse wheel.
  await shopper.placeOf(shopper.control('Reset Filter'));
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 300);
  await shopper.soon(async () =>
    expect((await shopper.control('Reset Filter').boundingBox())?.y).toBeLessThan(200),
  );
  await shopper.tap('Reset Filter');
  const count = page.getByText(/^Menampilkan \d+ produk/).last();
  await shopper.soon(async () => expect((await count.boundingBox())?.y).toBeGreaterThan(100));
});

journey('A keyword leads to its page; a failed search can be retried', async (shopper) => {
  const { page, backend } = shopper;
  await shopper.open();

  // A shopper who goes back while a search is under way stays there.
  const letAnswer = await shopper.hold(/\/pageredirect\/lampu$/);
  const late = page.waitForResponse('**/pageredirect/lampu');
  await shopper.tap('Cari di Domvela');
  await shopper.type('Kata pencarian', 'lampu ');
  await page.keyboard.press('Enter');
  await shopper.tap('Kembali');
  letAnswer();
  await late;
  await shopper.tap('Cari di Domvela');
  await shopper.control('Cari lampu').waitFor();

  // Nor does a search open anything once its keyword is deleted.
  const letAnswerLate = await shopper.hold(/\/pageredirect\/meja$/);
  await shopper.type('Kata pencarian', 'meja');
  await page.keyboard.press('Enter');
  await shopper.type('Kata pencarian', '');
  letAnswerLate();
  await shopper.control('Cari meja').waitFor();

  await shopper.type('Kata pencarian', 'kasur');
  await page.keyboard.press('Enter');
  await shopper.see(/produk dalam kategori Kasur/);

  // The page in front may still ask for suggestions.
  await page.goto('about:blank');
  await backend.rule({ path: SEARCH, times: 1, status: 503 });
  await shopper.open('/jual/lampu-meja');
  await shopper.see('Terjadi kesalahan koneksi');
  await shopper.tap('Coba Lagi');
  await shopper.see(/dengan kata cari\s+lampu meja/);

  await shopper.tap(/^Cari, lampu meja/);
  await shopper.type('Kata pencarian', 'tv');
  await page.keyboard.press('Enter');
  await shopper.tap(/^Cari, tv/);
  await shopper.tap('Hapus kata pencarian');
  // The button that removes such a short keyword is close to it, but mustn't cover it.
  await shopper.control('Cari tv').tap({ trial: true });
  // A category's search field is empty, whatever was searched for before.
  for (const _ of ['once', 'again']) {
    await shopper.tap('Cari kasur');
    await shopper.see(/produk dalam kategori Kasur/);
    await shopper.tap('Cari di Domvela');
    await shopper.see('Pencarian Terakhir');
  }
});

journey('A wish is found on the wishlist and taken off it', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.tap('Home');
  await shopper.tap('Cari di Domvela');
  await shopper.tap('lemari');
  await shopper.tap(/^Tambah ke wishlist/);
  await shopper.tap('Lihat Wishlist');
  // The results have hearts of their own.
  await shopper.dontSee('Paling Relevan');
  await shopper.control(/^Lintang Bromo Lemari/).waitFor();
  // Until the app knows of the new wish, its heart would add it once more.
  await shopper.control(/^Tambah ke wishlist/).waitFor({ state: 'hidden' });
  await shopper.tap(/^Hapus dari wishlist/);
  await shopper.tap('Ya');
  await shopper.see('Berhasil menghapus dari wishlist');
  await shopper.dontSee(/^Lintang Bromo Lemari/);
});
