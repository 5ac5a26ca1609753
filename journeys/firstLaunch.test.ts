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

    // Nothing lies over the home tab from now on.
    await shopper.open();
    await shopper.tap('Furnitur');
    await shopper.tap('Ruang Tamu');
  },
  { isFirstLaunch: true },
);
