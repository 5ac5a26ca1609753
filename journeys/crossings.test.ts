import { journey } from './journey';
import { PHOTO_PLACE, type Shopper } from './Shopper';

async function begin(shopper: Shopper) {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.page.evaluate(() => localStorage.setItem('cart_hint_seen', '1'));
}

/** Adds the product of the open page to the cart. */
async function add(shopper: Shopper) {
  await shopper.tap('Tambah ke keranjang');
  await shopper.tap('Pilih');
  await shopper.see('Berhasil ditambahkan ke keranjang');
}

/** From the cart to the page of the paid order: the same products and total all the way. */
async function pay(shopper: Shopper, total: string, names: string[]) {
  await shopper.see(`Total (${names.length} produk)`);
  await shopper.see(total);
  await shopper.tap('Bayar');
  const bill = await shopper.pageInFrame();
  for (const name of names) await bill.getByText(name).waitFor();
  await bill.getByText(total).last().waitFor();
  await bill.getByRole('button', { name: 'Bayar sekarang' }).tap();

  await shopper.see('Tgl Pembayaran');
  for (const name of names) await shopper.see(name);
  const sum = shopper.page.getByText('Grand Total').filter({ visible: true }).locator('..');
  await sum.getByText(total).waitFor();
}

journey('A campaign’s products are paid, and the order shows the same total', async (shopper) => {
  const names = ['Ruanga Cendana Sofa 3 Dudukan', 'Kayura Cendana Meja Tamu'];
  const total = 'Rp 3.878.000';
  await begin(shopper);
  await shopper.device('openLink', 'domvela://app/promopage/flash-sale');
  for (const name of names) {
    await shopper.tap(new RegExp(name));
    await add(shopper);
    await shopper.back();
  }
  await shopper.tap('Keranjang, 2 barang');
  await pay(shopper, total, names);

  const number = await shopper.page
    .getByText(/^UVR\d+$/)
    .last()
    .textContent();
  await shopper.device('openScreen', 'Homepage', { screen: 'Order' });
  const card = shopper.control(`Detail pesanan ${number}`).locator('../..');
  await card.getByText(total).waitFor();
});

journey('What only stores sell is scanned there and paid on the phone', async (shopper) => {
  await begin(shopper);
  await shopper.device('openScreen', 'ScanPage');
  await shopper.tap('Scan Qrcode');
  await shopper.see('Tidak menemukan Kode QR toko?');
  await shopper.device('scanCode', 'https://link.domvela.example/newretail?id=H101');
  await shopper.tap('Scan Produk');
  await shopper.dontSee(/^Selamat datang di/);
  await shopper.device('scanCode', '10002301');
  await add(shopper);
  await shopper.tap('Keranjang, 1 barang');
  await pay(shopper, 'Rp 869.000', ['Lintang Fajar Meja Tamu']);
  await shopper.see('Domvela Kelapa Gading');
});

journey('A delivered product is reviewed, sent back and refunded by a voucher', async (shopper) => {
  const { backend } = shopper;
  const order_no = 'UVR260006';
  const refund = 'Rp 1.294.000';
  await begin(shopper);
  await shopper.device('openScreen', 'OrderStatusDetail', {
    orderData: { order_id: order_no, email: 'rina@example.test' },
  });
  await shopper.tap('Konfirmasi Terima Paket');
  await shopper.tap('Beri Ulasan');
  await shopper.see('Nilai & Ulasan');
  await shopper.see('Selaras Dara Meja Tamu');
  await shopper.tap('Beri Ulasan');
  await shopper.tap('4 bintang');
  await shopper.type('Ceritakan pengalaman Anda dengan produk ini', 'Bagus, tetapi kakinya goyang');
  await shopper.tap('Kirim Ulasan');
  await shopper.see('Terima kasih! Ulasan Anda sudah dikirim.');
  await shopper.back();
  await shopper.control('Perbarui Ulasan').waitFor();

  await shopper.tap('Ajukan pengembalian barang');
  await shopper.tap('Kembalikan Selaras Dara Meja Tamu');
  await shopper.tap('Selanjutnya');
  await shopper.explainReturn('Produk tidak lengkap', 'Satu kakinya tidak ada di dalam kardus');
  await shopper.see(refund);
  await shopper.tap('Selanjutnya');
  await shopper.see('Pengajuan Pengembalian Selesai');

  const { returns } = await backend.data();
  const { refund_no = '', item } =
    Object.values(returns).find((each) => each.order_no === order_no) ?? {};
  // Nobody learns from the photos where the shopper lives.
  const tellPlace = item?.images?.map(({ image_url = '' }) =>
    Buffer.from(image_url.replace(/.*,/, ''), 'base64').includes(PHOTO_PLACE),
  );
  expect(tellPlace).toEqual([false, false, false]);
  // The shop has got the table back.
  await backend.patch({ returns: { [refund_no]: { status: 'refunded' } } });
  await shopper.device('openScreen', 'TabViewOnlineVoucher');
  await shopper.tap(/Selaras Dara Meja Tamu/);
  await shopper.see('Kode Voucher');
  await shopper.tap('Cairkan Dana');
  await shopper.see(/1\.294\.000$/);
});

journey('Points buy a voucher for the app, and all pages show the new balance', async (shopper) => {
  const balance = /^470 Point/;
  await begin(shopper);
  await shopper.tap('Home');
  await shopper.tap(/^1\.470 Point/);
  await shopper.tap('Voucher Redeem');
  await shopper.tap(/Rp\. 100\.000/);
  await shopper.tap('Redeem Voucher Online');
  await shopper.tap('Lanjutkan');
  await shopper.type('Kode OTP', '123456');
  await shopper.tap('Lihat Voucher Saya');
  await shopper.tap(/100\.000/);
  await shopper.see('Kode Voucher');
  await shopper.back();
  await shopper.see('Voucher Promo');
  await shopper.back();
  await shopper.see(balance);
  await shopper.tap('Tutup');
  await shopper.control('Home').waitFor();
  await shopper.control(balance).waitFor();
  await shopper.tap('Profile');
  await shopper.control('Logout').waitFor();
  await shopper.control(balance).waitFor();
});
