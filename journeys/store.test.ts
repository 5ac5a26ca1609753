import { journey } from './journey';

journey(
  'A visit to a store, from its door to what only stores sell, and out again',
  async (shopper) => {
    await shopper.open();
    await shopper.signIn();
    await shopper.device('openScreen', 'ScanPage', { scanType: 'qr' });
    await shopper.control('Scan Barcode').waitFor();
    await shopper.device('scanCode', 'https://link.domvela.example/newretail?id=H999');
    await shopper.see('Kode QR tidak valid');
    await shopper.tap('Coba Lagi');
    await shopper.dontSee('Kode QR tidak valid');
    await shopper.back();
    await shopper.device('setPosition', { latitude: -6.243, longitude: 106.628 });
    await shopper.tap('Store Locator');
    await shopper.see('Domvela Serpong');
    // This store is too far away for the list, but not for the search.
    await shopper.type('Cari Store', 'kelapa');
    await shopper.backend.rule({ path: '/api/domvela/store/check-in/', times: 1, drop: true });
    await shopper.tap('Mulai Belanja di Domvela Kelapa Gading');
    await shopper.see('Kode QR toko belum dapat kami periksa.');
    await shopper.tap('Coba Lagi');
    await shopper.see(/Selamat datang di\s+Domvela Kelapa Gading/);
    await shopper.see(/cart baru/);
    await shopper.tap('Scan Produk');
    await shopper.dontSee(/^Selamat datang di/);
    await shopper.tap('Lihat petunjuk');
    const guide = shopper.page.getByText('Panduan scan produk');
    const place = await shopper.placeOf(guide);
    await shopper.pullDown(place?.y);
    await shopper.dontSee('Panduan scan produk');

    await shopper.device('scanCode', '404');
    await shopper.see('Maaf, produk yang Anda cari tidak ditemukan');
    // The cart gets the scanned colour of the product, not another one.
    await shopper.backend.rule({ path: '/api/domvela/product/scan', times: 1, drop: true });
    await shopper.device('scanCode', '10002303');
    await shopper.see('Terjadi kesalahan koneksi');
    await shopper.tap('Coba Lagi');
    await shopper.see('Cara Membeli Produk Ini');
    await shopper.tap('Tambah ke keranjang');
    await shopper.tap('Pilih');
    await shopper.see('Berhasil ditambahkan ke keranjang');
    const carts = Object.values((await shopper.backend.data()).carts);
    expect(carts.flatMap(({ items }) => items.map(({ sku }) => sku))).toContain('10002303');
    // A new check-in to the same store keeps the cart, though a wrong code has ended the visit.
    await shopper.device('openScreen', 'ScanPage', { scanType: 'qrcode' });
    await shopper.device('scanCode', 'https://link.domvela.example/newretail?id=H999');
    await shopper.tap('Coba Lagi');
    await shopper.device('scanCode', 'https://link.domvela.example/newretail?id=H101');
    await shopper.see(/^Selamat datang di/);
    await shopper.dontSee(/cart baru/);
    await shopper.tap('Scan Produk');
    await shopper.device('openScreen', 'CartPage');
    await shopper.see('Total (1 produk)');

    // A wrong code ends the visit. What only stores sell then needs a new check-in first.
    const scanAfterVisit = async () => {
      await shopper.device('openScreen', 'ScanPage', { scanType: 'qrcode' });
      await shopper.device('scanCode', 'https://link.domvela.example/newretail?id=H999');
      await shopper.tap('Coba Lagi');
      await shopper.tap('Scan Barcode');
      await shopper.see('Kesulitan dalam scan barcode?');
      await shopper.device('scanCode', '10002303');
      await shopper.tap(/Mulai Scan Kode QR Toko/);
    };
    await scanAfterVisit();
    await shopper.see('Tidak menemukan Kode QR toko?');
    await shopper.device('scanCode', 'https://link.domvela.example/newretail?id=H101');
    await shopper.tap('Lihat Produk');
    await shopper.see('Cara Membeli Produk Ini');

    // Who finds no QR code chooses the store from the list. One scanner stays open, not two.
    await scanAfterVisit();
    await shopper.tap('klik disini');
    await shopper.tap(/^Mulai Belanja di Domvela/);
    await shopper.see(/^Selamat datang di/);
    await shopper.tap('Scan Produk');
    await shopper.tap('Tutup');
    await shopper.dontSee('Kesulitan dalam scan barcode?');
  },
);
