import { journey } from './journey';
import { Shopper } from './Shopper';

const ITEMS = '/api/domvela/cart/minicart/items';

/** Puts products into the cart by requests of its own, then opens the cart in the app. */
async function openCart(shopper: Shopper, ...skus: string[]) {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.page.evaluate(
    async ([address, items]) => {
      const body = JSON.stringify({ data: { minicart_id: '', items } });
      const { data } = await (await fetch(address, { method: 'POST', body })).json();
      localStorage.setItem('minicart_id', data.minicart_id);
      localStorage.setItem('cart_hint_seen', '1');
    },
    [ITEMS, skus.map((sku) => ({ sku, qty_ordered: 1, is_checked: true }))] as const,
  );
  await shopper.device('tapNotification', { page_type: 'cart' });
}

const payment = ({ page }: Shopper) => page.frameLocator('iframe[title=Pembayaran]');

async function pay(shopper: Shopper, method: string) {
  const page = await shopper.pageInFrame();
  await page.getByLabel(method).check();
  await page.getByRole('button', { name: 'Bayar sekarang' }).tap();
}

journey('A product goes into the cart, grows with every tap, and is paid', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.device('openLink', 'domvela://app/pdp/kayura-alva-sofa-3-dudukan.html');
  await shopper.tap('Tambah ke keranjang');
  await shopper.tap('Pilih');
  await shopper.tap('Lihat Keranjang');
  await shopper.see('Total (1 produk)');
  await shopper.page.evaluate(() => localStorage.setItem('cart_hint_seen', '1'));

  await shopper.backend.rule({ method: 'POST', path: ITEMS, delayMs: 300 });
  await shopper.tap('Tambah jumlah Kayura Alva Sofa 3 Dudukan');
  await shopper.tap('Tambah jumlah Kayura Alva Sofa 3 Dudukan');
  await shopper.tap('Tambah jumlah Kayura Alva Sofa 3 Dudukan');
  await shopper.see('Rp 10.476.000');
  expect(await shopper.page.getByRole('listitem').filter({ visible: true }).count()).toBe(1);
  await shopper.tap('Bayar');
  await payment(shopper).getByText('Rp 10.476.000').last().waitFor();
  await pay(shopper, 'QRIS');
  await payment(shopper).owner().waitFor({ state: 'detached' });
  // The next cart gets a payment of its own.
  expect(await shopper.page.evaluate(() => localStorage.getItem('payment_cart_id'))).toBeNull();

  const { orders, carts } = await shopper.backend.data();
  expect(Object.values(orders).at(-1)).toMatchObject({
    grand_total: 10_476_000,
    payment: { status: 'paid', method: 'qris' },
    shipment: [{ details: [{ sku: '10000001', qty_ordered: 4 }] }],
  });
  expect(Object.values(carts).flatMap(({ items }) => items)).toEqual([]);
  // The way back from a bought product leads to its order, though its page was open before.
  await shopper.tap('Kayura Alva Sofa 3 Dudukan');
  await shopper.see('Tambah ke keranjang');
  await shopper.back();
  await shopper.see('Detail Pesanan');
  await shopper.back();
  await shopper.see('Keranjang Anda masih kosong');
});

journey('A second tab follows the cart of the first one until it is paid', async (shopper) => {
  await openCart(shopper, '10000001');
  await shopper.see('Total (1 produk)');
  const other = new Shopper(await shopper.page.context().newPage(), shopper.backend);
  await other.open();
  await other.device('tapNotification', { page_type: 'cart' });
  await other.see('Total (1 produk)');
  await shopper.tap('Tambah jumlah Kayura Alva Sofa 3 Dudukan');
  await other.see('Rp 5.238.000');
  await shopper.tap('Bayar');
  await pay(shopper, 'QRIS');
  // Otherwise, a change in the other tab could put the bought product back into the cart.
  await other.see('Keranjang Anda masih kosong');
});

