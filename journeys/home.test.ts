import { journey } from './journey';

const HOME = '/api/domvela/home';

journey('A shopper walks through the category menu to a list, and back home', async (shopper) => {
  await shopper.open();
  await shopper.tap('Furnitur');
  await shopper.tap('Ruang Tamu');
  await shopper.tap('Sofa');
  await shopper.see(/Menampilkan 12 produk/);
  await shopper.back();
  await shopper.tap('Dapur & Makan');
  await shopper.tap('Lihat Semua Dapur & Makan');
  await shopper.see(/Menampilkan \d+ produk/);
  await shopper.back();
  await shopper.control('Furnitur').waitFor();
});

journey('A home tab that could not be loaded comes with a pull', async (shopper) => {
  const { backend } = shopper;
  await backend.rule({ path: '/api/domvela/category/tree', times: 1, drop: true });
  await backend.rule({ path: HOME, times: 2, status: 503 });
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
