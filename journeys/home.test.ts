import { journey } from './journey';

const HOME = '/api/domvela/home';

journey('A shopper walks through the category menu to a list, and back home', async (shopper) => {
  await shopper.open();
  await shopper.tap('Furnitur');
  await shopper.tap('Ruang Tamu');
  await shopper.tap('Sofa');
  await shopper.see(/Menampilkan 12 produk/);
  await shopper.back();
  await shopper.tap('Perlengkapan Dapur');
  // The second half of a double tap must not go one level further.
  for (const name of ['Memasak', 'Kembali', 'Memasak']) {
    const place = await shopper.placeOf(shopper.control(name));
    await shopper.tapTwice((place?.x ?? 0) + 20, (place?.y ?? 0) + 20);
  }
  await shopper.tap('Lihat Semua Memasak');
  await shopper.see(/produk dalam kategori Memasak/);
  await shopper.back();
  await shopper.control('Furnitur').waitFor();
});

journey('The category menu also works while the browser translates the page', async (shopper) => {
  await shopper.open();
  await shopper.tap('Furnitur');
  await shopper.tap('Ruang Tamu');
  await shopper.see('Lihat Semua Ruang Tamu');
  await shopper.page.locator('#root').evaluate((root) => {
    const texts: Text[] = [];
    const finder = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    while (finder.nextNode()) texts.push(finder.currentNode as Text);
    for (const text of texts) {
      const translation = document.createElement('font');
      translation.textContent = text.data;
      text.replaceWith(translation);
    }
  });
  await shopper.tap('Kembali');
  await shopper.see('Lihat Semua Furnitur');
});

journey('Pulling down loads a home tab that could not be loaded', async (shopper) => {
  const { backend } = shopper;
  await backend.rule({ path: '/api/domvela/category/tree', times: 1, drop: true });
  await backend.rule({ path: HOME, times: 1, status: 503 });
  await backend.rule({ path: HOME, times: 1, body: { error: null, data: { banner: [] } } });
  await shopper.open();
  await shopper.tap('Coba Lagi');
  await shopper.control('Furnitur').waitFor();
  await shopper.see('Promo belum dapat dimuat.');
  await shopper.pullDown();

  // The banners turn by themselves, and a tap opens the one in front.
  await shopper.control('Promo Akhir Tahun').waitFor();
  await shopper.control('Flash Sale').tap();
  await shopper.control('Home').waitFor({ state: 'hidden' });
  expect((await backend.requests()).filter(({ path }) => path === HOME)).toHaveLength(3);
});

journey(
  'A member scrolls through the home tab and adds a product to the wishlist',
  async (shopper) => {
    await shopper.open();
    await shopper.signIn();
    await shopper.control('Logout').waitFor();
    await shopper.tap('Home');
    await shopper.see(/^1\.\d{3} Point$/);
    await shopper.backend.rule({ path: '/api/domvela/membership', status: 503 });
    await shopper.pullDown();
    // The app still shows the old points, and says that they couldn't be refetched.
    await shopper.see(/^Layanan kami sedang sibuk/);
    await shopper.see('Error, Coba Lagi');
    await shopper.backend.clearRules();
    const allOfSale = shopper.control('Lihat Semua Produk Flash Sale');
    await shopper.scrollTo(allOfSale);
    await allOfSale.tap();
    await shopper.see(/Menampilkan \d+ produk/);
    await shopper.back();

    await shopper.scrollTo(shopper.control('Kerja & Santai'));
    await shopper.tap('Kerja & Santai');
    await shopper.see(/^Ide untuk ruang kerja/);

    await shopper.scrollTo(shopper.control('Beri 5 bintang'));
    // Below its top, a pull only scrolls the page.
    const loads = async () =>
      (await shopper.backend.requests()).filter(({ path }) => path === HOME).length;
    const loadsBefore = await loads();
    await shopper.pullDown();
    await shopper.scrollTo(shopper.control('Terakhir Dilihat'));
    expect(await loads()).toBe(loadsBefore);
    await shopper.tap(/^Tambah ke wishlist/);
    await shopper.tap('Lihat Wishlist');
    await shopper.control('Home').waitFor({ state: 'hidden' });
  },
);

journey('Pulling down loads sections that could not be loaded', async (shopper) => {
  const { backend } = shopper;
  await backend.rule({ path: '/api/domvela/events', times: 2, status: 503 });
  await shopper.open();
  await shopper.see('Kategori Favorit');
  await shopper.until('both deals', async () => {
    const requests = await backend.requests();
    return requests.filter(({ path }) => path === '/api/domvela/events').length === 2;
  });
  await shopper.dontSee('Akan berakhir pada');
  await shopper.pullDown();
  await shopper.see('Akan berakhir pada');
});
