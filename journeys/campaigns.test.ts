import { journey } from './journey';

const CAMPAIGN = '/api/domvela/zimo/campaign/active/';

journey('A shopper reads a campaign to its end and sorts its products', async (shopper) => {
  const { backend } = shopper;
  await backend.rule({ path: CAMPAIGN, times: 1, status: 500 });
  await shopper.open('/promopage/flash-sale');
  await shopper.tap('Coba Lagi');

  const evening = shopper.control(/17:00-22:00/);
  await shopper.scrollTo(evening);
  await evening.tap();
  const order = shopper.control('Paling Relevan');
  await shopper.scrollTo(order);
  await order.tap();
  await shopper.tap('Harga Termurah');
  await shopper.control('Harga Termurah').waitFor();

  await shopper.soon(async () => {
    const requests = await backend.requests();
    const parts = requests.filter(({ path }) => path === CAMPAIGN);
    expect(parts.map(({ query }) => query.offset)).toEqual(['0', '0', '1', '2']);
    const lists = requests.filter(({ path }) => path.includes('/product/v2/category/'));
    expect(lists.map(({ query }) => query.sort)).toEqual(['matching', 'lowestPrice']);
  });
});

journey('The parts of a campaign come on a slow phone, too', async (shopper) => {
  const processor = await shopper.page.context().newCDPSession(shopper.page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await shopper.open('/promopage/akhir-tahun');
  await shopper.see('Flash Sale');
});

journey('A buyer from a marketplace is welcomed and signed in', async (shopper) => {
  await shopper.open();
  await shopper.device('openScreen', 'ZimoStatic', {
    deeplink: { data: { order: 'MP-1002', marketplace: 'Pasar', autoLogin: 0 } },
  });
  await shopper.until('the buyer', async () =>
    (await shopper.backend.requests()).some(({ path }) => path.endsWith('/customer/login/token')),
  );
  await shopper.dontSee('Kode promo di atas telah digunakan / expired');
});