journey('A refused change and a payment that was left don’t change the cart', async (shopper) => {
  await openCart(shopper, '10000001', '10001801', '10005401');
  await shopper.see('Rp 3.127.000');

  await shopper.backend.rule({
    method: 'POST',
    path: ITEMS,
    times: 1,
    body: { error: true, message: 'Stok tidak mencukupi' },
  });
  await shopper.tap('Tambah jumlah Kayura Alva Sofa 3 Dudukan');
  await shopper.see('Stok tidak mencukupi');
  await shopper.see('Rp 3.127.000');

  // Only what is ticked is paid, and only that is removed.
  await shopper.tap('Pilih Kayura Alva Sofa 3 Dudukan');
  await shopper.tap('Pilih Lintang Alva Meja Tamu');
  await shopper.see('Total (1 produk)');
  await shopper.tap('Bayar');
  await shopper.pageInFrame();
  await shopper.device('pressBack');
  await shopper.tap('Tinggalkan');
  await shopper.tap('Bayar');
  await pay(shopper, 'Kartu yang ditolak bank');
  await payment(shopper).getByText('Bank menolak pembayaran ini').waitFor();
  // Two visits to the payment page are one payment.
  expect(Object.keys((await shopper.backend.data()).handovers)).toHaveLength(1);
  await shopper.device('pressBack');
  await shopper.tap('Tinggalkan');
  await shopper.tap('Hapus');
  await shopper.tap('Hapus barang');
  await shopper.see('1 produk berhasil dihapus dari keranjang belanja Anda');
  // "Pilih Semua" also ticks the rest when one is ticked.
  await shopper.tap('Pilih Kayura Alva Sofa 3 Dudukan');
  await shopper.see('Total (1 produk)');
  await shopper.tap('Pilih Semua');
  await shopper.see('Rp 3.068.000');

  await shopper.tap('Hapus Kayura Alva Sofa 3 Dudukan');
  await shopper.backend.rule({ method: 'POST', path: `${ITEMS}/delete`, delayMs: 500 });
  await shopper.tap('Hapus barang');
  // A line that is being removed is neither paid nor ticked. A tick would put it back into the
  // cart.
  await shopper.see('Total (1 produk)');
  await shopper.tap('Pilih Semua');
  await shopper.see('Berhasil menghapus barang dari keranjang belanja Anda');
  await shopper.see('Pilih produk yang ingin Anda beli');
  const { carts } = await shopper.backend.data();
  expect(Object.values(carts)[0]?.items).toMatchObject([{ sku: '10001801', qty_ordered: 1 }]);
});

journey(
  'A product that was paid in another app leaves the cart and its analytics',
  async (shopper) => {
    const { backend } = shopper;
    await openCart(shopper, '10000001', '10001801');
    await shopper.tap('Bayar');
    await shopper.pageInFrame();
    const [cart] = Object.values((await backend.data()).carts);
    await backend.patch({
      carts: { [String(cart?.minicart_id)]: { items: cart?.items.slice(1) } },
    });
    await shopper.device('pressBack');
    await shopper.tap('Tinggalkan');
    await shopper.see('Total (1 produk)');
    const views = async () =>
      (await shopper.device('events')).filter(({ name }) => name === 'view_cart');
    await shopper.until('a second report', async () => (await views()).length === 2);
    expect((await views()).map(({ data }) => (data.items as []).length)).toEqual([2, 1]);
    // The browser's forward button doesn't open the payment of the old cart.
    await shopper.page.goForward();
    await shopper.see('Pembayaran ini tidak dapat dibuka.');
  },
);

