import { readFileSync } from 'node:fs';
import type { Locator, Page, Route } from 'playwright-core';
import type { Shop } from './shop';

type Name = string | RegExp;
type Device = NonNullable<Window['sampleDevice']>;

/** How long a shopper waits for one thing, in milliseconds: a busy machine is slow, not broken. */
export const LONGEST_WAIT = 30_000;

const controls = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'menuitem'] as const;

/** Where the photo of `givePhoto` was taken: phones write that into the file. */
export const PHOTO_PLACE = 'Jl. Melati 4';

/** A JPEG with the place in a comment, which follows the first two bytes. */
function photoWithPlace() {
  const picture = readFileSync('App/assets/images/domvela/splash_screen2.jpg');
  const comment = [0xff, 0xfe, 0, PHOTO_PLACE.length + 2, ...Buffer.from(PHOTO_PLACE)];
  return Buffer.from([...picture.subarray(0, 2), ...comment, ...picture.subarray(2)]);
}

/** What a shopper does with the app, in the texts that the shopper reads. */
export class Shopper {
  constructor(
    /** For steps that have no method here. */
    readonly page: Page,
    /** The back end of this journey: its data, the requests it got, rules for bad conditions. */
    readonly backend: Omit<Shop, 'address' | 'close'>,
  ) {}

  async open(path = '/') {
    await this.page.goto(path);
  }

  async reload() {
    await this.page.reload();
  }

  /** The browser's back button, which is also the back gesture of a phone. */
  async back() {
    await this.page.goBack();
  }

  /** Skips hidden matches: the screens below the one in front stay in the page. */
  private firstVisible(found: Locator) {
    return found.filter({ visible: true }).first();
  }

  /** A button, link, tab or box with this name. */
  control(name: Name, exact = typeof name === 'string') {
    const [first, ...others] = controls.map((role) => this.page.getByRole(role, { name, exact }));
    return this.firstVisible(others.reduce((all, one) => all.or(one), first as Locator));
  }

  async tap(name: Name) {
    await this.control(name).tap();
  }

  async type(label: Name, text: string) {
    const field = this.firstVisible(
      this.page.getByLabel(label).or(this.page.getByPlaceholder(label)),
    );
    // Waits until a closing dialog no longer covers the field.
    await field.tap({ trial: true });
    await field.fill(text);
  }

  /** Taps a control that asks for a photo, and chooses one. */
  async givePhoto(name: Name) {
    const chooser = this.page.waitForEvent('filechooser');
    await this.tap(name);
    const photo = { name: 'photo.jpg', mimeType: 'image/jpeg', buffer: photoWithPlace() };
    await (await chooser).setFiles(photo);
  }

  /** Adds the three photos that the return of a product needs. */
  async giveReturnPhotos() {
    for (const photo of ['Foto keseluruhan', 'Foto kerusakan', 'Foto kondisi kemasan']) {
      await this.tap(new RegExp(`^${photo}`));
      await this.givePhoto('Pilih Foto');
      await this.tap('Gunakan Foto');
      await this.control(new RegExp(`^Ganti ${photo}`)).waitFor();
    }
  }

  /** Fills in the return of one product, from the reason to the summary. */
  async explainReturn(reason: string, details: string) {
    await this.tap(/^Pilih alasan pengembalian/);
    await this.tap(reason);
    await this.type('Detail Alasan', details);
    await this.tap('Selanjutnya');
    await this.giveReturnPhotos();
    await this.tap('Selanjutnya');
    await this.tap(/^Pilih metode pengembalian/);
    await this.tap('Pengembalian Dana');
    await this.tap('Selanjutnya');
  }

