import type { StoredCustomer } from '../backend/stored';
import { journey } from './journey';
import type { Shopper } from './Shopper';

/** What the customer changes on another device meanwhile. */
async function elsewhere({ backend }: Shopper, id: number, change: (own: StoredCustomer) => void) {
  const { customers } = await backend.data();
  const own = customers[id] as StoredCustomer;
  change(own);
  await backend.patch({ customers: { [id]: own } });
}

const customer = async ({ backend }: Shopper, id: number) =>
  (await backend.data()).customers[id] as StoredCustomer;

journey(
  'An older form of an address undoes nothing of what another device has changed',
  async (shopper) => {
    await shopper.open();
    await shopper.signIn();
    await shopper.tap('Daftar Alamat Atur alamat pengiriman');
    await shopper.tap('Ubah Rumah');
    await elsewhere(shopper, 1001, ({ addresses: [home] }) => {
      Object.assign(home ?? {}, { full_address: 'Jl. Baru No. 7', geolocation: '-6.2,106.7' });
    });
    await shopper.type('Nama Penerima', 'Rina Ayu');
    await shopper.tap('Simpan');
    await shopper.tap('Ok');
    await shopper.see('Jl. Baru No. 7');
    const [home] = (await customer(shopper, 1001)).addresses;
    expect(home).toMatchObject({
      first_name: 'Rina',
      last_name: 'Ayu',
      full_address: 'Jl. Baru No. 7',
      geolocation: '-6.2,106.7',
    });

    await shopper.tap('Ubah Rumah');
    await shopper.type('Kode Pos', '11530');
    await elsewhere(shopper, 1001, ({ addresses: [held] }) => {
      Object.assign(held ?? {}, { phone: '081255556666', post_code: '11111' });
    });
    await shopper.beAway(60);
    await shopper.page.locator('input[value="081255556666"]').waitFor();
    expect(await shopper.page.getByLabel('Kode Pos').inputValue()).toBe('11530');

    await elsewhere(shopper, 1001, (own) => own.addresses.shift());
    await shopper.tap('Simpan');
    await shopper.see('Alamat ini sudah dihapus');
    await shopper.tap('Kembali');
    await shopper.control('Ubah Kantor').waitFor();
    expect((await customer(shopper, 1001)).addresses).toHaveLength(1);
  },
);

journey('Profile and member card keep what another device has changed', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  const profile = async () => (await customer(shopper, 1001)).profile;
  await shopper.tap(/Playmoor Joy Circle/);
  await shopper.type('ID Joy Circle', 'NJC0003001');
  await elsewhere(shopper, 1001, (own) => {
    Object.assign(own.profile, { last_name: 'Ayu', birth_date: '1980-02-03' });
    own.profile.group = { ...own.profile.group, ZBT: 'ORE0002001' };
  });
  await shopper.tap('Simpan');
  await shopper.see('Kartu member berhasil disimpan');
  expect(await profile()).toMatchObject({
    last_name: 'Ayu',
    birth_date: '1980-02-03',
    group: { ZBT: 'ORE0002001', FMQ: 'NJC0003001' },
  });

  await shopper.tap('Kembali');
  await shopper.tap('Ubah profil');
  await shopper.tap('Ubah No KTP');
  await shopper.type('No KTP', '3173014505900001');
  await elsewhere(shopper, 1001, (own) => {
    Object.assign(own.profile, { last_name: 'Wulandari', marital_status: 2 });
  });
  await shopper.tap('Simpan');
  await shopper.tap('Ya');
  await shopper.see('Sukses Update Profile');
  const saved = { last_name: 'Wulandari', marital_status: 2, ktp: '3173014505900001' };
  expect(await profile()).toMatchObject(saved);
  await shopper.see('Rina Wulandari');

  // What was saved is no longer what was typed here.
  await elsewhere(shopper, 1001, (own) => {
    own.profile.ktp = '3173014505900002';
  });
  await shopper.beAway(60);
  await shopper.see('3173014505900002');
});

journey('The page of a code names the phone that the code has gone to', async (shopper) => {
  const move = (phone: string) =>
    elsewhere(shopper, 1001, ({ profile }) => {
      Object.assign(profile, { phone });
      Object.assign(profile.member_detail ?? {}, { member_phone: phone });
    });
  await shopper.open();
  await shopper.signIn();
  await shopper.tap('Ubah profil');
  await shopper.tap('Ubah Email');
  await shopper.tap('Lanjutkan');
  await shopper.type('Email Baru', 'rina.baru@example.test');
  await move('081255556666');
  await shopper.tap('Ganti');
  await shopper.see('081255556666');
  await move('081277778888');
  await shopper.beAway(100);
  await shopper.see('081255556666');
  await shopper.tap('Kirim Ulang');
  await shopper.see('081277778888');
  await shopper.type('Kode OTP', '123456');
  await shopper.see('Alamat email berhasil diubah.');
});

journey('A saved card that another device has deleted isn’t replaced', async (shopper) => {
  await shopper.open();
  await shopper.device('setFlag', 'showAddEditCardButton', true);
  await shopper.signIn();
  await shopper.tap(/^Daftar Kartu Kredit/);
  await shopper.tap(/^Kartu VISA/);
  await shopper.type('Nomor Kartu Kredit / Debit', '5211111111111117');
  await shopper.type('Bulan kedaluwarsa', '07/39');
  await shopper.type('CVV', '123');
  await elsewhere(shopper, 1001, (own) => {
    own.cards = [];
  });
  await shopper.tap('Simpan');
  await shopper.see(/Kartu ini sudah tidak tersimpan/);
  await shopper.tap('OK');
  await shopper.back();
  await shopper.see(/Belum ada kartu kredit/);
  expect(Object.keys((await shopper.backend.data()).pendingCards)).toEqual([]);
});

journey('Returned goods are fetched where the customer lives by then', async (shopper) => {
  await shopper.open();
  const data = { order_no: 'UVR260010', email: 'rina@example.test' };
  await shopper.device('openScreen', 'ReturnRefundPage', { itemDetail: { data } });
  await shopper.tap(/^Kembalikan /);
  await shopper.tap(/^Tambah alamat penjemputan/);
  await shopper.tap('Kantor');
  await shopper.type('Kode Pos', '99999');
  await shopper.tap(/^Kantor/);
  await shopper.tap('Rumah');
  await shopper.type('Nama Lengkap', 'Dewi Wulandari');
  await shopper.tap('Selanjutnya');
  await elsewhere(shopper, 1001, ({ addresses: [home] }) => {
    Object.assign(home ?? {}, { full_address: 'Jl. Baru No. 7' });
  });
  await shopper.explainReturn('Berubah pikiran', 'Warnanya tidak cocok dengan kamar');
  await shopper.tap('Selanjutnya');
  await shopper.see('Pengajuan Pengembalian Selesai');
  const sent = (await shopper.backend.requests()).find(({ path }) =>
    path.endsWith('/refund/request'),
  );
  expect(sent?.body).toMatchObject({
    data: {
      newAddress: {
        first_name: 'Dewi',
        full_address: 'Jl. Baru No. 7',
        post_code: '11620',
        kecamatan_id: '7004',
      },
    },
  });
});