journey(
  'A cart that has changed by itself is shown again before it is paid, and what is sold out stays unticked',
  async (shopper) => {
    const { backend } = shopper;
    await openCart(shopper, '10000001', '10001801');
    await shopper.see('Total (2 produk)');

    const [cart] = Object.values((await backend.data()).carts);
    const items = cart?.items.map((item) =>
      item.sku === '10001801' ? { ...item, max_qty: 0 } : item,
    );
    await backend.patch({ carts: { [String(cart?.minicart_id)]: { items } } });
    const before = (await backend.requests()).length;
    const refusal = { error: true, message: 'Coba lagi nanti' };
    await backend.rule({ method: 'POST', path: ITEMS, times: 1, body: refusal });
    // A page that still slides in can't be pulled.
    await shopper.placeOf(shopper.control('Bayar'));
    await shopper.pullDown();
    await shopper.see('Produk tidak dapat diproses');
    await shopper.see('Total (1 produk)');
    await shopper.until('the refusal', async () =>
      (await backend.requests(before)).some(({ path }) => path === ITEMS),
    );

    const letChange = await shopper.hold(/\/minicart\/items$/);
    await shopper.tap(/^Tambahkan/);
    await shopper.tap('Bayar');
    letChange();
    await shopper.see(/^Keranjang Anda baru saja berubah/);
    const sent = (await backend.requests(before)).filter(({ method }) => method === 'POST');
    // Unticking the missing line was refused, and not tried again before the cart had changed.
    expect(sent.filter(({ path }) => path === ITEMS).slice(0, 2)).toMatchObject([
      { body: { data: { items: [{ sku: '10001801', is_checked: false }] } } },
      { body: { data: { items: [{ sku: '10000001', is_checked: true }] } } },
    ]);

    // A change that comes during the hand-over is shown before the payment as well.
    await shopper.tap('OK');
    await shopper.dontSee(/^Keranjang Anda baru saja berubah/);
    const letHandOver = await shopper.hold(/\/cart\/process$/);
    const handedOver = shopper.page.waitForRequest(/\/cart\/process$/);
    await shopper.tap('Bayar');
    await handedOver;
    await shopper.tap('Tambah jumlah Kayura Alva Sofa 3 Dudukan');
    letHandOver();
    await shopper.see(/^Keranjang Anda baru saja berubah/);
    await shopper.tap('OK');
    await shopper.dontSee(/^Keranjang Anda baru saja berubah/);
    // The payment page of the outdated cart was never opened.
    const requestedPaths = (await backend.requests(before)).map(({ path }) => path);
    expect(requestedPaths).not.toContain('/payment/checkout');

    // All that can be bought is ticked. "Pilih Semua" unticks it, and leaves out what is sold out.
    const lastChange = async () =>
      (await backend.requests()).findLast(({ path }) => path === ITEMS);
    const unticked = [{ sku: '10000001', is_checked: false }];
    await shopper.tap('Pilih Semua');
    await shopper.soon(async () =>
      expect((await lastChange())?.body).toMatchObject({ data: { items: unticked } }),
    );
  },
);

journey(
  'A change in the last moment before a payment is shown before anything is paid',
  async (shopper) => {
    const { page } = shopper;
    await openCart(shopper, '10000001');
    await shopper.see('Total (1 produk)');
    const letHandOver = await shopper.hold(/\/cart\/process$/);
    const handedOver = page.waitForRequest(/\/cart\/process$/);
    await shopper.tap('Bayar');
    await handedOver;
    // The app reads the cart once more before the payment, while the change is still under way.
    const letReadCart = await shopper.hold(/\/minicart\/mc-/);
    const letChange = await shopper.hold(/\/minicart\/items$/);
    const cartRequested = page.waitForRequest(/\/minicart\/mc-/);
    letHandOver();
    await cartRequested;
    await shopper.tap('Tambah jumlah Kayura Alva Sofa 3 Dudukan');
    letReadCart();
    await shopper.see(/^Keranjang Anda baru saja berubah/);
    letChange();

    // Lines that the payment service has taken out of the cart don't count as a change.
    const letHandOverAgain = await shopper.hold(/\/cart\/process$/);
    const handedOverAgain = page.waitForRequest(/\/cart\/process$/);
    await shopper.tap('Bayar');
    await handedOverAgain;
    const letReadCartAgain = await shopper.hold(/\/minicart\/mc-/);
    const cartRequestedAgain = page.waitForRequest(/\/minicart\/mc-/);
    letHandOverAgain();
    await cartRequestedAgain;
    const [cart] = Object.values((await shopper.backend.data()).carts);
    await shopper.backend.patch({ carts: { [String(cart?.minicart_id)]: { items: [] } } });
    letReadCartAgain();
    await payment(shopper).getByText('Rp 5.238.000').last().waitFor();
  },
);

