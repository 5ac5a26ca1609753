import { journey } from './journey';
import { Shopper } from './Shopper';

journey('A new shopper signs up with a code', async (shopper) => {
  await shopper.open();
  await shopper.tap('Profile');
  await shopper.tap('Daftar sekarang');
  await shopper.type('Kata sandi', 'rumah12');
  await shopper.tap('Daftar');
  await shopper.see('Nomor HP tidak boleh kosong');
  await shopper.see('Kata sandi minimal 8 karakter');
  await shopper.type('Nama lengkap', 'Putu Ayu Lestari');
  await shopper.type('Email', 'putu@example.test');
  await shopper.type('Nomor HP', '081300001111');
  await shopper.type('Kata sandi', 'rahasia123');
  await shopper.tap('Daftar');

  await shopper.tap(/Kirim SMS ke \*+111/);
  await shopper.type('Kode OTP', '111111');
  await shopper.see('Kode OTP salah. Jika ada keluhan');
  await shopper.type('Kode OTP', '123456');

  await shopper.tap(/Tekan kartu untuk menampilkan barcode/);
  await shopper.see('Putu Ayu Lestari');
  await shopper.control('Profile').waitFor();
});

journey('A sign-up can be continued after a failed request', async (shopper) => {
  await shopper.open();
  await shopper.tap('Profile');
  await shopper.tap('Daftar sekarang');
  await shopper.type('Nama lengkap', 'Putu');
  await shopper.type('Email', 'putu@example.test');
  await shopper.type('Nomor HP', '081300001111');
  await shopper.type('Kata sandi', 'rahasia123');
  await shopper.backend.rule({ path: '/api/domvela/otp/channels', times: 1, status: 503 });
  await shopper.tap('Daftar');
  await shopper.see('Layanan kami sedang sibuk, ulangi beberapa saat lagi. Jika ada keluhan');
  await shopper.tap('Coba Lagi');
  await shopper.tap(/Kirim Whatsapp ke/);
  await shopper.backend.rule({ path: '/api/domvela/customer/register', times: 1, status: 503 });
  await shopper.type('Kode OTP', '123456');
  await shopper.see(/belum tersimpan/);
  await shopper.tap('Coba Lagi');
  await shopper.tap(/Tekan kartu untuk menampilkan barcode/);
  await shopper.control('Logout').waitFor();
});

journey('All tabs of the browser follow a sign-in and a sign-out', async (shopper) => {
  await shopper.open();
  const other = new Shopper(await shopper.page.context().newPage(), shopper.backend);
  await other.open();
  await shopper.page.bringToFront();
  await shopper.signIn();
  await shopper.control('Logout').waitFor();

  await other.page.bringToFront();
  // The other tab has reloaded, and shows the member's points.
  await other.see('1.470');
  await other.tap('Profile');
  await other.tap('Logout');
  await other.see('Selamat datang!');

  await shopper.page.bringToFront();
  await shopper.tap('Profile');
  await shopper.control('Masuk').waitFor();
});

journey('A member signs in, shows the QR code, and leaves nothing behind', async (shopper) => {
  const { page } = shopper;
  await shopper.open();
  await shopper.tap('Profile');
  await shopper.fillSignIn('rina@example.test', 'salah');
  await shopper.see('Email, nomor HP, atau kata sandi salah');
  await shopper.tap('Home');
  await shopper.tap('Profile');
  await shopper.dontSee('Email, nomor HP, atau kata sandi salah');
  await shopper.fillSignIn('0812 0000 0001');
  await shopper.tap(/Tekan kartu untuk menampilkan barcode/);
  await shopper.see(/^1\.\d{3} Point$/);
  const requestedPaths = (await shopper.backend.requests()).map(({ path }) => path);
  expect(requestedPaths.filter((path) => path.endsWith('/membership/card'))).toHaveLength(1);
  // There is no reception at the till.
  await page.context().setOffline(true);
  await shopper.tap('Kartu member, tampilkan kode QR');
  await page.getByRole('img', { name: 'Kode QR member' }).locator('path').waitFor();
  await page.context().setOffline(false);

  await shopper.tap('Logout');
  await shopper.control('Masuk').waitFor();
  await shopper.soon(async () =>
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(
      /NDR0001001|Wulandari|qrSession/,
    ),
  );

  await shopper.signIn('budi@example.test');
  await shopper.see('Email Anda Sudah Terdaftar Sebagai Domvela Rewards');
  await shopper.see(/^0 Point$/);
  await shopper.backend.rule({ path: '/api/domvela/membership/connect', status: 503 });
  await shopper.tap('Connect');
  await shopper.see(/belum tersimpan/);
  await shopper.tap('Home');
  await shopper.backend.clearRules();
  await shopper.tap('Profile');
  await shopper.tap('Connect');
  await shopper.tap('Kartu member, tampilkan kode QR');
  await shopper.control('Kode QR, tampilkan kartu member').waitFor();
});

