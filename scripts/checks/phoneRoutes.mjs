import { parseArgs } from 'node:util';
import { newPhone, startPhone } from '../nodePhone/startPhone.mjs';
import { openBrowser } from './layout/openBrowser.mjs';
import { textFaults } from './layout/textFaults.mjs';
import { touchFaults } from './layout/touchFaults.mjs';
import { sheets } from './phoneSheets.mjs';

/** How many lines to print for a screen: in a list, all cards have the same faults. */
const MAX_LINES = 12;

/**
 * Each run shows the same dates, which are long ones. Phones and browsers round the width of a text
 * differently, so a date that just fits would make the check fail on some days only.
 */
const DATE = Date.parse('2026-09-28T13:48:00Z');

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

const begin = () =>
  startPhone(system, {
    on: newPhone({
      width: Number(values.width),
      height: Number(values.height),
      hasLargeText: values['large-text'],
      date: DATE,
    }),
  });

async function signIn(phone) {
  await phone.signIn();
  await phone.tap('Home');
}

/** Prints the faults of the screen that the phone shows. */
async function check(phone, place) {
  await phone.scrollThrough();
  const faults = new Set([
    ...phone.errors,
    ...textFaults(phone),
    ...touchFaults(phone),
    ...(await browser.differences(phone)),
  ]);
  if (chosen.length || faults.size)
    console.log(
      [`${place} on ${system}: ${phone.texts().join(' | ')}`, ...faults]
        .slice(0, MAX_LINES)
        .join('\n'),
    );
  if (faults.size) process.exitCode = 1;
}

let phone = await begin();
if (!chosen.length)
  for (const tab of ['Order', 'Profile']) {
    await phone.tap(tab);
    await check(phone, `${tab}, for a guest,`);
  }
await signIn(phone);

const routes = chosen.length ? chosen : phone.routes();
const screens = [
  ...routes.map((route) => [route]),
  ...sheets.filter(([route]) => routes.includes(route)),
];

for (const [route, ...taps] of screens) {
  await phone.open(route);
  for (const name of taps) await phone.tap(name);
  await check(phone, [route, ...taps].join(' > '));
  if (phone.errors.length) {
    // After an error, the app may be in any state: go on with a new phone.
    phone.end();
    phone = await begin();
    await signIn(phone);
  } else while (phone.openRoutes().length > 1) await phone.goBack();
}
await browser.close();
