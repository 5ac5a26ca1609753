import { journey } from './journey';

journey('Received goods go back with their reason and photos', async (shopper) => {
  await shopper.open();
  await shopper.device('openScreen', 'OrderStatusDetail', {
    orderData: { order_id: 'UVR260009', email: 'rina@example.test' },
  });
  await shopper.tap('Ajukan pengembalian barang');
  await shopper.tap('Kembalikan Ruanga Elok Lampu Gantung');
  await shopper.tap('Selanjutnya');

  await shopper.tap(/^Pilih alasan pengembalian/);
  await shopper.tap('Produk rusak / cacat');
  await shopper.see('Apabila ya, apakah dus penyok / rusak?');
  await shopper.type('Detail Alasan', 'Kap lampunya retak di satu sisi');
  await shopper.tap('Selanjutnya');

  for (const photo of [/^Foto keseluruhan/, /^Foto kerusakan/, /^Foto kondisi kemasan/]) {
    await shopper.tap(photo);
    await shopper.givePhoto('Pilih Foto');
    await shopper.tap('Gunakan Foto');
    await shopper.control(new RegExp(`^Ganti ${photo.source.slice(1)}`)).waitFor();
  }
  await shopper.tap('Selanjutnya');

  await shopper.tap(/^Pilih metode pengembalian/);
  await shopper.tap('Pengembalian Dana');
  await shopper.tap('Selanjutnya');
  await shopper.see('Rp 1.094.000');
  const message = 'Pengajuan belum dapat diproses';
  await shopper.backend.rule({
    path: '/returns/wapi-backend/refund/request',
    times: 1,
    body: { error: true, message },
  });
  await shopper.tap('Selanjutnya');
  await shopper.see(message);
  await shopper.tap('Selanjutnya');
  await shopper.see('Pengajuan Pengembalian Selesai');

  // No way back leads to the form that was sent.
  await shopper.back();
  await shopper.see('Detail Pesanan');
  await shopper.tap('Cek status pengembalian');
});
