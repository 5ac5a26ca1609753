import { isDeepStrictEqual } from 'node:util';
import { startPhone } from '../../nodePhone/startPhone.mjs';

const EMAIL = 'rina@example.test';

/** How guests get to the sign-in, even if somebody is signed in. */
const toSignIn = [{ tap: 'Profile' }, { tap: 'Logout' }, { tap: 'Masuk di sini' }];
const signIn = {
  type: { 'Email atau nomor HP': EMAIL, 'Kata sandi': 'rumahku123' },
  tap: 'Masuk',
};
/** What everybody does where it is offered. The app sends another code after 90 seconds. */
const anywhere = [
  { tap: 'Coba Lagi' },
  { tap: 'Re-Login Now' },
  { see: 'Kode OTP salah', afterMs: 90_000, tap: 'Kirim Ulang' },
];
/** They close dialogs that Android's back button doesn't close. */
const dialogExits = ['Batalkan', 'Tinggalkan'];

/** How long the shopper looks at a screen before the next step. */
const LOOK_MS = 2000;
/** After so many looks at a screen without a next step, the shopper goes back. */
const PATIENCE = 5;
/** After so many looks in all, the shopper is stuck. */
const MAX_LOOKS = 60;
/** After this time, no answer is late any more, and the app has found out about lost ones. */
const SETTLING_MS = 60_000;

const stepsOf = ({ isForGuests, steps }) =>
  isForGuests ? [...toSignIn, ...steps, ...anywhere] : [...steps, signIn, ...anywhere];

const nameOf = ({ open, tap, type = {}, act }) =>
  String(open ?? tap ?? (Object.keys(type).join() || act.name));

const fits = (phone, { see, open, type = {}, tap }) =>
  (!see || phone.has('text', see)) &&
  (!open || phone.openRoutes().length === 1) &&
  Object.keys(type).every((field) => phone.has('field', field)) &&
  (!tap || phone.has('button', tap));

async function prepareStep(phone, { afterMs = 0, first = [] }) {
  await phone.wait(afterMs);
  for (const name of first)
    if (phone.has('button', name) && !phone.has('chosen', name)) await phone.tap(name);
}

/** Does what counts of a step, as far as the screen still offers it. */
async function doStep(phone, step, { hasTypos, isDouble } = {}) {
  const { open, type = {}, typo, tap, act } = step;
  if (open) await phone.open(open);
  for (const [field, text] of Object.entries({ ...type, ...(hasTypos && typo) })) {
    if (!phone.has('field', field)) continue;
    // The app doesn't check the same code twice in a row.
    await phone.type(field, '');
    // The answer to an earlier tap may come late, and open the next page meanwhile.
    if (phone.has('field', field)) await phone.type(field, text);
  }
  if (tap && phone.has('button', tap)) await phone.tap(tap, isDouble ? 2 : 1);
  await act?.(phone);
}

async function goBack(phone) {
  const exit = dialogExits.find((name) => phone.has('button', name));
  await (exit ? phone.tap(exit) : phone.pressBack());
}

/** A dialog may stay open until its answer has come. */
async function goBackToTabs(phone) {
  for (let looks = 0; looks < 2 * PATIENCE && phone.openRoutes().length > 1; looks += 1) {
    await goBack(phone);
    await phone.wait(LOOK_MS);
  }
}

/** A phone on which the app runs and the camera gives photos. */
async function startApp(on) {
  const phone = await startPhone('android', { on, hasSocialAccounts: true });
  phone.setCamera('gives');
  return phone;
}

/** An account with an order under way can't be closed. */
async function endOrders({ backend }) {
  const { orders } = await backend.data();
  const underWay = Object.keys(orders).filter((id) => orders[id].status === 'processing');
  const ended = underWay.map((id) => [id, { status: 'complete' }]);
  await backend.patch({ orders: Object.fromEntries(ended) });
}

const resultOf = async ({ read }, { backend }) => read(await backend.data());

/** Says so if the back end holds something else than expected. */
async function faultsOf(flow, expected, network) {
  const result = await resultOf(flow, network);
  return isDeepStrictEqual(result, expected)
    ? []
    : [`The result is ${JSON.stringify(result)}, not ${JSON.stringify(expected)}`];
}

/**
 * Walks a flow, with a detour at one step. A shopper who gives the flow up there does `otherFlow`
 * instead. Resolves to the names of the steps that were done, and to what went wrong.
 */
export async function walk({ flow, step, detour, otherFlow }) {
  let phone = await startApp();
  const { network } = phone;
  await endOrders(network);
  if (!flow.isForGuests) {
    await phone.signIn(EMAIL);
    await phone.tap('Home');
  }
  const resultBefore = await resultOf(flow, network);

  const path = [];
  const faults = [];
  let currentFlow = flow;
  let isDisturbed = false;
  let idleLooks = 0;

  async function makeDetour() {
    isDisturbed = true;
    path.push('(detour)');
    await detour.disturb({
      phone,
      act: () => doStep(phone, step, detour),
      async restart() {
        faults.push(...phone.errors);
        phone = await startApp(phone.end());
      },
    });
    if (!detour.givesUp) return;
    currentFlow = otherFlow;
    await goBackToTabs(phone);
  }

  async function goOn() {
    const next = stepsOf(currentFlow).findLast((each) => fits(phone, each));
    idleLooks = next ? 0 : idleLooks + 1;
    if (next) {
      path.push(nameOf(next));
      await prepareStep(phone, next);
      await (next === step && !isDisturbed ? makeDetour() : doStep(phone, next));
    } else if (idleLooks > PATIENCE) {
      idleLooks = 0;
      path.push('back');
      await goBack(phone);
    }
    await phone.wait(LOOK_MS);
  }

  for (let looks = 0; looks < MAX_LOOKS; looks += 1) {
    if (isDeepStrictEqual(await resultOf(currentFlow, network), currentFlow.result)) break;
    await goOn();
  }
  await phone.wait(SETTLING_MS);

  faults.push(...phone.errors, ...(await faultsOf(currentFlow, currentFlow.result, network)));
  if (currentFlow !== flow) faults.push(...(await faultsOf(flow, resultBefore, network)));
  if (!isDisturbed) faults.push('The walk ended before the step with the detour');
  if (faults.length) faults.push(`The screen shows: ${phone.texts().join(' | ')}`);
  phone.end();
  return { path, faults };
}