journey('A forgotten password is replaced by a new one', async (shopper) => {
  await shopper.open();
  await shopper.tap('Profile');
  // At first, the shopper has a code sent to the wrong account.
  await shopper.type('Email atau nomor HP', 'budi@example.test');
  await shopper.tap('Lupa kata sandi?');
  await shopper.tap('Kirim kode');
  await shopper.see('Kode sudah dikirim ke bu***@example.test.');
  await shopper.tap('Kembali');
  await shopper.type('Email atau nomor HP', '\u202a+62 812\u20110000\u20110001\u202c');
  await shopper.tap('Lupa kata sandi?');
  await shopper.tap('Kirim kode');
  await shopper.see('Kode sudah dikirim ke ri***@example.test.');
  await shopper.type('Kode', '000000');
  await shopper.type('Kata sandi baru', 'rumahbaru1');
  await shopper.tap('Simpan kata sandi');
  await shopper.see('Kode OTP sudah kedaluwarsa. Minta kode baru');
  await shopper.tap('Kirim ulang kode');
  await shopper.see('Kode baru sudah dikirim ke ri***@example.test.');
  // The old code has left the field: it would take no other digit.
  await shopper.page.getByLabel('Kode', { exact: true }).pressSequentially('123456');
  await shopper.tap('Simpan kata sandi');
  await shopper.see('Kata sandi sudah diganti. Silakan masuk.');
  await shopper.signIn('081200000001', 'rumahbaru1');
  await shopper.see('Rina Wulandari');
});

journey('A social account without a phone number gets one', async (shopper) => {
  await shopper.open();
  await shopper.tap('Profile');
  await shopper.tap('Masuk dengan Google');
  await shopper.type('Email akun Google', 'sari@example.test');
  await shopper.tap('Lanjutkan');
  await shopper.tap(/Tekan kartu untuk menampilkan barcode/);
  await shopper.see('Nomor Ponsel Anda Belum Terdaftar');
  await shopper.type('No. Telepon', 'sari@example.test');
  await shopper.tap('Lanjutkan');
  await shopper.see('Error: Masukkan nomor HP yang valid');
  await shopper.type('No. Telepon', '+62 813-0000-2222');
  await shopper.tap('Lanjutkan');
  await shopper.dontSee('Nomor Ponsel Anda Belum Terdaftar');
  await shopper.see('081300002222');
  const sent = (await shopper.backend.requests()).find(({ path }) => path.endsWith('/phone'));
  expect(sent?.body).toEqual({ data: { phone: '+62 813-0000-2222' } });
});

journey('A sign-up with Google asks for a phone number and confirms it', async (shopper) => {
  await shopper.open();
  await shopper.tap('Profile');
  await shopper.tap('Daftar sekarang');
  await shopper.tap('Daftar dengan Google');
  await shopper.type('Email akun Google', 'baru@example.test');
  await shopper.tap('Lanjutkan');
  await shopper.type('Nomor Telepon', '081200000001');
  await shopper.tap('Kirim');
  await shopper.see('Nomor HP sudah terdaftar. Jika ada keluhan');
  await shopper.type('Nomor Telepon', '081300003334');
  await shopper.tap('Kirim');
  await shopper.tap(/Kirim SMS ke/);
  await shopper.see('081300003334');
  await shopper.back();
  await shopper.type('Nomor Telepon', '081300003333');
  await shopper.tap('Kirim');
  await shopper.tap(/Kirim SMS ke/);
  await shopper.tap('Ganti Metode Verifikasi');
  await shopper.tap(/Kirim Whatsapp ke/);
  await shopper.type('Kode OTP', '123456');
  await shopper.tap(/Tekan kartu untuk menampilkan barcode/);
  await shopper.see('081300003333');
  await shopper.control('Logout').waitFor();
});

journey('A heart asks a guest to sign in, and the list behind stays as it was', async (shopper) => {
  await shopper.open('/pcp/furniture.html');
  await shopper.see(/^Menampilkan/);
  await shopper.tap('Paling Relevan');
  const sorted = shopper.page.waitForResponse(/sort=lowestPrice/);
  await shopper.tap('Harga Termurah');
  await sorted;
  await shopper.tap(/^Tambah ke wishlist/);
  await shopper.see('Masuk untuk menyimpan produk pilihan Anda di wishlist.');
  await shopper.back();
  await shopper.tap(/^Tambah ke wishlist/);
  await shopper.fillSignIn('budi@example.test');
  await shopper.control(/^Hapus dari wishlist/).waitFor();
  await shopper.control('Harga Termurah').waitFor();
  const { customers } = await shopper.backend.data();
  expect(customers[1002]?.wishlist).toHaveLength(1);
});
