import { journey } from './journey';

const SOFA = '/pdp/kayura-alva-sofa-3-dudukan.html';

journey('Another district changes how a product is delivered', async (shopper) => {
  const { page } = shopper;
  await shopper.open(SOFA);
  await page.getByLabel('Kurir Reguler: tersedia').waitFor();
  await shopper.tap('Kota. Jakarta Barat, Kembangan, Ubah lokasi');
  await shopper.tap(/^Pilih Provinsi/);
  await shopper.tap('Bali');
  // The list of its cities follows by itself.
  await page.getByLabel('Cari Kota...').waitFor();
  await page.keyboard.press('Escape');
  await shopper.tap('Lanjutkan');
  await shopper.see('Kota tidak boleh kosong');
  await shopper.tap('Pilih Kota');
  await shopper.type('Cari Kota...', 'denpasar');
  await shopper.tap('Kota. Denpasar');
  await shopper.dontSee('Kota tidak boleh kosong');
  await page.getByLabel('Cari Kecamatan...').waitFor();
  await page.keyboard.press('Escape');
  await shopper.tap('Lanjutkan');
  await shopper.see('Kecamatan tidak boleh kosong');
  await shopper.tap('Pilih Kecamatan');
  await shopper.tap('Denpasar Selatan');
  await shopper.tap('Lanjutkan');
  await shopper.control('Kota. Denpasar, Denpasar Selatan, Ubah lokasi').waitFor();
  await page.getByLabel('Kurir Reguler: tidak tersedia').waitFor();
});

journey(
  'A product can be bought even while its stock and delivery can’t be loaded',
  async (shopper) => {
    const { backend } = shopper;
    await shopper.open();
    await shopper.signIn();
    await backend.rule({ path: '/api/domvela/delivery/', status: 503 });
    await shopper.device('openLink', `domvela://app${SOFA}`);
    await shopper.see('Pilihan pengiriman belum dapat dimuat');
    await backend.clearRules();
    await shopper.tap('Coba Lagi');
    await shopper.tap('Tambah ke keranjang');
    await shopper.control('Pilih').waitFor();
    await shopper.dontSee('Pilihan pengiriman belum dapat dimuat');
  },
);

journey('A product is put into the cart for pickup in the nearest store', async (shopper) => {
  const phone = shopper.page.context();
  await phone.grantPermissions(['geolocation']);
  await phone.setGeolocation({ latitude: -6.118, longitude: 106.79 });
  await shopper.open();
  await shopper.signIn();
  await shopper.device('openLink', `domvela://app${SOFA}`);
  const shippingOf = async (...choices: string[]) => {
    await shopper.tap('Tambah ke keranjang');
    await shopper.tap('Pengambilan pesanan di toko: ');
    await shopper.tap(/^Pilih Toko/);
    await shopper.see('Domvela Toko Utara');
    for (const choice of choices) await shopper.tap(choice);
    const added = shopper.page.waitForRequest(/cart\/minicart\/items$/);
    await shopper.tap('Pilih');
    return (await added).postDataJSON().data.items[0].shipping;
  };
  expect(await shippingOf()).toMatchObject({ delivery_method: 'pickup', store_code: 'H123' });
  // A change of mind to delivery leaves no store in the request.
  expect(await shippingOf('Pesanan akan dikirim ke alamat Anda')).toEqual({
    delivery_method: 'delivery',
  });
});
