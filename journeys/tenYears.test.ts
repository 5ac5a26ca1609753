import { tenYears } from '../backend/samples/tenYears';
import { journey } from './journey';

const WISH = 'Selaras Elok Lemari Pakaian';
/** Of ten loaded pages, fewer than this are refetched: those around the shopper. */
const FEW = 3;

journey('A customer of ten years waits no longer than a new one', async (shopper) => {
  const { page, backend } = shopper;
  await backend.patch(tenYears(new Date()));
  await shopper.open();
  await shopper.signIn();
  let lastNumber = 0;
  /** The paths that the app has requested since the last call. */
  const newPaths = async () => {
    const all = await backend.requests(lastNumber);
    lastNumber = all.at(-1)?.n ?? lastNumber;
    return all.filter(({ method }) => method === 'GET').map(({ path }) => path);
  };

  await shopper.device('openScreen', 'WishlistPage');
  const wish = page.getByRole('button', { name: `Hapus dari wishlist: ${WISH}` });
  await shopper.scrollTo(wish);
  await wish.tap();
  await newPaths();
  const letGo = await shopper.hold(/\/wishlist$/);
  await shopper.tap('Ya');
  await shopper.dontSee(WISH);
  letGo();
  await shopper.see('Berhasil menghapus dari wishlist');
  await page.waitForLoadState('networkidle');
  expect((await newPaths()).filter((path) => path.endsWith('/wishlist')).length).toBeLessThan(FEW);

  await shopper.back();
  await shopper.tap('Order');
  await shopper.tap('Belanja di Toko');
  await shopper.scrollTo(page.getByText('R1510090'));
  await page.waitForLoadState('networkidle');
  await newPaths();
  await shopper.beAway(700);
  await shopper.soon(async () =>
    expect(await newPaths()).toContain('/api/domvela/user/domvela/transaction-list'),
  );
  await page.waitForLoadState('networkidle');
  expect((await newPaths()).length).toBeLessThan(30);

  // The list shows receipts even while the shopper scrolls without a pause.
  const seen = await page.evaluate(async () => {
    const receipts = () =>
      [...document.querySelectorAll('div')].filter((text) => /^R15\d+$/.test(text.innerHTML));
    let list: Element | null | undefined = receipts()[0];
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    for (let step = 0; step < 60; step += 1) {
      list?.scrollBy(0, -100);
      await new Promise(requestAnimationFrame);
    }
    const places = receipts().map((receipt) => receipt.getBoundingClientRect().top);
    return places.filter((top) => top > 0 && top < window.innerHeight).length;
  });
  expect(seen).toBeGreaterThan(0);

  // The Tab key and screen readers go through them in the order of the screen.
  await shopper.soon(async () => {
    const places = await page
      .getByText(/^R15\d+$/)
      .evaluateAll((receipts) => receipts.map((one) => one.getBoundingClientRect().top));
    expect(places).toEqual([...places].sort((one, other) => one - other));
  });
});
