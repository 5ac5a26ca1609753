import { journey } from './journey';

journey('A product goes into the cart in the chosen colour, size and quantity', async (shopper) => {
  const badge = (count: number) => shopper.control(`Keranjang, ${count} barang`).waitFor();
  await shopper.open('/pdp/nayaka-alva-kabinet-tv');
  await shopper.see('Rp 899.000');
  await shopper.tap('Cokelat');
  await shopper.tap('160 cm');
  await shopper.see('Rp 1.059.000');

  // The sign-in leads back to the product, in the same colour and size.
  await shopper.tap('Tambah ke keranjang');
  await shopper.fillSignIn();
  await shopper.tap('Tambah jumlah');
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