journey(
  'A changed gift or an error in the newest cart stops the payment; one tap lowers a quantity to the stock',
  async (shopper) => {
    const { backend } = shopper;
    await openCart(shopper, '10000001');
    await shopper.see('Total (1 produk)');
    const change = async (fields: object, errors?: object) => {
      const [cart] = Object.values((await backend.data()).carts);
      const items = cart?.items.map((item) => ({ ...item, ...fields }));
      await backend.patch({ carts: { [String(cart?.minicart_id)]: { items, errors } } });
    };
    const payInVain = async (reason: string | RegExp) => {
      await shopper.tap('Bayar');
      await shopper.see(reason);
      await shopper.tap('OK');
    };
    await change({ free_items: [{ sku: '10001801', name: 'Bantal', qty_ordered: 2 }] });
    await payInVain(/^Keranjang Anda baru saja berubah/);
    await shopper.dontSee(/^Keranjang Anda baru saja berubah/);
    await shopper.see('2 x Rp 0');
    await change({ free_items: [] });
    await payInVain(/^Keranjang Anda baru saja berubah/);
    await change({}, { message: 'Belanja minimal Rp 5.000.000', data: { type: 'global' } });
    await payInVain('Belanja minimal Rp 5.000.000');
    await change({ qty_ordered: 4, max_qty: 2 });
    await payInVain('Stok Kayura Alva Sofa 3 Dudukan tinggal 2');
    await shopper.tap('Kurangi jumlah Kayura Alva Sofa 3 Dudukan');
    await shopper.see('Total (1 produk)');
    expect((await backend.requests()).filter(({ path }) => path.endsWith('/process'))).toEqual([]);
  },
);

journey(
  'A changed bill is shown again, and a payment with a lost answer is found',
  async (shopper) => {
    const { backend } = shopper;
    // In Firefox, an iframe fires no `load` event for a page that it can't reach.
    await shopper.page.addInitScript(() => {
      const silence = (event: Event) => {
        const { target } = event;
        if (target instanceof HTMLIFrameElement && !target.contentDocument)
          event.stopImmediatePropagation();
      };
      document.addEventListener('load', silence, true);
    });
    await openCart(shopper, '10000001');
    await shopper.see('Total (1 produk)');
    // In Safari, a page that can't be reached goes on loading.
    const letAnswer = await shopper.hold(/\/payment\/checkout/);
    await shopper.page.clock.install();
    await shopper.tap('Bayar');
    await payment(shopper).owner().waitFor();
    await shopper.page.clock.fastForward(30_000);
    await backend.rule({ path: '/payment/checkout', times: 1, status: 503 });
    await shopper.tap('Coba Lagi');
    letAnswer();
    await shopper.tap('Coba Lagi');
    const page = await shopper.pageInFrame();
    const { handovers } = await backend.data();
    const [[id = '', { items } = { items: [] }] = []] = Object.entries(handovers);
    await backend.patch({
      handovers: { [id]: { items: items.map((line) => ({ ...line, row_total: 2_700_000 })) } },
    });
    await page.getByRole('button', { name: 'Bayar sekarang' }).tap();
    await payment(shopper).getByText('Tagihan ini baru saja berubah').waitFor();
    await shopper.page.context().setOffline(true);
    await pay(shopper, 'QRIS');
    await shopper.see('Terjadi kesalahan koneksi');
    await shopper.page.context().setOffline(false);
    await shopper.tap('Coba Lagi');
    await backend.lose('/payment/checkout');
    await pay(shopper, 'QRIS');
    await shopper.see('Detail Pesanan');
    expect(Object.values((await backend.data()).orders).at(-1)).toMatchObject({
      grand_total: 2_700_000,
    });
  },
);

