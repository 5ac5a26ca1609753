import { journey } from './journey';

journey(
  'A shopper with a mouse gets from the first launch to the payment',
  async (shopper) => {
    const { page } = shopper;
    const click = (name: string | RegExp) => shopper.control(name).click();
    const clickBeside = () => page.mouse.click(100, 400);
    /** Drags a row to the left by one of its links, which must not open. */
    const drag = async (name: string) => {
      await shopper.control(name).hover();
      const place = await shopper.control(name).boundingBox();
      await page.mouse.down();
      await page.mouse.move((place?.x ?? 0) - 300, place?.y ?? 0, { steps: 10 });
      await page.mouse.up();
    };

    await shopper.open();
    await page.getByText(/^Nikmati pengalaman/).click();
    await page.getByText(/^Pantau keberadaan/).click();
    await click('Mulai');
    for (let step = 1; step <= 8; step += 1) {
      await shopper.see(`${step}/8`);
      await shopper.control(/(Lanjut|Selesai)$/).hover();
      await clickBeside();
    }
    await click(/Temukan kumpulan voucher/);

    await drag('Perlengkapan Dapur');
    await drag('Ruang Kerja');
    await click('Voucher Deals');
    // The title has the focus, but the space bar scrolls the page.
    await page.locator('h1:focus', { hasText: 'Voucher Deals' }).waitFor();
    const voucher = await page.getByText('Voucher 50 ribu untuk sofa').first().elementHandle();
    const start = await voucher?.boundingBox();
    await page.keyboard.press('Space');
    await shopper.until('the next vouchers', async () => {
      const now = await voucher?.boundingBox();
      return now?.y !== start?.y;
    });
    await click('Kembali');
    // The wheel scrolls the page though the mouse is beside the app's column.
    await shopper.scrollTo(shopper.control('Lihat Semua Produk Flash Sale'));
    await page.keyboard.press('Home');
    await click('Sofa');
    await shopper.until('two tiles beside each other', async () => {
      const tiles = ['Kursi Santai', 'Meja Tamu'].map((name) =>
        shopper.control(name).boundingBox(),
      );
      const [left, right] = await Promise.all(tiles);
      return left?.y === right?.y;
    });
    await click(/Kayura Alva Sofa 3/);
    await click('Tambah ke keranjang');
    await page.getByLabel('Email atau nomor HP').click();
    await page.keyboard.type('rina@example.test\nrumahku123\n');
    await click('Tambah ke keranjang');
    await click('Pilih');
    await click('Lihat Keranjang');
    await shopper.see('Total (1 produk)');
    await shopper.until('a cart as wide as the page', () =>
      page
        .getByRole('list')
        .last()
        .evaluate((list) => list.clientWidth === list.getBoundingClientRect().width),
    );
    await shopper.reload();
    await shopper.see('Total (1 produk)');
    // Enter ends the input of a quantity; only the button leads to the payment.
    const quantity = page.getByLabel(/^Jumlah barang/);
    await quantity.click();
    // The click selects the old quantity, a moment later.
    await shopper.until('a selected quantity', () =>
      quantity.evaluate((field: HTMLInputElement) => field.selectionEnd !== field.selectionStart),
    );
    await page.keyboard.type('2\n');
    await shopper.see('Rp 5.238.000');

    const letAnswer = await shopper.hold(/\/payment\/checkout/);
    await page.clock.install();
    await click('Bayar');
    await page.locator('iframe').waitFor();
    await page.clock.fastForward(30_000);
    await shopper.see('Coba Lagi');
    // The payment page that seemed lost comes after all.
    letAnswer();
    await shopper.pageInFrame();
  },
  { hasMouse: true },
);
