import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { newPhone, startPhone } from '../nodePhone/startPhone.mjs';
import { openDrawer } from './phonePicture.mjs';

/** Applies `act` to the control with this name, or else to one whose name contains it. */
const byName = (act) => async (name) => {
  const part = new RegExp(name.replace(/[^\w\s]/g, '\\$&'));
  await act(name).catch(() => act(part));
};

const actsOn = (phone) => ({
  tap: byName(phone.tap),
  type(value) {
    const [label, ...rest] = value.split('=');
    return byName((name) => phone.type(name, rest.join('=')))(label);
  },
  async see(words) {
    for (let tries = 0; !phone.texts().join(' ').includes(words); tries += 1) {
      if (tries > 50) throw new Error(`There is no "${words}" in: ${phone.texts().join(' | ')}`);
      await phone.wait(200);
    }
  },
  // The app starts on this route.
  open: async (route) => route === 'Homepage' || phone.open(route),
  scroll: (points) => phone.scroll(Number(points)),
  wait: (ms) => phone.wait(Number(ms)),
});

/** Saves pictures of routes of the release, each after these steps. */
export async function lookOnPhone(names, steps, size, values) {
  const [account] = values['sign-in'] ?? [];
  const start = async () => {
    const on = newPhone({
      ...size,
      hasLargeText: values['large-text'],
      isNew: values['first-launch'],
    });
    const phone = await startPhone(values.phone, { on });
    if (account) {
      await phone.signIn(account);
      await phone.tap('Home');
    }
    const { refuse, delay } = values;
    if (refuse) await phone.network.backend.rule({ path: refuse, status: 500 });
    if (delay) phone.network.delayMs = Number(delay);
    return phone;
  };
  let phone = await start();
  const drawer = await openDrawer(phone.network.load);
  const target = names.at(-1);
  const isFile = target.endsWith('.png');
  if (!isFile) mkdirSync(target, { recursive: true });
  const routes = names.length > 1 ? names.slice(0, -1) : phone.routes();
  const otherSteps = steps.filter(({ name }) => name !== 'sign-in');
  const isPlain = !otherSteps.length && !values.full && !values['first-launch'];

  for (const route of routes) {
    const file = isFile ? target : join(target, `${route}-${values.phone}.png`);
    const errors = new Set();
    try {
      const act = actsOn(phone);
      await act.open(route);
      for (const { name, value } of otherSteps) await act[name](value);
      if (values.full) await phone.showAll();
    } catch (error) {
      errors.add(error.message);
    }
    await drawer.draw(phone, file);
    for (const error of phone.errors) errors.add(error);
    console.log([`${route} → ${file}`, ...errors].join('\n'));
    if (errors.size) process.exitCode = 1;
    if (!errors.size && isPlain) await phone.goBack();
    else if (route !== routes.at(-1)) {
      // After steps or errors, any screen may be open: go on with a new phone.
      phone.end();
      phone = await start();
    }
  }
  await drawer.close();
}