  /** Pulls down from a height on the screen: refreshes a page, or closes a sheet. */
  async pullDown(from = 300) {
    // A screen that has just come to the front takes no touch for a moment.
    await this.page.waitForTimeout(300);
    const finger = await this.page.context().newCDPSession(this.page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...at: number[]) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: at.map((y) => ({ x: 195, y })),
      });
    await touch('touchStart', from);
    for (let distance = 20; distance <= 140; distance += 20) {
      await touch('touchMove', from + distance);
      // Without the pauses this would be a flick, and the next tap would only stop its scrolling.
      await this.page.waitForTimeout(16);
    }
    await touch('touchEnd');
    await finger.detach();
  }

  async see(text: Name) {
    await this.firstVisible(this.page.getByText(text)).waitFor();
  }

  async dontSee(text: Name) {
    await this.firstVisible(this.page.getByText(text)).waitFor({ state: 'hidden' });
  }

  /**
   * Signs in on the profile tab; all sample accounts have the same password. The hint that a first
   * visit shows over the member card counts as seen.
   */
  async signIn(contact = 'rina@example.test', password = 'rumahku123') {
    await this.page.evaluate(() => localStorage.setItem('@profile', 'true'));
    await this.tap('Profile');
    await this.fillSignIn(contact, password);
  }

  /** Signs in on the sign-in page that is open. */
  async fillSignIn(contact = 'rina@example.test', password = 'rumahku123') {
    await this.type('Email atau nomor HP', contact);
    await this.type('Kata sandi', password);
    const answer = this.page.waitForResponse(/customer\/login$/);
    await this.tap('Masuk');
    // What comes next may need to know who the shopper is.
    await answer;
    const signInButton = this.page.getByRole('button', { name: 'Masuk', exact: true });
    await this.firstVisible(signInButton.and(this.page.locator('[aria-busy=true]'))).waitFor({
      state: 'hidden',
    });
  }

  /** The box of a control, once nothing moves or covers it any more. */
  async placeOf(control: Locator) {
    await control.tap({ trial: true });
    return control.boundingBox();
  }

  /**
   * The page of another service in its iframe, once taps reach it: it is rendered, lies still, and
   * nothing covers it.
   */
  async pageInFrame() {
    const frame = this.firstVisible(this.page.locator('iframe'));
    const page = frame.contentFrame();
    await page.locator('body').evaluate(
      () =>
        new Promise((resolve) => {
          requestAnimationFrame(() => requestAnimationFrame(resolve));
        }),
    );
    await (await frame.elementHandle())?.waitForElementState('stable');
    await this.until('a frame in front', () =>
      frame.evaluate((element) => {
        const { x, y, width, height } = element.getBoundingClientRect();
        return document.elementFromPoint(x + width / 2, y + height / 2) === element;
      }),
    );
    return page;
  }

  /** Two taps at one point, as fast as an impatient finger. */
  async tapTwice(x: number, y: number) {
    const { touchscreen } = this.page;
    await Promise.all([touchscreen.tap(x, y), touchscreen.tap(x, y)]);
  }

  /**
   * Scrolls a list until this control rests on the screen. It isn't enough that the control exists:
   * a list renders rows ahead, and may remove them again.
   */
  async scrollTo(control: Locator) {
    await this.page.mouse.move(195, 500);
    const screenHeight = this.page.viewportSize()?.height ?? 0;
    let lastY: number | undefined;
    await this.until(`${control} on the screen`, async () => {
      const previousY = lastY;
      const [found] = await this.firstVisible(control).elementHandles();
      const box = await found?.boundingBox();
      lastY = box ? box.y + box.height / 2 : undefined;
      if (lastY !== undefined && lastY > 0 && lastY < screenHeight) return lastY === previousY;
      await this.page.mouse.wheel(0, lastY !== undefined && lastY < 0 ? -400 : 400);
      return false;
    });
  }

  /** Holds the next request to an address back until the returned function is called. */
  async hold(address: RegExp) {
    let letGo = () => {};
    const released = new Promise<void>((resolve) => {
      letGo = resolve;
    });
    const wait = (route: Route) => released.then(() => route.continue());
    await this.page.route(address, wait, { times: 1 });
    return letGo;
  }

  /** Waits until `isThere` resolves to true, for what no locator can wait for. */
  async until(expected: string, isThere: () => Promise<boolean>) {
    const end = Date.now() + LONGEST_WAIT;
    while (!(await isThere())) {
      if (Date.now() > end) throw new Error(`Waited in vain for ${expected}`);
      await this.page.waitForTimeout(50);
    }
  }

  /** Waits until an expectation holds, for what the app does unseen. */
  async soon(expectation: () => Promise<void>) {
    const end = Date.now() + LONGEST_WAIT;
    for (;;)
      try {
        return await expectation();
      } catch (failure) {
        if (Date.now() > end) throw failure;
        await this.page.waitForTimeout(50);
      }
  }

  /** Takes the clipboard away, as without https. A copied text becomes the page's title. */
  async loseClipboard() {
    await this.page.evaluate(() => {
      Object.defineProperty(navigator, 'clipboard', { value: undefined });
      document.addEventListener('copy', () => {
        document.title = String(getSelection());
      });
    });
  }

  /** Uses another app for this many seconds. */
  async beAway(seconds: number) {
    await this.page.evaluate((away) => {
      const { now } = Date;
      const turn = (visibilityState: DocumentVisibilityState) => {
        Object.defineProperty(document, 'visibilityState', {
          value: visibilityState,
          configurable: true,
        });
        document.dispatchEvent(new Event('visibilitychange'));
      };
      turn('hidden');
      Date.now = () => now() + away;
      turn('visible');
    }, 1000 * seconds);
  }

  /** Ends the session a while after the sign-in, as a new password on another device does. */
  async endSignIn() {
    // The app doesn't believe the refusal of a session that is less than four seconds old.
    await this.beAway(5);
    const { sessions } = await this.backend.data();
    const endedSessions = Object.keys(sessions).map((token) => [token, null]);
    await this.backend.patch({ sessions: Object.fromEntries(endedSessions) });
  }

  /** Lets something happen to the phone around the app: `device('scanCode', '8991234')`. */
  async device<Name extends keyof Device>(name: Name, ...values: Parameters<Device[Name]>) {
    await this.control(/./).waitFor();
    return this.page.evaluate(
      ([event, eventValues]) => {
        const simulate = window.sampleDevice?.[event] as (...values: unknown[]) => unknown;
        return simulate(...eventValues);
      },
      [name, values] as const,
    ) as Promise<ReturnType<Device[Name]>>;
  }
}
