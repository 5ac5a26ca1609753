import { journey } from './journey';

journey('A customer confirms a parcel, and pays another order in another way', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.tap('Order');
  await shopper.type(/^Cari nama produk/, 'meja tamu');
  await shopper.dontSee('UVR260001');
  await shopper.tap('Detail pesanan UVR260006');
  const body = { error: true, message: 'Belum dapat diproses' };
  await shopper.backend.rule({ path: '/api/domvela/order/shipment-status', times: 1, body });
  await shopper.tap('Konfirmasi Terima Paket');
  await shopper.see(body.message);
  await shopper.tap('Konfirmasi Terima Paket');
  await shopper.see('Diterima');
  // The other parcel is still on its way.
  await shopper.dontSee('Konfirmasi Terima Paket');
  await shopper.control('Ajukan pengembalian barang').waitFor();

  // A notification opens another order on the same page.
  await shopper.device('tapNotification', {
    page_type: 'status-order',
    order_id: 'UVR260002',
    user_email: 'rina@example.test',
  });
  await shopper.see('Pembayaran QRIS');
  await shopper.tap('Ubah metode pembayaran');
  await shopper.tap('Ubah Metode Pembayaran');
  await shopper.page.locator('iframe[src*="change_payment=1"]').waitFor();
  await (await shopper.pageInFrame()).getByRole('button', { name: 'Bayar sekarang' }).tap();
  await shopper.see('Tgl Pembayaran');
  await shopper.dontSee('Pembayaran QRIS');
  await shopper.tap('Kembali');
  await shopper.see('Pesanan Online');
});

journey('A customer who has paid in another app comes back to a paid order', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.tap('Order');
  await shopper.tap('Detail pesanan UVR260003');
  await shopper.see('Lanjutkan Pembayaran');
  const { orders } = await shopper.backend.data();
  const { UVR260003: order } = orders;
  const payment = { ...order?.payment, status: 'paid' };
  const paid = { ...order, status: 'processing', payment };
  await shopper.backend.patch({ orders: { UVR260003: paid } });
  await shopper.beAway(60);
  await shopper.see('Tgl Pembayaran');
  await shopper.dontSee('Lanjutkan Pembayaran');
  await shopper.tap('Kembali');
  await shopper.see('Pesanan Online');

  await shopper.tap('Detail pesanan UVR260001');
  await shopper.loseClipboard();
  await shopper.tap('Salin nomor virtual account');
  await shopper.see('Berhasil Tersalin');
  expect(await shopper.page.title()).toBe('8077700012345678');
});

journey(
  'An order that was cancelled meanwhile asks for no money on the way back',
  async (shopper) => {
    await shopper.open();
    await shopper.signIn();
    await shopper.see('Rina Wulandari');
    await shopper.tap('Order');
    await shopper.tap('Detail pesanan UVR260002');
    await shopper.see('Pembayaran QRIS');
    await shopper.tap('Ubah metode pembayaran');
    await shopper.see(/^Apakah Anda yakin/);
    await shopper.backend.patch({ orders: { UVR260002: { status: 'canceled' } } });
    await shopper.back();
    await shopper.see('Dibatalkan');
    await shopper.dontSee('Pembayaran QRIS');
  },
);

journey('A guest finds a paid order by its number and e-mail, and cancels it', async (shopper) => {
  await shopper.open();
  const { orders } = await shopper.backend.data();
  const order = {
    ...orders.UVRH260008,
    customer_id: null,
    customer: { email: 'tamu@example.test' },
  };
  await shopper.backend.patch({ orders: { UVRH260008: order } });
  await shopper.tap('Order');
  await shopper.type('Nomor Pesanan', 'uvrh260008');
  await shopper.type('Email anda', 'Lain@example.test');
  await shopper.tap('Cek Status Pesanan');
  await shopper.see('Maaf, order Anda tidak ditemukan');
  await shopper.type('Email anda', 'Tamu@example.test');
  await shopper.tap('Cek Status Pesanan');

  await shopper.tap('Batalkan Pesanan');
  await shopper.tap('Lainnya');
  await shopper.type('Alasan pembatalan pesanan Anda', 'Salah pilih');
  await shopper.tap('Batalkan Pesanan');
  await shopper.see('Dibatalkan');
  const requests = await shopper.backend.requests();
  expect(requests.filter(({ path }) => path.includes('uvr'))).toEqual([]);
  expect(requests.find(({ path }) => path.endsWith('/cancel'))?.body).toEqual({
    data: { order_no: 'UVRH260008', reason: 'Salah pilih', is_other_reason: true },
  });
});

journey(
  'A guest continues a payment in instalments, and then finds the order paid',
  async (shopper) => {
    await shopper.open();
    const { orders } = await shopper.backend.data();
    const { payment, cart_id, ...order } = orders.UVR260003 ?? {};
    const redirect_url = `${new URL(shopper.page.url()).origin}/payment/checkout?cart_id=${cart_id}`;
    const ofGuest = {
      ...order,
      cart_id,
      customer_id: null,
      customer: { email: 'tamu@example.test' },
      payment: { ...payment, additional_data: JSON.stringify({ redirect_url }) },
    };
    await shopper.backend.patch({ orders: { UVR260003: ofGuest } });
    await shopper.tap('Order');
    await shopper.type('Nomor Pesanan', 'UVR260003');
    await shopper.type('Email anda', 'tamu@example.test');
    await shopper.tap('Cek Status Pesanan');
    await shopper.tap('Lanjutkan Pembayaran');
    await (await shopper.pageInFrame()).getByRole('button', { name: 'Bayar sekarang' }).tap();
    await shopper.see('Tgl Pembayaran');
  },
);

journey('A shopper who has left the cancellation is told how it ended', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.tap('Order');
  await shopper.tap('Detail pesanan UVR260003');
  await shopper.tap('Batalkan Pesanan');
  await shopper.tap('Berubah pikiran');
  const path = '/api/domvela/order/cancel';
  const body = { error: false, message: 'Pesanan sudah dikemas' };
  await shopper.backend.rule({ path, times: 1, body });
  await shopper.tap('Batalkan Pesanan');
  await shopper.see(body.message);

  await shopper.backend.delay(path, 1500);
  await shopper.tap('Batalkan Pesanan');
  await shopper.back();
  await shopper.see('Pesanan UVR260003: Telah dibatalkan');
  await shopper.see('Dibatalkan');
  // The payment in instalments can't be continued.
  await shopper.dontSee('Lanjutkan Pembayaran');
});
