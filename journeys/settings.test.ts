import { journey } from './journey';
import type { Shopper } from './Shopper';

const leaveMessage = ({ page }: Shopper) =>
  page.getByRole('alertdialog').getByRole('button', { name: 'Kembali' }).tap();

journey('A member changes profile and phone number, and sees both at once', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.tap('Ubah profil');
  await shopper.tap('Simpan');
  await shopper.see('No. KTP tidak boleh kosong');
  await shopper.tap('Ubah No KTP');
  await shopper.type('No KTP', '3173014505900901');
  // The full field refuses the first "0", and the caret stays behind the wrong digit.
  for (const key of ['ArrowLeft', 'ArrowLeft', '0', 'Backspace', '0'])
    await shopper.page.keyboard.press(key);
  await shopper.type(/Tanggal Lahir/, '1991-12-31');
  await shopper.tap('Belum Menikah');
  await shopper.backend.rule({
    method: 'POST',
    path: '/api/domvela/customer/profile',
    times: 1,
    status: 503,
  });
  await shopper.tap('Simpan');
  await shopper.tap('Ya');
  await shopper.see('Gagal update data profile');
  await shopper.tap('Simpan');
  await shopper.tap('Ya');
  await shopper.see('Sukses Update Profile');
  const { customers } = await shopper.backend.data();
  expect(customers[1001]?.profile).toMatchObject({
    birth_date: '1991-12-31',
    ktp: '3173014505900001',
    marital_status: 2,
  });

  await shopper.tap('Ubah No Handphone');
  await shopper.tap('Lanjutkan');
  await shopper.type('No. HP Baru', '0812 0000 0001');
  await shopper.tap('Ganti');
  await shopper.see('No telepon tidak boleh sama');
  // The longest numbers have 13 digits.
  await shopper.type('No. HP Baru', '0813777788889');
  await shopper.tap('Ganti');
  await shopper.type('Kode OTP', '123456');
  await shopper.see('Nomor HP Anda berhasil diubah.');
  await leaveMessage(shopper);
  await shopper.see('0813777788889');
  await shopper.see('31 Desember 1991');
  await shopper.tap('Kembali');
  await shopper.control('Logout').waitFor();
  await shopper.see('0813777788889');
});

journey('A member chooses one of two e-mail addresses, and a new password', async (shopper) => {
  await shopper.open();
  await shopper.signIn('tono@example.test');
  await shopper.tap('Ubah profil');
  await shopper.backend.rule({ path: '/api/domvela/otp/', times: 1, status: 503 });
  await shopper.tap('tono.lama@example.test');
  await shopper.see('Layanan kami sedang sibuk');
  await shopper.dontSee('Pilih Email yang ingin Anda gunakan :');
  await shopper.pullDown();
  await shopper.tap('tono.lama@example.test');
  await shopper.type('Kode OTP', '123456');
  await shopper.see('Alamat email berhasil diubah.');
  await leaveMessage(shopper);
  await shopper.see('tono.lama@example.test');
  await shopper.tap('Kembali');

  await shopper.tap('Keamanan Akun Ganti Password');
  await shopper.type('Password Lama', 'salah');
  await shopper.type('Password Baru', 'rumahbaru1');
  await shopper.type('Ulangi Password Baru', 'rumahbaru');
  await shopper.tap('Ganti');
  await shopper.see('Password harus sama. Jika ada keluhan');
  await shopper.type('Ulangi Password Baru', 'rumahbaru1');
  await shopper.tap('Ganti');
  await shopper.see('Password lama salah. Jika ada keluhan');
  await shopper.type('Password Lama', 'rumahku123');
  const letChange = await shopper.hold(/customer\/password$/);
  await shopper.tap('Ganti');
  // The button stays busy until the answer, whatever is typed and submitted meanwhile.
  await shopper.type('Ulangi Password Baru', 'rumah');
  await shopper.page.keyboard.press('Enter');
  await shopper.page.waitForTimeout(300);
  expect(await shopper.control('Ganti').getAttribute('aria-busy')).toBe('true');
  letChange();
  await shopper.see('Password Anda berhasil diganti');
  await leaveMessage(shopper);
  await shopper.tap('Logout');
  await shopper.signIn('tono.lama@example.test', 'rumahbaru1');
  await shopper.see('Tono Wijaya');
});

journey('A code for one thing still works after a code for another', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.tap('Ubah profil');
  await shopper.tap('Ubah Email');
  await shopper.tap('Lanjutkan');
  await shopper.type('Email Baru', 'baru@example.test');
  await shopper.tap('Ganti');
  await shopper.see(/Silahkan masukkan kode OTP/);

  // A notification opens the vouchers for points, where the member buys one.
  await shopper.device('openScreen', 'PointPage', { tabScreen: 'Voucher Redeem' });
  await shopper.tap(/Rp\. 50\.000/);
  await shopper.tap('Redeem Voucher Online');
  await shopper.tap('Lanjutkan');
  // Though the answer is lost, the app finds the new voucher.
  await shopper.backend.lose('/api/domvela/otp/redeemVoucherOnline/confirm');
  await shopper.type('Kode OTP', '123456');
  await shopper.see('Anda berhasil menukarkan voucher.');
  await leaveMessage(shopper);
  await shopper.tap('Input OTP');
  await shopper.see(/melanjutkan pembayaran/);

  await shopper.back();
  await shopper.type('Kode OTP', '123456');
  await shopper.see('Alamat email berhasil diubah.');
  const { customers } = await shopper.backend.data();
  expect(customers[1001]?.profile.email).toBe('baru@example.test');
});

journey('An account is closed once no order is under way', async (shopper) => {
  await shopper.open();
  await shopper.signIn('agus@example.test');
  await shopper.tap('Ubah profil');
  await shopper.tap('Tutup Akun');
  await shopper.tap('Pilih di sini');
  await shopper.tap('Alasan lain');
  await shopper.tap('Pilih Alasan');
  await shopper.backend.rule({
    path: '/api/domvela/customer/inactive/transaction',
    times: 1,
    body: { data: { is_can_inactive_account: false } },
  });
  await shopper.tap('Tutup Akun');
  await shopper.see('Silahkan selesaikan transaksi anda terlebih dahulu');
  await leaveMessage(shopper);
  await shopper.tap('Tutup Akun');
  // The outcome is shown although the code's page was left.
  await shopper.backend.delay('/api/domvela/otp/deleteAccount/confirm', 1500);
  await shopper.type('Kode OTP', '123456');
  await shopper.tap('Kembali');
  await shopper.see(/Akun kamu berhasil ditutup/);
  await shopper.fillSignIn('agus@example.test');
  await shopper.see('Email, nomor HP, atau kata sandi salah');
});
