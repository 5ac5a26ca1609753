import { journey } from './journey';

journey(
  'A shopper claims a voucher from a deal, and shows its code to the cashier',
  async (shopper) => {
    await shopper.open();
    await shopper.device('openScreen', 'VoucherDealsPage');
    await shopper.see('Sisa Voucher 130');
    await shopper.tap(/Voucher 50 ribu/);
    await shopper.tap('Voucher Store');
    await shopper.tap('Ya');
    await shopper.see('Masuk untuk mengambil voucher ini.');
    await shopper.fillSignIn();
    await shopper.tap('Voucher Store');
    await shopper.tap('Ya');
    await shopper.see('Voucher Berhasil Diklaim');
    await shopper.page.getByRole('alertdialog').getByText('Kembali').tap();
    await shopper.tap('Voucher Store');
    await shopper.tap('Ya');
    await shopper.see('Anda sudah mengklaim voucher ini');
    await shopper.back();
    await shopper.see('Sisa Voucher 129');

    await shopper.device('openScreen', 'VoucherPage');
    await shopper.tap(/Voucher toko/);
    const showCode = async () => {
      await shopper.tap('Show QR Code');
      await shopper.tap('Offline (Toko)');
      await shopper.see('Kode: ST801');
      await shopper.page.getByRole('dialog').getByText('Kembali').tap();
    };
    // The code shows where the store has no reception, and where it has.
    await shopper.backend.rule({ path: '/api/domvela/voucher/deal-usage', drop: true });
    await shopper.tap(/Voucher 50 ribu/);
    await showCode();
    await shopper.backend.clearRules();
    await showCode();
    await shopper.back();
    await shopper.tap(/Voucher 40 ribu/);
    await shopper.see('Voucher sudah digunakan');
  },
);

journey('A deal that others have used up is refused once', async (shopper) => {
  const { backend } = shopper;
  await shopper.open();
  await shopper.signIn();
  await shopper.device('openScreen', 'VoucherDealsPage');
  const lastDeal = shopper.control(/Voucher 90 ribu/);
  await shopper.scrollTo(lastDeal);
  await lastDeal.tap();
  await shopper.tap('Voucher Online');
  await backend.patch({ deals: { 814: { claimed_online_quota: 999 } } });
  await shopper.tap('Ya');
  await shopper.see('Kuota voucher sudah habis');
  await shopper.until('no second claim', () => shopper.control('Voucher Online').isDisabled());
});

journey('The result of a slow claim is shown on whatever page is open by then', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.device('openScreen', 'VoucherDealsPage');
  await shopper.tap(/Voucher 50 ribu/);
  await shopper.backend.delay('/api/domvela/voucher/deals/claim', 2500);
  await shopper.tap('Voucher Online');
  await shopper.tap('Ya');
  await shopper.tap('Tutup');
  await shopper.back();
  await shopper.see('Voucher Berhasil Diklaim');
  await shopper.see('Sisa Voucher 129');
});
