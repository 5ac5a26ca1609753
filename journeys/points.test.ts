import { journey } from './journey';

journey('A member buys a voucher with points, once its code has come', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see(/^1\.470 Point$/);
  await shopper.tap(/1\.470 Point/);
  await shopper.see('Tambahan Poin');
  await shopper.tap('Voucher Redeem');
  await shopper.tap(/Rp\. 250\.000/);
  await shopper.see('Maaf, Point Anda Tidak Mencukupi');

  await shopper.tap(/Rp\. 25\.000/);
  await shopper.backend.rule({
    path: '/api/domvela/otp/redeemVoucher/send',
    times: 1,
    status: 503,
  });
  await shopper.tap('Redeem Voucher Store');
  await shopper.see('Layanan kami sedang sibuk');
  await shopper.tap(/Rp\. 50\.000/);
  await shopper.tap('Redeem Voucher Store');
  await shopper.tap('Lanjutkan');
  // Though the answer is lost, the voucher is bought once, and the page shows that.
  await shopper.backend.lose('/api/domvela/otp/redeemVoucher/confirm');
  // The code can be typed at once.
  await shopper.page.locator('[aria-label="Kode OTP"]:focus').waitFor();
  await shopper.page.keyboard.type('123456');
  await shopper.see('Anda berhasil menukarkan voucher.');
  await shopper.page.getByRole('alertdialog').getByText('Kembali').tap();
  await shopper.see(/^970 Point/);
  await shopper.tap('History');
  await shopper.see('-500 Point');
});

journey('Points pay at the till with a code, also twice in a row', async (shopper) => {
  await shopper.open();
  // A shopper who opens the page from a notification may still have to sign in.
  await shopper.device('openScreen', 'PointPage');
  await shopper.tap('Masuk');
  await shopper.fillSignIn();
  // The voucher whose code was never entered must not affect the payment.
  await shopper.tap('Voucher Redeem');
  await shopper.tap(/Rp\. 50\.000/);
  await shopper.tap('Redeem Voucher Online');
  await shopper.tap('Lanjutkan');
  await shopper.see(/Silahkan masukkan kode OTP/);
  await shopper.tap('Kembali');
  await shopper.page.goForward();
  await shopper.see(/minta kode baru/);
  await shopper.tap('Kembali');
  await shopper.tap('Input OTP');
  await shopper.type('Kode OTP', '111111');
  await shopper.see('Kode OTP salah. Jika ada keluhan');
  for (const _ of [1, 2]) {
    await shopper.type('Kode OTP', '123456');
    await shopper.see('Mohon lanjutkan pembayaran ke kasir.');
    await shopper.tap('Mengerti');
    await shopper.dontSee('Mohon lanjutkan pembayaran ke kasir.');
  }
  const { customers } = await shopper.backend.data();
  expect(customers[1001]?.points[0]?.receive_no).toMatch(/^TRX/);
});
