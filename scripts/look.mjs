import { parseArgs } from 'node:util';
import { installPackages } from './lib/packages.mjs';

const USAGE = `Saves a picture of the app: of the running one (npm start or npm run dev) as a phone's browser
shows it, or of the release as Android phones or iPhones lay it out.

  node scripts/look.mjs /pdp/sofa-oslo sofa.png
  node scripts/look.mjs / points.png --sign-in rina@example.test --tap "Poin"
  node scripts/look.mjs PointPage points.png --phone ios --sign-in rina@example.test
  node scripts/look.mjs CartPage SearchPage pictures/ --phone android

  --phone SYSTEM     draws the release for "android" or "ios". Name routes in place of an address:
                     several are saved into a folder; if you name only the folder, all routes are
  --sign-in ACCOUNT  signs in with the sample accounts' password, from a screen with the tabs; with
                     --phone always before the route is opened
  --tap NAME         taps the control or text of that name
  --type LABEL=TEXT  fills a field
  --see TEXT         waits until the text is there; with --phone, until screen readers can read it
  --open PATH        opens another address or route in the same session
  --scroll POINTS    scrolls the list in the middle of the screen
  --wait MS          waits
  --first-launch     starts the app for the first time, with its slides and hints
  --width POINTS     on a narrower or wider phone
  --height POINTS    on a lower or higher phone
  --full             the whole length of the page

Only with --phone:

  --large-text       with the phone's largest texts
  --refuse PATH      once signed in, all requests fail whose path begins with this, such as "/"
  --delay MS         once signed in, each answer takes this long

Only in browsers:

  --run CODE         runs script in the page, such as "sampleDevice.openScreen('CartPage')"
  --notch            on a phone with a notch and a home bar
  --port PORT        of the app, when it is not 8080

The steps run in the given order. Errors that the app reports are printed.`;

const text = { type: 'string', multiple: true };
const { positionals, values, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    phone: { type: 'string' },
    'sign-in': text,
    tap: text,
    type: text,
    see: text,
    open: text,
    run: text,
    scroll: text,
    wait: text,
    'first-launch': { type: 'boolean' },
    width: { type: 'string', default: '390' },
    height: { type: 'string', default: '844' },
    'large-text': { type: 'boolean' },
    refuse: { type: 'string' },
    delay: { type: 'string' },
    notch: { type: 'boolean' },
    full: { type: 'boolean' },
    port: { type: 'string' },
  },
});
const size = { width: Number(values.width), height: Number(values.height) };
const steps = tokens.filter(({ name }) => Array.isArray(values[name]));

if (positionals.length < (values.phone ? 1 : 2)) {
  console.log(USAGE);
  process.exitCode = 1;
} else if (values.phone) {
  await installPackages();
  // Loads TypeScript, as the phone includes the sample back end.
  await import('tsx');
  const { lookOnPhone } = await import('./look/phone.mjs');
  await lookOnPhone(positionals, steps, size, values);
} else {
  const { lookInBrowser } = await import('./look/browser.mjs');
  await lookInBrowser(positionals, steps, size, values);
}
