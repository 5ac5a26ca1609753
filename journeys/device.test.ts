import { version } from '../package.json';
import { journey } from './journey';

journey('Tapped notifications and messages open their pages', async (shopper) => {
  const seeTab = (name: string) =>
    shopper.control(name).and(shopper.page.locator('[aria-selected=true]')).waitFor();
  await shopper.open();

  await shopper.device('tapNotification', { page_type: 'store-locator', campaign_id: '77' });
  await seeTab('Store Locator');
  const report = {
    path: '/notification/clicked',
    body: { data: { campaignId: '77' } },
    status: 200,
  };
  await shopper.soon(async () =>
    expect(await shopper.backend.requests()).toContainEqual(expect.objectContaining(report)),
  );

  // The points page is for customers only, so a guest gets the sign-in.
  await shopper.device('tapNotification', { page_type: 'poin-history' });
  await seeTab('Profile');

  const action = { keyValuePair: { page_type: 'help-center' } };
  await shopper.device('tapInAppMessage', { platform: 'android', action });
  await seeTab('Help Center');
});

journey('The way back from a product leads to the one that was open before', async (shopper) => {
  await shopper.open();
  await shopper.device('openLink', 'domvela://app/pdp/sofa');
  await shopper.page.waitForURL('**/pdp/sofa');
  await shopper.device('tapNotification', { page_type: 'product', url_key: 'ranjang' });
  await shopper.page.waitForURL('**/pdp/ranjang');
  await shopper.device('pressBack');
  await shopper.page.waitForURL('**/pdp/sofa');
  await shopper.device('pressBack');
  await shopper.control('Home').waitFor();
});

journey('While the shop is closed, its notice covers every page', async (shopper) => {
  const notice = shopper.page.getByRole('dialog', { name: 'Pemeliharaan' });
  const homeButton = notice.getByRole('button', { name: 'Kembali ke Home' });
  await shopper.open();
  await shopper.tap(/^Keranjang/);
  await shopper.see('Keranjang Belanja');
  await shopper.device(
    'setFlag',
    'maintenanceTime',
    '{"timerOn":"01-01-2020 00:00","timerOff":"31-12-2099 23:59","maintenance":"true"}',
  );
  await homeButton.tap();
  await homeButton.waitFor({ state: 'detached' });
  await notice.waitFor();

  await shopper.device('tapNotification', { page_type: 'product', url_key: 'sofa' });
  await shopper.page.waitForURL('**/pdp/sofa');
  await shopper.page.waitForTimeout(500);
  await notice.waitFor();
});

journey(
  'A long press on the version opens the developer menu; a crash asks what happened',
  async (shopper) => {
    await shopper.open();
    await shopper.signIn();
    await shopper.see('Rina Wulandari');
    await shopper.device('setFlag', 'developerMenu', true);
    await shopper.control(new RegExp(`^Versi ${version} `)).click({ delay: 800 });
    await shopper.see('maintenanceTime');
    await shopper.device('setFlag', 'maintenanceTime', 'besok');
    await shopper.see('besok');

    await shopper.tap(/^Coba laporan kendala/);
    await shopper.type('Nama', 'Rina');
    await shopper.type('Email', 'rina@example.test');
    await shopper.type('Tulis Feedback Anda', 'Layarnya putih');
    await shopper.tap('Kirim');
    await shopper.see('Terima kasih atas feedback Anda');
    await shopper.tap('Tutup');
    const crash = (await shopper.device('events')).find(({ service }) => service === 'crash');
    const sent = await shopper.backend.requests();
    expect(sent.find(({ path }) => path === '/crash/user-feedback/')?.body).toMatchObject({
      event_id: crash?.data.event_id,
      comments: 'Layarnya putih',
    });
  },
);
