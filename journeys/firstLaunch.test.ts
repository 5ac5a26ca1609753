import { journey } from './journey';

journey(
  'A first launch greets the shopper once, and then opens the link that the app was started with',
  async (shopper) => {
    const link = 'https://link.domvela.example/pcp/furniture/sofa.html?campaign=1';
    await shopper.open(`/?link=${encodeURIComponent(link)}`);
    await shopper.tap('Halaman 3 dari 3');
    await shopper.tap('Mulai');

    await shopper.tap(/^Silakan register atau login/);
    for (let step = 2; step < 8; step += 1) {
      await shopper.see(`${step}/8`);
      await shopper.tap(/Lanjut$/);
    }
    await shopper.tap(/menu Wishlist. Selesai$/);
    await shopper.tap(/Temukan kumpulan voucher menarik di sini/);
    await shopper.see(/Menampilkan 12 produk/);

    // From now on, the home tab opens without slides and hints.
    await shopper.open();
    await shopper.tap('Furnitur');
    await shopper.tap('Ruang Tamu');
  },
  { isFirstLaunch: true },
);

journey(
  'A shopper can buy in a browser that stores nothing; a browser that is too old has to be updated',
  async (shopper) => {
    const { page } = shopper;
    await page.addInitScript(() => {
      Object.defineProperty(globalThis, 'localStorage', {
        get() {
          throw new DOMException('All cookies are blocked', 'SecurityError');
        },
      });
    });
    await shopper.open('/pdp/kayura-alva-sofa-3-dudukan.html');
    await shopper.tap('Halaman 3 dari 3');
    await shopper.tap('Mulai');
    await shopper.tap('Tambah ke keranjang');
    await shopper.fillSignIn();
    await shopper.tap('Tambah ke keranjang');
    await shopper.tap('Pilih');
    await shopper.tap('Lihat Keranjang');
    await shopper.tap('Bayar');
    await shopper.pageInFrame();

    await page.addInitScript(() => Reflect.deleteProperty(Array.prototype, 'findLast'));
    // The page stops loading there, so its `load` event never comes.
    await page.goto('/', { waitUntil: 'commit' });
    await shopper.see('Perbarui browser Anda');
  },
  { isFirstLaunch: true },
);