journey(
  'A sign-in that expires before the payment is renewed, without a second payment',
  async (shopper) => {
    const { backend } = shopper;
    const payAfterSignIn = async () => {
      await shopper.fillSignIn();
      await shopper.tap('Bayar');
      await payment(shopper).getByText('Rp 2.619.000').last().waitFor();
    };
    await openCart(shopper, '10000001');
    await shopper.see('Total (1 produk)');
    await shopper.endSignIn();
    await shopper.tap('Bayar');
    await shopper.tap('Re-Login Now');
    await payAfterSignIn();

    await shopper.endSignIn();
    await shopper.device('pressBack');
    await shopper.tap('Tinggalkan');
    await shopper.tap('Re-Login Now');
    await shopper.see('Masuk untuk melanjutkan.');
    // The payment's id outlives a restart of the app.
    await shopper.reload();
    await shopper.device('openScreen', 'CartPage');
    await shopper.tap('Masuk');
    await payAfterSignIn();
    expect(Object.keys((await backend.data()).handovers)).toHaveLength(1);
  },
);

journey('A card is saved once the bank has verified it, and can be deleted', async (shopper) => {
  const { page } = shopper;
  await shopper.open();
  await shopper.device('setFlag', 'showAddEditCardButton', true);
  await shopper.signIn();
  await shopper.tap(/^Daftar Kartu Kredit/);
  await shopper.tap('Tambah Kartu');
  await shopper.type('Nomor Kartu Kredit / Debit', '5211111111111117');
  await shopper.type('Nama Lengkap', 'Rina');
  // "7" can only be July: the year comes next by itself.
  await page.getByLabel('Bulan kedaluwarsa').pressSequentially('7');
  await page.locator('[aria-label="Tahun kedaluwarsa"]:focus').pressSequentially('2039');
  await shopper.type('CVV', '123');
  const refusal = { error: true, message: 'Kartu ditolak' };
  await shopper.backend.rule({
    path: '/api/domvela/customer/card/verify',
    times: 2,
    body: refusal,
  });
  for (const _ of ['first', 'second']) {
    await shopper.tap('Simpan');
    await shopper.see('Kartu ditolak');
    await shopper.tap('OK');
    await shopper.dontSee('Kartu ditolak');
  }
  await shopper.tap('Simpan');
  await (await shopper.pageInFrame()).getByRole('button', { name: 'Setuju' }).tap();
  await shopper.see('Kartu Berhasil Ditambahkan');
  await shopper.tap('Ok');

  const storedTexts = JSON.stringify([
    await shopper.device('events'),
    await page.evaluate(() => ({ ...localStorage })),
  ]);
  expect(storedTexts).not.toMatch(/5211 ?1111 ?1111 ?1117/);

  await shopper.tap(/^Kartu MASTERCARD Rina/);
  await shopper.backend.rule({
    path: '/api/domvela/customer/card/delete',
    times: 1,
    body: { error: true, message: 'Kartu sedang dipakai' },
  });
  await shopper.tap('Hapus kartu');
  await shopper.tap('Hapus');
  await shopper.see('Kartu sedang dipakai');
  await shopper.tap('OK');
  await shopper.tap('Hapus kartu');
  await shopper.tap('Hapus');
  await shopper.see('RINA WULANDARI');
  const { customers } = await shopper.backend.data();
  expect(customers[1001]?.cards).toHaveLength(1);
});

journey('A payment page that can’t report its end leads to the orders', async (shopper) => {
  const { page } = shopper;
  let body = '<h1>Menunggu pembayaran</h1>';
  await page.route('https://pay.example/**', (route) =>
    route.fulfill({ contentType: 'text/html', body }),
  );
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await page.evaluate(() => localStorage.setItem('payment_cart_id', 'pay-1'));
  await shopper.device('openScreen', 'PaymentPage', { redirectUrl: 'https://pay.example/1' });
  await payment(shopper).getByText('Menunggu pembayaran').waitFor();
  body = '<h1>Pembayaran berhasil</h1>';
  await shopper.tap('Muat ulang');
  await payment(shopper).getByText('Pembayaran berhasil').waitFor();
  await shopper.tap('Kembali');
  await shopper.see('Sudah membayar?');
  await shopper.tap('Lihat pesanan');
  await shopper.see('UVR260001');
  expect(await page.evaluate(() => localStorage.getItem('payment_cart_id'))).toBeNull();
});
