import { journey } from './journey';

journey('A member gives stamps for a product, and gets others for a voucher', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.backend.rule({ path: '/api/domvela/stamps/balance', status: 503 });
  await shopper.tap('Domvela Stamp Rewards');
  await shopper.see(/Layanan kami sedang sibuk/);
  await shopper.backend.clearRules();
  await shopper.tap('Coba Lagi');
  await shopper.see('23 Stamp');
  await shopper.tap('Tukar Stamp Sekarang');
  await shopper.tap(/Lintang Elok/);
  await shopper.see('Pilih jumlah stamp yang ingin ditukar terlebih dahulu');
  await shopper.tap('15 Stamp');
  const chosen = shopper.page.locator('[aria-current=true]');
  await shopper.until(
    'the chosen amount, marked for screen readers',
    async () => (await chosen.textContent()) === '15 Stamp',
  );
  await shopper.tap(/15 Stamp.*Rp/);
  await shopper.tap('10 Stamp');
  // What costs more stamps isn't chosen any more.
  await shopper.until('no choice', () => shopper.control('Lanjutkan').isDisabled());
  await shopper.tap(/Kayura Fajar/);
  await shopper.tap('Lanjutkan');
  await shopper.backend.rule({
    path: '/api/domvela/otp/stampExchange/send',
    times: 1,
    status: 503,
  });
  await shopper.tap('Setuju');
  await shopper.see(/Layanan kami sedang sibuk/);
  await shopper.tap('Setuju');
  await shopper.type('Kode OTP', '123456');
  await shopper.see('Penukaran Stamp berhasil');
  const [cart] = Object.values((await shopper.backend.data()).carts);
  expect(cart?.items).toMatchObject([{ name: expect.stringMatching('Kayura Fajar') }]);
  await shopper.page.getByRole('alertdialog').getByText('Kembali').tap();
  await shopper.back();
  await shopper.see('13 Stamp');

  await shopper.device('openScreen', 'TabViewOnlineVoucher');
  await shopper.tap(/Voucher stamp/);
  await shopper.tap('Tukar Jadi Stamp');
  await shopper.tap('Setuju');
  await shopper.tap('Cek Sekarang');
  await shopper.see('18 Stamp');
  await shopper.back();
  await shopper.see('Voucher Promo');
  await shopper.dontSee('Voucher stamp');
});
