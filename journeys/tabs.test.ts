import type { Locator } from 'playwright-core';
import { journey } from './journey';

journey('The app opens on the home tab and leads to the other four', async (shopper) => {
  await shopper.open();
  const selected = shopper.page.locator('[aria-selected=true]');
  await shopper.control('Home').and(selected).waitFor();
  for (const tab of ['Order', 'Store Locator', 'Help Center', 'Profile', 'Home']) {
    await shopper.tap(tab);
    await shopper.control(tab).and(selected).waitFor();
    // The keyboard can't reach the content of a hidden tab either.
    await shopper.control('Furnitur').waitFor({ state: tab === 'Home' ? 'visible' : 'hidden' });
  }
});

journey(
  'The focus moves to the title of a new page, and back to the product that was opened',
  async (shopper) => {
    const focused = (text: RegExp) =>
      shopper.until(`the focus on ${text}`, async () =>
        text.test(await shopper.page.evaluate(() => document.activeElement?.textContent ?? '')),
      );
    await shopper.open();
    await shopper.tap(/^Keranjang/);
    await focused(/^Keranjang Belanja$/);
    await shopper.tap('Kembali');
    await shopper.tap('Furnitur');
    await shopper.tap('Lihat Semua Furnitur');
    await shopper.tap(/^Kayura/);
    await shopper.page.waitForURL(/\/pdp\//);
    await shopper.back();
    await focused(/^Kayura/);
  },
);

journey('The browser’s back button leads from a product to the tabs', async (shopper) => {
  await shopper.open();
  await shopper.device('openLink', 'domvela://app/pdp/sofa');
  await shopper.control('Home').waitFor({ state: 'hidden' });
  await shopper.page.waitForURL(/\/pdp\/sofa$/);
  await shopper.reload();
  await shopper.back();
  await shopper.control('Home').waitFor();
});

journey(
  'The browser’s back button closes what lies in front before it leaves a screen',
  async (shopper) => {
    const { page } = shopper;
    const inFront = page.getByRole('dialog');
    const closeByBack = async () => {
      await inFront.waitFor();
      await shopper.back();
      await inFront.waitFor({ state: 'detached' });
    };
    // The first page of all has nothing below it that the browser could go back to.
    await shopper.open();
    await shopper.tap('Furnitur');
    await closeByBack();
    await shopper.tap('Furnitur');
    await shopper.tap('Lihat Semua Furnitur');
    // A filter that is opened before the products have come closes with them.
    await shopper.see(/^Menampilkan/);
    await shopper.tap('Filter');
    await shopper.tap('Brand, Lihat Semua');
    // The brands lie over the filter, which stays open.
    const saveBrands = shopper.control('Simpan');
    await saveBrands.waitFor();
    await shopper.back();
    await saveBrands.waitFor({ state: 'hidden' });
    await shopper.control('Terapkan').waitFor();
    await closeByBack();
    await shopper.tap('Paling Relevan');
    await closeByBack();
    expect(page.url()).toMatch(/\/pcp\/furnitur/);

    // A sheet that is closed by a key leaves no step in the browser's history.
    await shopper.tap('Filter');
    await inFront.waitFor();
    await page.keyboard.press('Escape');
    await inFront.waitFor({ state: 'detached' });
    await shopper.tap(/^Kayura/);
    await page.waitForURL(/\/pdp\//);
    await shopper.back();
    await page.waitForURL(/\/pcp\/furnitur/);
    await page.goForward();
    await page.waitForURL(/\/pdp\//);
    await shopper.back();
    await shopper.back();
    await shopper.control('Furnitur').waitFor();
    await shopper.back();
    await page.waitForURL('about:blank');
  },
);

journey('The browser’s back button takes one press for each screen', async (shopper) => {
  const { page } = shopper;
  await page.goto('/', { waitUntil: 'commit' });
  // A notification opens its page before the home tab is rendered.
  await page.waitForFunction(() => {
    window.sampleDevice?.tapNotification({ page_type: 'voucher' });
    return window.sampleDevice;
  });
  await shopper.see('Pilih Tipe Voucher');
  await shopper.back();
  await shopper.control('Home').waitFor();

  await shopper.tap('Order');
  for (const [screen, text] of [
    ['VoucherPage', 'Pilih Tipe Voucher'],
    ['HelpCenterPage', 'FAQ'],
    ['NearestStores', 'Pelayanan Mandiri'],
  ] as const) {
    await shopper.device('openScreen', screen);
    await shopper.see(text);
  }
  await shopper.device('openScreen', 'VoucherPage');
  await shopper.see('Pilih Tipe Voucher');
  await shopper.back();
  await shopper.control('Order').waitFor();
  await shopper.back();
  await shopper.control('Furnitur').waitFor();
  await shopper.back();
  await page.waitForURL('about:blank');
});

journey('A page whose file is missing opens on a retry, or after a reload', async (shopper) => {
  const { page } = shopper;
  const openWithoutFile = async (screen: 'VoucherPage' | 'VoucherDealsPage') => {
    // Some web servers answer with something else where a file is missing.
    const other = { contentType: 'text/javascript', body: '' };
    await page.route(`**/${screen}-*`, (route) => route.fulfill(other), { times: 1 });
    await shopper.device('openScreen', screen);
  };
  await shopper.open();
  await openWithoutFile('VoucherPage');
  await shopper.tap('Coba Lagi');
  await shopper.see('Pilih Tipe Voucher');

  // A newer version of the app has replaced the file.
  const newest = { contentType: 'text/html', body: '<script src="/index-0.js"></script>' };
  await page.route(/voucher-deals$/, (route) => route.fulfill(newest), { times: 1 });
  await openWithoutFile('VoucherDealsPage');
  const anew = page.waitForEvent('load');
  await shopper.tap('Muat Ulang');
  await anew;
  await shopper.see('Voucher 50 ribu untuk sofa');

  await page.route('**/index-*.js', (route) => route.abort('aborted'), { times: 1 });
  await page.reload();
  await shopper.tap('Coba Lagi');
  await shopper.see('Voucher 50 ribu untuk sofa');
});

journey('A double tap goes back by one screen and opens one sheet', async (shopper) => {
  const { page } = shopper;
  const tapTwice = async (name: string) => {
    const place = await shopper.placeOf(shopper.control(name));
    await shopper.tapTwice((place?.x ?? 0) + 20, (place?.y ?? 0) + 20);
  };
  await page.clock.install();
  await shopper.open('/pcp/furniture_sofa.html');
  await shopper.tap(/^Kayura Alva Sofa/);
  await shopper.see('Pilih Warna');
  await tapTwice('Kembali');
  await tapTwice('Filter');
  expect(page.url()).toMatch(/\/pcp\/furniture_sofa.html$/);
  await shopper.see('Dukungan Pengiriman');

  // The colours' back button is where the filter below has "Reset".
  await shopper.tap('Pickup');
  await shopper.tap('Warna, Lihat Semua');
  const tapTwiceSlowly = async (control: Locator) => {
    const place = await shopper.placeOf(control);
    const tap = () => page.touchscreen.tap((place?.x ?? 0) + 10, (place?.y ?? 0) + 10);
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    await tap();
    await page.clock.runFor(200);
    await tap();
    await page.clock.resume();
  };
  await tapTwiceSlowly(shopper.control('Kembali'));
  await shopper.control('Pickup').and(page.locator('[aria-checked=true]')).waitFor();

  // The filter's close button is where the list below has its cart.
  await tapTwiceSlowly(page.getByRole('button', { name: 'Tutup' }).last());
  await shopper.control('Filter').waitFor();
  expect(page.url()).toMatch(/\/pcp\/furniture_sofa.html$/);
});

journey('Links and choices can be pressed with the keyboard', async (shopper) => {
  await shopper.open('/pcp/furniture_sofa.html');
  await shopper.control(/^Kayura Alva Sofa/).press('Enter');
  await shopper.control('Biru').press('Space');
  await shopper.control('Biru').and(shopper.page.locator('[aria-checked=true]')).waitFor();
});

journey(
  'An update signs nobody out, though older versions persisted all records in one row',
  async (shopper) => {
    const { page } = shopper;
    await shopper.open();
    await shopper.signIn();
    await page.waitForFunction(() =>
      localStorage.getItem('persist:mondavio:auth')?.includes('Rina'),
    );
    await page.evaluate(() => {
      const prefix = 'persist:mondavio:';
      const rows = Object.entries(localStorage).filter(([key]) => key.startsWith(prefix));
      for (const [key] of rows) localStorage.removeItem(key);
      const records = rows.map(([key, record]) => [key.slice(prefix.length), record]);
      localStorage.setItem('persist:mondavio', JSON.stringify(Object.fromEntries(records)));
    });
    await shopper.reload();
    await shopper.tap('Profile');
    await shopper.see('Rina Wulandari');
    await page.waitForFunction(() => !localStorage.getItem('persist:mondavio'));
  },
);
