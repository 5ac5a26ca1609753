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
  await shopper.tap('Tidak');
  const yes = shopper.page.getByRole('radio', { name: 'Ya', checked: true });
  await shopper.soon(async () => expect(await yes.count()).toBe(3));
  await shopper.type('Detail Alasan', 'Kap lampunya retak di satu sisi');
  await shopper.tap('Selanjutnya');
  // The second half of a double tap must not close the form, which would discard the reason.
  const back = shopper.control('Kembali ke langkah sebelumnya');
  const place = await shopper.placeOf(back);
  await shopper.tapTwice((place?.x ?? 0) + 20, (place?.y ?? 0) + 20);
  await shopper.tap('Selanjutnya');

  await shopper.giveReturnPhotos();
  // The first photo is blurred, so it is taken again: at first in vain, then with a slow upload.
  const retakePhoto = async () => {
    await shopper.tap(/^Ganti Foto keseluruhan/);
    await shopper.givePhoto('Pilih Foto');
    await shopper.tap('Gunakan Foto');
  };
  const refusal = 'Foto terlalu besar';
  await shopper.backend.rule({
    path: '/returns/wapi-backend/refund/photo',
    times: 1,
    body: { error: true, message: refusal },
  });
  await retakePhoto();
  await shopper.see(refusal);
  const letUpload = await shopper.hold(/refund\/photo$/);
  await retakePhoto();
  await shopper.soon(async () =>
    expect(await shopper.control('Selanjutnya').isEnabled()).toBe(false),
  );
  letUpload();
  await shopper.tap('Selanjutnya');

  await shopper.tap(/^Pilih metode pengembalian/);
  await shopper.tap('Pengembalian Dana');
  await shopper.tap('Selanjutnya');
  await shopper.see('Rp 1.094.000');
  // The shop pays for the delivery only if the goods are faulty.
  const steps = ['Alasan pengembalian', 'Unggah foto produk', 'Pilih solusi pengembalian'];
  for (const step of [...steps].reverse()) {
    await shopper.tap('Kembali ke langkah sebelumnya');
    await shopper.see(step);
  }
  await shopper.tap(/^Produk rusak/);
  await shopper.tap('Berubah pikiran');
  for (const step of steps) {
    await shopper.see(step);
    await shopper.tap('Selanjutnya');
  }
  await shopper.see('Rp 1.069.000');
  const message = 'Pengajuan belum dapat diproses';
  await shopper.backend.rule({
    path: '/returns/wapi-backend/refund/request',
    times: 1,
    body: { error: true, message },
  });
  await shopper.tap('Selanjutnya');
  await shopper.see(message);

  // The cart, opened while the request runs, stays in front.
  await shopper.backend.delay('/returns/wapi-backend/refund/request', 2000);
  await shopper.tap('Selanjutnya');
  await shopper.device('openScreen', 'CartPage');
  await shopper.see('Pengajuan pengembalian Anda telah terkirim');
  await shopper.see('Keranjang Belanja');
  await shopper.back();
  await shopper.see('Pengajuan Pengembalian Selesai');
  await shopper.see(/rina@example.test$/);

  // No way back leads to the form that was sent.
  await shopper.back();
  await shopper.see('Detail Pesanan');
  await shopper.tap('Cek status pengembalian');

  await shopper.tap('Foto produk yang diunggah');
  await shopper.tap('Ubah Foto');
  await shopper.tap('Pilih foto 2');
  await shopper.tap('Ubah Foto');
  await shopper.givePhoto('Pilih Foto');
  await shopper.tap('Gunakan Foto');
  await shopper.tap('Kirim');
  await shopper.see('Sukses mengubah gambar');
  const { returns } = await shopper.backend.data();
  const sent = Object.values(returns).find(({ order_no }) => order_no === 'UVR260009');
  // The sample back end names each photo by the time of its upload, so the first one is the newer.
  const uploadTimes = sent?.item.images.map(({ image_key }) =>
    Number(image_key?.replace('return-', '')),
  );
  expect(uploadTimes).toHaveLength(3);
  expect(uploadTimes?.[0]).toBeGreaterThan(uploadTimes?.[2] ?? 0);
  await shopper.see('Status Pengembalian');
});

journey('A refund voucher is paid out once, to an account added on the way', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see(/^1\.470 Point$/);
  await shopper.device('openScreen', 'TabViewOnlineVoucher');
  await shopper.tap(/125\.000/);
  await shopper.tap('Cairkan Dana');
  await shopper.tap(/^1234567890/);
  await shopper.tap('Tambah rekening baru');

  await shopper.type('Nama pemilik rekening', 'rina sample');
  await shopper.type('Nomor rekening', '99-88 77.66');
  await shopper.type('Nama cabang', 'Bandung');
  await shopper.tap('Kirim kode OTP');
  await shopper.see(/^Tunggu/);
  await shopper.type('Kode OTP', '123456');
  await shopper.type('Kata sandi Domvela', 'salah');
  await shopper.tap('Tambah Nomor Rekening');
  await shopper.see('Kata sandi yang Anda masukkan salah');
  await shopper.tap(/^Bank Nusa/);
  await shopper.tap('Bank Samudra');
  await shopper.type('Kata sandi Domvela', 'rumahku123');
  await shopper.dontSee('Kata sandi yang Anda masukkan salah');
  await shopper.tap('Tambah Nomor Rekening');

  await shopper.see('99887766 - Rina Sample');
  await shopper.type('Kata Sandi Domvela', 'rumahku123');
  await shopper.tap('Data yang saya masukkan sudah sesuai dan benar');
  await shopper.tap('Cairkan');
  await shopper.see('Nama pemilik rekening');
  await shopper.see('99887766');
  const [added] = (await shopper.backend.data()).bankAccounts[1001]?.slice(-1) ?? [];
  expect(added).toMatchObject({ account_number: '99887766', bic: 'SMDRIDJX' });
  const requests = await shopper.backend.requests();
  expect(requests.filter(({ path }) => path.endsWith('/bank-account'))).toMatchObject([
    // The bank that the form showed first.
    { body: { data: { bic: 'NUSAIDJX' } } },
    { body: { data: { bic: 'SMDRIDJX' } } },
  ]);
  const paid = requests.find(({ path }) => path.endsWith('/cash-out'));
  expect(paid?.body).toMatchObject({
    data: { accountId: added?.customer_rekening_id, accountNumber: '99887766', isDcVoucher: true },
  });

  // The wallet replaces the last page of the cash-out, so going back doesn't lead there again.
  await shopper.back();
  await shopper.see('Pilih Tipe Voucher');
  await shopper.back();
  await shopper.see('Kode Voucher');
  await shopper.dontSee('Cairkan Dana');
});
