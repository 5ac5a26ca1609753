import { journey } from './journey';

const words = 'Empuk, dan warnanya persis seperti di foto';

journey('A review with a photo reaches the product’s page', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.tap('Order');
  await shopper.tap('Perbarui Ulasan');
  await shopper.page.getByRole('tab', { name: 'Ulasan Anda', selected: true }).waitFor();
  await shopper.tap(/^Menunggu Diulas/);
  await shopper.tap('Beri Ulasan');
  await shopper.tap('5 bintang');
  await shopper.tap('Kualitas bagus');
  await shopper.type('Ceritakan pengalaman Anda dengan produk ini', words);
  await shopper.tap('Tambah foto 1');
  await shopper.givePhoto('Pilih Foto');
  await shopper.tap('Gunakan Foto');
  await shopper.control('Hapus foto 1').waitFor();
  await shopper.tap('Kirim Ulasan');
  await shopper.see('Terima kasih! Ulasan Anda sudah dikirim.');

  await shopper.tap('Ulasan Anda');
  await shopper.tap('Kayura Alva Sofa 3 Dudukan');
  await shopper.see(words);
  await shopper.tap('Lihat foto 1 dari 1');
  await shopper.tap('Perbesar');
  await shopper.tap('Tutup');

  await shopper.tap('Tambah jumlah');
  await shopper.tap('Lihat Semua Ulasan');
  await shopper.tap('Filter Berdasarkan: Semua');
  await shopper.tap(/^1 Star/);
  await shopper.control('Filter Berdasarkan: 1 Star').waitFor();
  await shopper.see('Tidak ada Review');
  // The list's button buys what was chosen on the page below it.
  await shopper.tap('Tambahkan');
  await shopper.see('Berhasil ditambahkan ke keranjang');
  const carts = Object.values((await shopper.backend.data()).carts);
  expect(carts.flatMap(({ items }) => items.map(({ qty_ordered }) => qty_ordered))).toContain(2);
});
