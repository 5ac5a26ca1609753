/** The browser of a shopper in Jakarta, on a laptop with a mouse. */
export const laptop = {
  viewport: { width: 1366, height: 768 },
  locale: 'id-ID',
  timezoneId: 'Asia/Jakarta',
  permissions: ['clipboard-read', 'clipboard-write'],
};

/** The same shopper's phone. */
export const phone = {
  ...laptop,
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  deviceScaleFactor: 2,
};

/** The keys that the first launch stores, so that its slides and hints aren't shown again. */
export const marksOfFirstLaunch = [
  'installed',
  '@home',
  'voucher_deals_first_load',
  'SpecialOffer',
];

/** The same phone after its first launch. */
export const phoneAfterFirstLaunch = (origin) => ({
  ...phone,
  storageState: {
    cookies: [],
    origins: [
      {
        origin,
        localStorage: marksOfFirstLaunch.map((name) => ({ name, value: 'true' })),
      },
    ],
  },
});

/** Stops Chromium's own requests, which only cause errors where there is no internet. */
export const chromiumFlags = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--no-first-run',
  '--disable-quic',
];
