import { journey } from './journey';

journey('A product goes into the cart in the chosen colour, size and quantity', async (shopper) => {
  const badge = (count: number) => shopper.control(`Keranjang, ${count} barang`).waitFor();
  await shopper.backend.rule({ path: '/api/domvela/product-detail', times: 1, status: 500 });
  await shopper.open('/pdp/nayaka-alva-kabinet-tv');
  await shopper.tap('Coba Lagi');
  await shopper.see('Rp 899.000');
  await shopper.tap('Tambah jumlah');
  await shopper.tap('Cokelat');
  await shopper.tap('160 cm');
  await shopper.see('Rp 1.059.000');
  await shopper.tap(/^Cicilan hingga/);
  await shopper.see('Untuk belanja Rp 2.118.000');
  await shopper.page.keyboard.press('Escape');

  // The sign-in leads back to the product, in the same colour, size and quantity.
  await shopper.tap('Tambah ke keranjang');
  await shopper.fillSignIn();
  await shopper.tap('Tambah ke keranjang');
  await shopper.tap('Pilih');
  await shopper.see('Berhasil ditambahkan ke keranjang');
  await badge(2);
  const { carts } = await shopper.backend.data();
  expect(Object.values(carts).map(({ items }) => items)).toMatchObject([
    [{ sku: '10002405', qty_ordered: 2 }],
  ]);

  // Another product replaces this one, and keeps none of its choices.
  await shopper.device('tapNotification', {
    page_type: 'product',
    url_key: 'selaras-bromo-sofa-3-dudukan.html',
  });
  await shopper.see('Selaras Bromo Sofa 3 Dudukan');
  await shopper.see('Rp 4.419.000');
  await shopper.dontSee('Pilih Ukuran');
  await shopper
    .control('Kurangi jumlah')
    .and(shopper.page.locator('[aria-disabled=true]'))
    .waitFor();
  await badge(2);

  const events = await shopper.device('events');
  const views = events.filter(({ name }) => name === 'view_item');
  expect(new Set(views.map(({ data }) => data.value))).toEqual(new Set([899_000, 4_419_000]));
});

journey(
  'After many other products, the way back leads through them to the list as it was',
  async (shopper) => {
    await shopper.open('/pcp/furniture.html');
    await shopper.see(/^Menampilkan/);
    const card = shopper.control(/^Nayaka Alva Kabinet TV/);
    await shopper.scrollTo(card);
    const placeInList = await shopper.placeOf(card);
    await card.tap();
    await shopper.see('Nayaka Alva Kabinet TV');

    const others = [
      'kayura-alva',
      'selaras-bromo',
      'ruanga-cendana',
      'lintang-dara',
      'nayaka-elok',
    ];
    for (const name of others) {
      const itemData = { url_key: `${name}-sofa-3-dudukan.html` };
      await shopper.device('openScreen', 'ProductDetailPage', { routeKey: name, itemData });
      await shopper.see(/Sofa 3 Dudukan$/);
    }
    for (const _ of others) await shopper.back();
    await shopper.see('Nayaka Alva Kabinet TV');
    await shopper.back();
    await card.waitFor();
    expect(await card.boundingBox()).toEqual(placeInList);
  },
);
