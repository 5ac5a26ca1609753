import { parseArgs } from 'node:util';
import { newPhone, startPhone } from '../nodePhone/startPhone.mjs';
import { openBrowser } from './layout/openBrowser.mjs';
import { textFaults } from './layout/textFaults.mjs';
import { touchFaults } from './layout/touchFaults.mjs';
import { sheets } from './phoneSheets.mjs';

/** What is wrong with all cards of a list is said of the first ones. */
const MOST = 12;

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    width: { type: 'string', default: '390' },
    height: { type: 'string', default: '844' },
    'large-text': { type: 'boolean' },
  },
});
const [system, ...chosen] = positionals;
const browser = await openBrowser();

async function begin() {
  const on = newPhone({
    width: Number(values.width),
    height: Number(values.height),
    hasLargeText: values['large-text'],
  });
  const phone = await startPhone(system, { on });
  await phone.signIn();
  await phone.tap('Home');
  return phone;
}

let phone = await begin();
const routes = chosen.length ? chosen : phone.routes();
const opened = [
  ...routes.map((route) => [route]),
  ...sheets.filter(([route]) => routes.includes(route)),
];

for (const [route, ...taps] of opened) {
  await phone.open(route);
  for (const name of taps) await phone.tap(name);
  if (!taps.length) await phone.scrollThrough();
  const faults = new Set([
    ...phone.errors,
    ...textFaults(phone),
    ...touchFaults(phone),
    ...(await browser.differences(phone)),
  ]);
  if (chosen.length || faults.size) {
    const place = [route, ...taps].join(' > ');
    console.log(
      [`${place} on ${system}: ${phone.texts().join(' | ')}`, ...faults].slice(0, MOST).join('\n'),
    );
  }
  if (faults.size) process.exitCode = 1;
  if (phone.errors.length) {
    // Who knows what state the app is in.
    phone.end();
    phone = await begin();
  } else while (phone.openRoutes().length > 1) await phone.goBack();
}
await browser.close();
