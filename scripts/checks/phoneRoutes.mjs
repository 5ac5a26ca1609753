import { startPhone } from '../nodePhone/startPhone.mjs';

const [system, ...chosen] = process.argv.slice(2);

async function begin() {
  const phone = await startPhone(system);
  await phone.signIn();
  return phone;
}

let phone = await begin();
for (const route of chosen.length ? chosen : phone.routes()) {
  await phone.open(route);
  const errors = [...new Set(phone.errors)];
  if (chosen.length || errors.length)
    console.log([`${route} on ${system}: ${phone.texts().join(' | ')}`, ...errors].join('\n'));
  if (!errors.length) await phone.goBack();
  else {
    process.exitCode = 1;
    // Who knows what state the app is in.
    phone.end();
    phone = await begin();
  }
}
