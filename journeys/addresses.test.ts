import { journey } from './journey';

journey(
  'A double tap saves an address once; another district removes its pin on the map',
  async (shopper) => {
    const stored = async () => {
      const { customers } = await shopper.backend.data();
      return customers[1004]?.addresses ?? [];
    };
    await shopper.open();
    await shopper.signIn('agus@example.test');
    await shopper.tap('Daftar Alamat Atur alamat pengiriman');
    await shopper.tap('Tambah Alamat');
    await shopper.type('Simpan Alamat Sebagai', 'Rumah');
    await shopper.type('Nama Penerima', "Agus d'Pratama");
    // A number copied from a contact has invisible marks and special dashes.
    await shopper.type('No Telepon', '\u202a+62 812\u20110000\u20110004\u202c');
    await shopper.type(/^Alamat$/, 'Jl. Kebon Jeruk Raya No. 8');
    await shopper.type('Kode Pos', ' 11530');
    await shopper.tap('Pilih Provinsi');
    await shopper.tap('DKI Jakarta');
    await shopper.tap('Kota. Jakarta Barat');
    await shopper.tap('Kebon Jeruk');
    await shopper.tap('Pilih Koordinat Lokasi Untuk Go-Send');
    await shopper.see('Sekitar Kebon Jeruk');
    const map = shopper.page.getByRole('group', { name: /^Peta/ });
    await map.press('ArrowRight');
    await shopper.device('setPosition', { latitude: -6.2, longitude: 106.79 });
    await shopper.tap('Lokasi saya');
    await shopper.see('Sekitar Palmerah');
    await map.press('ArrowUp');
    await shopper.tap('Pilih Lokasi Ini');
    await shopper.see('(Pinpoint sudah diatur)');

    await shopper.tap('Simpan');
    await shopper.see('Nama Lengkap Tidak Valid');
    await shopper.type('Nama Penerima', 'Agus\u00a0Pratama');
    const letGo = await shopper.hold(/customer\/address$/);
    const place = await shopper.placeOf(shopper.control('Simpan'));
    await shopper.tapTwice((place?.x ?? 0) + 20, (place?.y ?? 0) + 20);
    letGo();
    await shopper.see('Alamat Berhasil Didaftarkan');
    await shopper.tap('Ok');
    expect(await stored()).toMatchObject([
      {
        first_name: 'Agus',
        phone: '081200000004',
        post_code: '11530',
        geolocation: '-6.19925,106.79',
      },
    ]);

    await shopper.tap('Ubah Rumah');
    await shopper.tap('Pilih Provinsi: DKI Jakarta');
    // The second half of a double tap must not choose one of its cities.
    const province = await shopper.placeOf(shopper.control('DKI Jakarta'));
    await shopper.tapTwice((province?.x ?? 0) + 20, (province?.y ?? 0) + 20);
    await shopper.tap('Kota. Jakarta Barat');
    await shopper.tap('Kembangan');
    await shopper.see('Pilih Koordinat Lokasi Untuk Go-Send');
    await shopper.tap('Simpan');
    await shopper.tap('Ok');
    await shopper.see('Kembangan, Kota. jakarta barat');
    expect(await stored()).toMatchObject([{ geolocation: '', geolocation_address: '' }]);
  },
);

journey('The address book says whether a change was saved', async (shopper) => {
  await shopper.open();
  await shopper.backend.rule({ path: '/api/domvela/customer/address/list', status: 503 });
  await shopper.signIn();
  await shopper.tap('Daftar Alamat Atur alamat pengiriman');
  await shopper.see('Layanan kami sedang sibuk');
  await shopper.backend.clearRules();
  await shopper.tap('Coba Lagi');
  await shopper.see('Rina Wulandari');

  await shopper.control('Pilihan lainnya untuk Kantor').waitFor();
  await shopper.backend.rule({ path: '/api/domvela/customer/address/', times: 1, status: 503 });
  await shopper.tap('Pilihan lainnya untuk Kantor');
  await shopper.tap('Jadikan Alamat Utama');
  await shopper.see(/perubahan belum tersimpan/);
  await shopper.tap('Pilihan lainnya untuk Kantor');
  await shopper.tap('Jadikan Alamat Utama');
  await shopper.see('Berhasil mengubah alamat utama');

  const deleteHome = async () => {
    await shopper.tap('Pilihan lainnya untuk Rumah');
    await shopper.tap('Hapus Alamat');
    await shopper.tap('Hapus');
  };
  const deletion = '/api/domvela/customer/address/delete';
  await shopper.backend.rule({ path: deletion, times: 1, status: 503 });
  await deleteHome();
  await shopper.see(/perubahan belum tersimpan/);
  await deleteHome();
  await shopper.dontSee('Jl. Meruya Ilir No. 12, RT 03 RW 05');
  await shopper.see('Utama');
});
