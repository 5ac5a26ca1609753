import { journey } from './journey';
import { Shopper } from './Shopper';

const words = 'Empuk, dan warnanya persis seperti di foto';

const openTab = async ({ page, backend }: Shopper) =>
  new Shopper(await page.context().newPage(), backend);

async function writeReview(shopper: Shopper) {
  await shopper.device('openScreen', 'ReviewRatingPage');
  await shopper.tap('Beri Ulasan');
  await shopper.tap('5 bintang');
  await shopper.type('Ceritakan pengalaman Anda dengan produk ini', words);
}

/** Whether the review's text is in a field of the page, visible or not. */
const isWritten = ({ page }: Shopper) =>
  page.evaluate(
    (text) => [...document.querySelectorAll('textarea')].some(({ value }) => value === text),
    words,
  );

const sendRestoredReview = async (shopper: Shopper) => {
  await shopper.soon(async () => expect(await isWritten(shopper)).toBe(true));
  await shopper.tap('Kirim Ulasan');
  await shopper.see('Terima kasih! Ulasan Anda sudah dikirim.');
};

journey('A customer who signs in again finds the form that was open', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.tap('Daftar Alamat Atur alamat pengiriman');
  await writeReview(shopper);
  await shopper.endSignIn();
  await shopper.tap('Kirim Ulasan');
  const button = await shopper.placeOf(shopper.control('Re-Login Now'));
  await shopper.tapTwice((button?.x ?? 0) + 20, (button?.y ?? 0) + 20);
  await shopper.see('Masuk untuk melanjutkan.');
  await shopper.fillSignIn();
  await sendRestoredReview(shopper);
  // The pages below the form are open again, too.
  await shopper.back();
  await shopper.control('Ubah Rumah').waitFor();
  await shopper.back();
  await shopper.control('Logout').waitFor();
});

journey('A new sign-in leads back to the wishlist, and to the stamps below', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina Wulandari');
  await shopper.device('openScreen', 'DigitalStamps');
  await shopper.see('Tukarkan dengan produk berikut');
  await shopper.endSignIn();
  await shopper.device('openScreen', 'WishlistPage');
  await shopper.tap('Re-Login Now');
  await shopper.fillSignIn();
  await shopper.control(/^Hapus dari wishlist/).waitFor();
  await shopper.tap('Kembali');
  await shopper.see('Tukarkan dengan produk berikut');
});

journey('A new sign-in leads back to the form though it needs a code', async (shopper) => {
  await shopper.backend.patch({ customers: { 1001: { social: ['google'] } } });
  await shopper.open();
  await shopper.signIn();
  await writeReview(shopper);
  await shopper.endSignIn();
  await shopper.tap('Kirim Ulasan');
  await shopper.tap('Re-Login Now');
  await shopper.tap('Daftar sekarang');
  // The second half of a double tap must not leave the sign-in.
  const back = await shopper.placeOf(shopper.control('Kembali'));
  await shopper.tapTwice((back?.x ?? 0) + 20, (back?.y ?? 0) + 20);
  await shopper.tap('Daftar sekarang');
  await shopper.tap('Daftar dengan Google');
  await shopper.type('Email akun Google', 'rina@example.test');
  await shopper.tap('Lanjutkan');
  await shopper.type('Nomor Telepon', '081300003333');
  await shopper.tap('Kirim');
  await shopper.tap(/Kirim SMS ke/);
  await shopper.type('Kode OTP', '123456');
  await sendRestoredReview(shopper);
});

journey('Whoever signs in again is told that the last photo is missing', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await writeReview(shopper);
  await shopper.tap('Tambah foto 1');
  await shopper.givePhoto('Pilih Foto');
  await shopper.endSignIn();
  await shopper.backend.rule({ path: '/reviews/wapi-review/photo', delayMs: 60_000 });
  await shopper.tap('Gunakan Foto');
  // The list of purchases is refetched, and so finds out that the session has ended.
  await shopper.beAway(9);
  await shopper.tap('Re-Login Now');
  await shopper.fillSignIn();
  await shopper.see('Foto belum terunggah. Silakan tambahkan lagi.');
  await sendRestoredReview(shopper);
});

journey('Another customer finds nothing of the last one, in any tab', async (shopper) => {
  const { page } = shopper;
  await shopper.open();
  await shopper.signIn();
  const other = await openTab(shopper);
  await other.open();
  await writeReview(other);
  await page.bringToFront();
  await writeReview(shopper);
  await shopper.endSignIn();
  await shopper.tap('Kirim Ulasan');
  await shopper.tap('Re-Login Now');
  await shopper.fillSignIn('budi@example.test');
  await shopper.control('Home').waitFor();
  expect(await isWritten(shopper)).toBe(false);

  await other.page.bringToFront();
  await other.soon(async () => expect(await isWritten(other)).toBe(false));
  await other.tap('Profile');
  await other.see(/^Budi/);
});

journey('A phone number that one customer has typed isn’t shown to the next', async (shopper) => {
  const noPhone = { phone: '', is_phone_valid: false };
  await shopper.backend.patch({ customers: { 1002: { profile: noPhone } } });
  await shopper.open();
  await shopper.signIn('sari@example.test');
  await shopper.tap('Batalkan');
  await shopper.device('openLink', 'domvela://app/pdp/kayura-alva-sofa-3-dudukan.html');
  await shopper.tap('Tambah ke keranjang');
  await shopper.type('No. Telepon', '081234567890');
  await shopper.endSignIn();
  await shopper.tap('Lanjutkan');
  await shopper.tap('Re-Login Now');
  await shopper.see('Masuk untuk melanjutkan.');
  const profile = shopper.page.waitForRequest(/customer\/profile$/);
  await shopper.fillSignIn('budi@example.test');
  // The app asks for a phone number only once it has the profile.
  await (await profile).response();
  await shopper.tap('Tambah ke keranjang');
  const phone = shopper.page.getByLabel('No. Telepon').filter({ visible: true });
  expect(await phone.inputValue()).toBe('');
});

journey('A customer who signs out leaves nothing in the other tabs either', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  const other = await openTab(shopper);
  await other.open();
  await writeReview(other);
  expect(await isWritten(other)).toBe(true);
  await shopper.page.bringToFront();
  await shopper.tap('Profile');
  await shopper.tap('Logout');
  await shopper.control('Masuk').waitFor();
  await other.soon(async () => expect(await isWritten(other)).toBe(false));
});

journey(
  'A page that the back button brings back shows nothing of a customer who has left',
  async (shopper) => {
    const { page } = shopper;
    await shopper.open();
    await shopper.signIn();
    await shopper.see('Rina Wulandari');
    const other = await openTab(shopper);
    // The first tab gets no message of the sign-out, like a page in the back-forward cache.
    await other.page.addInitScript(() => {
      BroadcastChannel.prototype.postMessage = () => {};
    });
    await other.open();
    await other.tap('Profile');
    await other.tap('Logout');
    await other.control('Masuk').waitFor();
    await page.bringToFront();
    await page.evaluate(() =>
      dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })),
    );
    await shopper.control('Masuk').waitFor();
  },
);
