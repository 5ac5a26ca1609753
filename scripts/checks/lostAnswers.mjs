import { startPhone } from '../nodePhone/startPhone.mjs';

const CASH_OUT = '/api/domvela/voucher/cash-out';

/** The texts on the screen half a minute after a cash-out was sent over a disturbed connection. */
async function cashOut(system, password, disturb) {
  const phone = await startPhone(system);
  await phone.signIn();
  await phone.open('RefundVoucherPage');
  await phone.type('Kata Sandi Domvela', password);
  await phone.tap(/sesuai dan benar/);
  await disturb(phone.network);
  await phone.tap('Cairkan');
  await phone.wait(30_000);
  phone.end();
  return phone.texts();
}

const isDone = (texts) => texts.includes('Selesai');

for (const system of ['android', 'ios']) {
  const refused = await cashOut(system, 'wrong', (network) => {
    network.breaksOff = ({ path }) => path === CASH_OUT;
  });
  const lost = await cashOut(system, 'rumahku123', async (network) => {
    network.setState({ isInternetReachable: false });
    await network.backend.lose(CASH_OUT);
  });
  const faults = [
    isDone(refused) && ['The app takes a refusal that broke off for a success', refused],
    !isDone(lost) && ['The app takes a change whose answer was lost for a failure', lost],
  ].filter(Boolean);
  for (const [fault, texts] of faults) console.log(`${fault} on ${system}: ${texts.join(' | ')}`);
  if (faults.length) process.exitCode = 1;
}
