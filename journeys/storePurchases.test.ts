import { journey } from './journey';

journey('A purchase in a store shows its receipt and the installer on the way', async (shopper) => {
  const { page } = shopper;
  await shopper.open();
  await shopper.signIn();
  await shopper.tap('Order');
  await shopper.tap('Belanja di Toko');
  await shopper.tap('Pengiriman & Instalasi');
  await shopper.tap('Instalasi');
  await shopper.tap(/Dalam Perjalanan/);
  await shopper.see('Slamet Riyadi');
  await page.getByLabel('Pemasang').waitFor();
  await shopper.back();
  await shopper.back();

  await shopper.scrollTo(page.getByText('R2600112'));
  await page.mouse.wheel(0, 2000);
  await page.waitForTimeout(500);
  const requests = await shopper.backend.requests();
  const pages = requests.filter(({ path }) => path.endsWith('/transaction-list'));
  expect(pages.map(({ query }) => query.page)).toEqual(['1', '2']);

  await shopper.tap('E-receipt');
  await shopper.see(/^TOTAL/);
});

journey('A receipt that was looked up stays on the phone until it is removed', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  const openTab = async () => {
    await shopper.tap('Order');
    await shopper.tap('Cek Struk');
  };
  await openTab();
  await shopper.type('No Receipt', 'R9');
  await shopper.page.keyboard.press('Enter');
  await shopper.see(/^Tidak dapat menemukan transaksi/);
  await shopper.type('No Receipt', 'R2600201');
  await shopper.page.keyboard.press('Enter');
  await shopper.see('1 Delivery Order');

  await shopper.page.waitForFunction(() =>
    localStorage.getItem('persist:mondavio:orderOfflineNonMember')?.includes('R2600201'),
  );
  await shopper.reload();
  await openTab();
  await shopper.see('1 Delivery Order');
  await shopper.tap('Hapus R2600201');
  await shopper.dontSee('1 Delivery Order');
});
