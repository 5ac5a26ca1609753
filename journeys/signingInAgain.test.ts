import { journey } from './journey';
import { Shopper } from './Shopper';

const words = 'Empuk, dan warnanya persis seperti di foto';

/** The password was changed on another device. */
async function endSignIn({ backend }: Shopper) {
  const { sessions } = await backend.data();
  const ended = Object.keys(sessions).map((token) => [token, null]);
  await backend.patch({ sessions: Object.fromEntries(ended) });
}

const openTab = async ({ page, backend }: Shopper) =>
  new Shopper(await page.context().newPage(), backend);

async function writeReview(shopper: Shopper) {
  await shopper.device('openScreen', 'ReviewRatingPage');
  await shopper.tap('Beri Ulasan');
  await shopper.tap('5 bintang');
  await shopper.type('Ceritakan pengalaman Anda dengan produk ini', words);
}

const signInAgain = async (shopper: Shopper, contact?: string) => {
  await shopper.tap('Re-Login Now');
  await shopper.see('Masuk untuk melanjutkan.');
  await shopper.fillSignIn(contact);
};

/** What stands in the page, seen or not. */
const isWritten = ({ page }: Shopper) =>
  page.evaluate(
    (text) => [...document.querySelectorAll('textarea')].some(({ value }) => value === text),
    words,
  );

journey('Who signs in again finds all as it was', async (shopper) => {
  const { page } = shopper;
  await shopper.open();
  await shopper.signIn();
  await shopper.tap('Order');
  const search = 'Cari nama produk atau nomor transaksi Anda...';
  const found = page.waitForResponse(/order\/search/);
  await shopper.type(search, 'meja');
  await found;
  await writeReview(shopper);
  await endSignIn(shopper);
  await shopper.tap('Kirim Ulasan');
  await shopper.tap('Re-Login Now');
  await shopper.see('Masuk untuk melanjutkan.');
  // The Tab key would lead to what lies below the sign-in.
  await shopper.dontSee('Masuk lagi untuk melanjutkan di halaman ini.');
  // Who looks for the password first loses nothing either.
  await shopper.back();
  await shopper.see('Masuk lagi untuk melanjutkan di halaman ini.');
  await shopper.tap('Masuk');
  await shopper.fillSignIn();
  expect(await page.getByLabel('Ulasan Anda').last().inputValue()).toBe(words);
  await shopper.tap('Kirim Ulasan');
  await shopper.see('Terima kasih! Ulasan Anda sudah dikirim.');
  await shopper.device('openScreen', 'Homepage');
  await shopper.control(/^Detail pesanan/).waitFor();
  expect(await page.getByLabel(search).inputValue()).toBe('meja');
});

journey('A code page waits for a sign-in that needs a code itself', async (shopper) => {
  await shopper.backend.patch({ customers: { 1001: { social: ['google'] } } });
  await shopper.open();
  await shopper.signIn();
  await shopper.tap(/1\.470 Point/);
  // Has a code page as well.
  await shopper.tap('Input OTP');
  await shopper.tap('Voucher Redeem');
  await shopper.tap(/Rp\. 50\.000/);
  await shopper.tap('Redeem Voucher Store');
  await shopper.tap('Lanjutkan');
  await shopper.see(/Silahkan masukkan kode OTP/);
  await endSignIn(shopper);
  await shopper.type('Kode OTP', '123456');
  await shopper.tap('Re-Login Now');
  await shopper.tap('Daftar sekarang');
  await shopper.tap('Daftar dengan Google');
  await shopper.type('Email akun Google', 'rina@example.test');
  await shopper.tap('Lanjutkan');
  await shopper.type('Nomor Telepon', '081300003333');
  await shopper.tap('Kirim');
  await shopper.tap(/Kirim SMS ke/);
  await shopper.see('081300003333');
  await shopper.type('Kode OTP', '123456');
  await shopper.dontSee('081300003333');
  await shopper.type('Kode OTP', '');
  await shopper.type('Kode OTP', '123456');
  await shopper.page.getByRole('alertdialog').getByText('Kembali').tap();
  await shopper.see(/^970 Point/);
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
  await endSignIn(shopper);
  await shopper.tap('Kirim Ulasan');
  await signInAgain(shopper, 'budi@example.test');
  await shopper.control('Home').waitFor();
  expect(await isWritten(shopper)).toBe(false);

  await other.page.bringToFront();
  await other.soon(async () => expect(await isWritten(other)).toBe(false));
  await other.tap('Profile');
  await other.see(/^Budi/);
});

journey('Who signs out leaves nothing in the other tabs either', async (shopper) => {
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
    // A page that the browser keeps for the back button hears nothing.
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
