import { journey } from './journey';

journey('A member card is connected by its passkey, and can be typed anew', async (shopper) => {
  await shopper.open();
  await shopper.signIn('tono@example.test');
  await shopper.tap(/Member ID Orv/);
  await shopper.type('ID Orv', 'ORE0002001');
  await shopper.type('Passkey', '111111');
  await shopper.tap('Simpan');
  await shopper.see('Nomor member atau passkey salah');
  const passkey = shopper.page.getByLabel('Passkey', { exact: true });
  await passkey.tap();
  // The tap selects the hidden digits, a moment later.
  await shopper.until('selected digits', () =>
    passkey.evaluate((field: HTMLInputElement) => field.selectionEnd !== field.selectionStart),
  );
  await shopper.page.keyboard.type('654321');
  await shopper.dontSee('Nomor member atau passkey salah');
  await shopper.backend.lose('/api/domvela/membership/link');
  await shopper.tap('Simpan');
  await shopper.see('Kartu member berhasil disimpan');
  await shopper.tap('Kembali');
  await shopper.tap(/Playmoor Joy Circle/);
  await shopper.type('ID Joy Circle', 'NJC0003001');
  await shopper.tap('Simpan');
  await shopper.see('Kartu member berhasil disimpan');
  await shopper.tap('Kembali');
  await shopper.see('ORE0002001');
  await shopper.see('NJC0003001');
  // The old number doesn't come back into the empty field.
  await shopper.tap(/Playmoor Joy Circle/);
  await shopper.type('ID Joy Circle', '');
  expect(await shopper.page.getByLabel('ID Joy Circle').inputValue()).toBe('');
});

journey('A customer joins the sister brand with a code, and upgrades', async (shopper) => {
  await shopper.open();
  await shopper.signIn('tono@example.test');
  await shopper.tap(/Member ID Orv/);
  await shopper.tap('Belum punya member ORV? Daftar di sini');
  await shopper.backend.rule({ path: '/api/domvela/otp/orv/send', times: 1, status: 503 });
  await shopper.tap('Kirim OTP');
  await shopper.see('Layanan kami sedang sibuk');
  await shopper.tap('Kirim OTP');
  await shopper.see('Kode OTP berhasil dikirim');
  await shopper.control(/^01:\d\d$/).waitFor();
  await shopper.type('Kode OTP', '111111');
  await shopper.tap(/Saya telah membaca/);
  await shopper.tap('Simpan');
  await shopper.see('Kode OTP salah');
  await shopper.type('Kode OTP', '123456');
  await shopper.dontSee('Kode OTP salah');
  await shopper.backend.lose('/api/domvela/membership/register');
  await shopper.tap('Simpan');
  await shopper.see('Pendaftaran Member Orv berhasil');

  await shopper.tap('Kembali');
  await shopper.tap('Sudah menerima passkey?');
  await shopper.type('Passkey', '654321');
  await shopper.backend.rule({ path: '/api/domvela/membership/login', times: 1, status: 503 });
  await shopper.tap('Simpan');
  await shopper.see('Layanan kami sedang sibuk');
  await shopper.tap('Simpan');
  await shopper.tap('Tingkatkan Membership');
  await shopper.see('Membership Orv Rewards');
  // After a step back, the offer leads to the same membership again, or says why not.
  await shopper.back();
  await shopper.backend.rule({ method: 'POST', path: '/api/domvela/cart', times: 1, status: 503 });
  await shopper.tap('Tingkatkan Membership');
  await shopper.see(/Layanan kami sedang sibuk/);
  await shopper.tap('Tingkatkan Membership');
  await shopper.see('Total (1 produk)');
  // The membership replaces the temporary card that he has just got.
  const bought = (await shopper.backend.requests()).find(({ path }) => path.endsWith('/items'));
  expect(JSON.stringify(bought?.body)).toMatch(/temp_member=TOM/);
});

journey(
  'A customer without a phone number is asked for one before a code is sent',
  async (shopper) => {
    await shopper.open();
    await shopper.signIn('sari@example.test');
    await shopper.tap('Batalkan');
    await shopper.placeOf(shopper.control(/Member ID Orv/));
    // The app can't check whether she may become a member, so it doesn't invite her.
    await shopper.control('Keuntungan Menjadi Member').waitFor({ state: 'hidden' });
    await shopper.tap(/Member ID Orv/);
    await shopper.tap('Belum punya member ORV? Daftar di sini');
    await shopper.tap('Kirim OTP');
    await shopper.type('No. Telepon', '081299887766');
    const profile = { method: 'GET', path: '/api/domvela/customer/profile' };
    await shopper.backend.rule({ ...profile, delayMs: 1000 });
    await shopper.tap('Lanjutkan');
    await shopper.dontSee('Nomor Ponsel Anda Belum Terdaftar');
    await shopper.tap('Kirim OTP');
    await shopper.see('Kode OTP berhasil dikirim');
  },
);

journey('A double tap buys the membership only once', async (shopper) => {
  const { page } = shopper;
  await shopper.open();
  await shopper.signIn('maya@example.test');
  await shopper.tap('Keuntungan Menjadi Member');
  await shopper.tap('Jadi Member Sekarang');
  const sheet = page.getByRole('dialog', { name: 'Metode Pembayaran' });
  const buyButton = sheet.getByRole('button', { name: 'Jadi Member Sekarang' });
  await shopper.tap('Pembayaran di Toko');
  const place = await shopper.placeOf(buyButton);
  const buyTwice = () => shopper.tapTwice((place?.x ?? 0) + 20, (place?.y ?? 0) + 20);
  await buyTwice();
  await shopper.see('TDM0001006');
  await sheet.getByRole('button', { name: 'Kembali' }).tap();
  await shopper.tap('Pembayaran Via Mobile App');
  const items = '/api/domvela/cart/minicart/items';
  await shopper.backend.rule({ method: 'POST', path: items, times: 1, status: 500 });
  await buyButton.tap();
  await shopper.see(/perubahan belum tersimpan/);
  await buyTwice();

  const bill = await shopper.pageInFrame();
  await bill.getByText('1 x Membership Domvela Rewards').waitFor();
  await bill.getByText('Bayar sekarang').tap();
  await shopper.until('the new member', async () => {
    const { customers } = await shopper.backend.data();
    return Boolean(customers[1006]?.profile.is_paid_member);
  });
  const changes = (await shopper.backend.requests()).filter(
    ({ path, status }) => path === items && status === 200,
  );
  expect(changes).toHaveLength(1);
});
