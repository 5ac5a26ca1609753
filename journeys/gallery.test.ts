import { journey } from './journey';

journey('A product page shows pictures up close, a video and all facts', async (shopper) => {
  const { page } = shopper;
  /** Scrolls the pictures sideways until this one is in sight. */
  const swipeTo = (name: string) => page.getByLabel(name).first().scrollIntoViewIfNeeded();
  await shopper.open('/pdp/kayura-alva-sofa-3-dudukan.html');
  await shopper.see('1/4');
  await swipeTo('Perbesar foto 2');
  await shopper.tap('Perbesar foto 2');
  await shopper.see('2/3');
  const picture = page.getByRole('img', { name: 'Foto 2' }).first();
  const width = async () => (await picture.boundingBox())?.width ?? 0;
  const before = await width();
  await shopper.placeOf(shopper.control('Foto berikutnya'));
  await shopper.tapTwice(195, 420);
  await shopper.until('a closer picture', async () => (await width()) >= before * 2.4);
  await shopper.tap('Foto berikutnya');
  await shopper.see('3/3');
  await shopper.tap('Foto berikutnya');
  await shopper.see('1/3');
  await page.keyboard.press('Escape');
  await swipeTo('Putar video');
  await shopper.see('4/4');
  await shopper.tap('Putar video');
  const video = page.locator('iframe[title="Video"]');
  await video.contentFrame().locator('svg').waitFor();
  // The video ends when a page covers it: nobody could stop it there.
  await shopper.tap(/^Keranjang/);
  await video.waitFor({ state: 'detached' });
  await shopper.back();
  await shopper.scrollTo(shopper.control('Selengkapnya'));
  await shopper.tap('Selengkapnya');
  await shopper.see('Dirancang untuk rumah Indonesia');
  await shopper.see(/^Ukuran: \d/);
});
