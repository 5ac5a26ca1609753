import type { Action } from 'redux';
import { network } from '@/platform/network';
import { storage } from '@/platform/storage';
import AddressActions from '@/store/address';
import CartActions from '@/store/cart';
import OtpActions from '@/store/otp';
import type { Callback } from '@/store/storeRecord';
import UserActions from '@/store/user';
import VoucherActions from '@/store/voucher';
import type { SampleState } from '../../backend/state';
import {
  addressForm,
  createCustomerStore,
  otp,
  profileForm,
} from '../../scripts/test/customerStore';
import { hurry } from '../../scripts/test/hurry';

hurry();

const SEEDS = Number(process.env.SEEDS ?? 3);
const FIRST = Number(process.env.SEED ?? 1);
const STEPS = 25;

const { backend, store, signIn, signOut } = createCustomerStore();
const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The same numbers for the same seed. */
function dice(seed: number) {
  let state = seed * 2654435761;
  const roll = () => {
    state = (Math.imul(state ^ (state >>> 15), 0x2c1b3c6d) + 0x6d2b79f5) | 0;
    return ((state ^ (state >>> 13)) >>> 0) / 2 ** 32;
  };
  return {
    roll,
    pick: <One>(all: readonly One[]) => all[Math.floor(roll() * all.length)] as One,
  };
}

type Dice = ReturnType<typeof dice>;

/** What goes wrong on the way of one request. */
const faults = {
  none: (serve) => serve(),
  neverArrives: async () => {
    throw new TypeError('Failed to fetch');
  },
  answerLost: async (serve) => {
    await serve();
    throw new TypeError('Failed to fetch');
  },
  // Within fifteen of the app's seconds. Only for additions the app looks whether they were made.
  workedOnLater: async (serve) => {
    setTimeout(serve, 50 + Math.random() * 680);
    throw new TypeError('Failed to fetch');
  },
  late: async (serve) => {
    const answer = await serve();
    await sleep(400);
    return answer;
  },
  refused: async () => Response.json({ error: true, message: 'Ditolak' }),
  failed: async () => Response.json({ message: 'Kuota sudah habis' }, { status: 500 }),
  overloaded: async () => new Response('', { status: 503 }),
} satisfies Record<string, (serve: () => Promise<Response>) => Promise<Response>>;

/** The requests that add something, by their address or what they say. */
const ADDING = /claim|confirm|address_name|shipping/;

let isOnline = true;
jest.spyOn(network, 'isOnline').mockImplementation(() => isOnline);

function setOnline(isNowOnline: boolean) {
  isOnline = isNowOnline;
  if (isNowOnline) dispatchEvent(new Event('online'));
}

/** Puts faults on the way to the back end while `isOn`. What it refuses once, it always refuses. */
function disturb({ roll, pick }: Dice) {
  const { fetch } = globalThis;
  const refusals = new Map<string, keyof typeof faults | undefined>();
  const refusalOf = (body: string) => {
    if (!refusals.has(body))
      refusals.set(body, roll() < 0.2 ? pick(['refused', 'failed'] as const) : undefined);
    return refusals.get(body);
  };
  const disturbance = {
    isOn: false,
    undo() {
      globalThis.fetch = fetch;
    },
  };
  globalThis.fetch = async (...request) => {
    if (!isOnline) throw new TypeError('Failed to fetch');
    const [address, { method, body } = {}] = request;
    const isChange = method === 'POST';
    const possibleFaults: (keyof typeof faults)[] = ['neverArrives', 'overloaded'];
    if (isChange) possibleFaults.push('answerLost', 'late');
    if (isChange && ADDING.test(`${address} ${body}`)) possibleFaults.push('workedOnLater');
    const isLost = disturbance.isOn && roll() < (isChange ? 0.5 : 0.2);
    const fault =
      (disturbance.isOn && isChange && refusalOf(String(body))) ||
      (isLost ? pick(possibleFaults) : 'none');
    return faults[fault](() => fetch(...request));
  };
  return disturbance;
}

interface Change {
  does: string;
  /** The thing's value after the change. */
  apply: (value: unknown) => unknown;
  /** What its sender was told: null for a success, undefined as long as it hasn't heard. */
  outcome?: string | null;
  /** Its sender has signed out before the end, or the app has tried in vain for 45 seconds. */
  isLeft?: boolean;
}

/** How a kind of change is sent, and what the back end holds of it. */
interface Kind {
  thing: string;
  does: string;
  apply: Change['apply'];
  send: (callback: Callback) => Action;
  valueIn: (state: SampleState, cartId: string) => unknown;
}

const [SOFA, LAMP, WISHED] = ['10000001', '10000002', '10000003'];
const people = { rina: 1001, dewi: 1005 };
type Person = keyof typeof people;

const oneMore = (value: unknown) => Number(value) + 1;

function cartKinds(sku: string, qty_ordered: number): Kind[] {
  const thing = `cart ${sku}`;
  const valueIn: Kind['valueIn'] = ({ carts }, id) =>
    carts[id]?.items.find((line) => line.sku === sku)?.qty_ordered ?? 0;
  const line = { sku, is_checked: true };
  return [
    {
      thing,
      does: `set ${qty_ordered}`,
      apply: () => qty_ordered,
      send: (callback) =>
        CartActions.cartUpdateRequest({ items: [{ ...line, qty_ordered }] }, callback),
      valueIn,
    },
    {
      thing,
      does: 'remove',
      apply: () => 0,
      send: (callback) => CartActions.cartDeleteItemRequest({ items: [{ sku }] }, callback),
      valueIn,
    },
    {
      thing,
      does: 'add',
      apply: oneMore,
      send: (callback) => {
        const items = [{ ...line, qty_ordered: 1, shipping: {} }];
        return CartActions.cartUpdateRequest({ items }, callback);
      },
      valueIn,
    },
  ];
}

function kindsFor(person: Person, { pick }: Dice, n: number): Kind[] {
  const id = people[person];
  const method = pick(['add', 'delete'] as const);
  const deal = pick([801, 802, 803]);
  const type = pick(['online', 'offline'] as const);
  const full_name = `${person} ${n}`;
  return [
    ...cartKinds(SOFA, pick([1, 2, 3, 4])),
    ...cartKinds(LAMP, pick([1, 2, 3, 4])),
    {
      thing: `${person} heart`,
      does: method,
      apply: () => method === 'add',
      send: (callback) => UserActions.userToggleWishlistRequest({ method, sku: WISHED }, callback),
      valueIn: ({ customers }) => customers[id]?.wishlist.includes(WISHED),
    },
    {
      thing: `${person} name`,
      does: full_name,
      apply: () => full_name,
      send: (callback) => UserActions.userUpdate(profileForm(full_name), callback),
      valueIn: ({ customers }) =>
        `${customers[id]?.profile.first_name} ${customers[id]?.profile.last_name}`,
    },
    {
      thing: `${person} address`,
      does: 'add',
      apply: oneMore,
      send: (callback) =>
        AddressActions.addressCreateRequest(addressForm(id, `Rumah ${n}`), callback),
      valueIn: ({ customers }) => customers[id]?.addresses.length,
    },
    {
      thing: `${person} deal ${deal} ${type}`,
      does: 'add',
      apply: oneMore,
      send: (callback) => VoucherActions.claimDealsRequest(deal, type, callback),
      valueIn: ({ wallets }) =>
        [...(wallets[id]?.online ?? []), ...(wallets[id]?.store ?? [])].filter(
          (voucher) =>
            voucher.deals_data?.voucher_deals_id === deal &&
            'vouchercode' in voucher === (type === 'offline'),
        ).length,
    },
    {
      thing: `${person} points`,
      does: 'add',
      apply: oneMore,
      send: (callback) => {
        const choice = { point_redeem: 500, otp, skip_cart: true } as const;
        return OtpActions.otpVerifyVoucherRedeemOnlineRequest(choice, callback);
      },
      valueIn: ({ wallets }) =>
        wallets[id]?.online.filter(({ voucher_type }) => voucher_type === 'Redeem').length ?? 0,
    },
  ];
}

const isWaiting = ({ outcome, isLeft }: Change) => outcome === undefined && !isLeft;

/** Whether nobody could be told for sure how the change has ended. */
const isUnsure = ({ outcome, isLeft }: Change) => isLeft || outcome?.includes('Silakan periksa');

/** What the back end may hold of a thing, by what the senders of its changes were told in turn. */
function possibleValues(before: unknown, changes: Change[]): unknown[] {
  let values = new Set([before]);
  const unsureChanges: Change[] = [];
  for (const change of changes) {
    if (isUnsure(change)) unsureChanges.push(change);
    else if (change.outcome === null) values = new Set([...values].map(change.apply));
    for (const { apply } of unsureChanges) values = new Set([...values, ...[...values].map(apply)]);
  }
  return [...values];
}

test.each(Array.from({ length: SEEDS }, (_, index) => FIRST + index))(
  'what the sender of each change was told is what the back end holds (seed %d)',
  async (seed) => {
    const chance = dice(seed);
    const kinds = new Map<string, Kind>();
    const changes: (Change & { thing: string })[] = [];
    const disturbance = disturb(chance);
    let person: Person = 'rina';
    const enter = async (nextPerson: Person) => {
      disturbance.isOn = false;
      setOnline(true);
      await signIn(`${nextPerson}@example.test`);
      person = nextPerson;
      disturbance.isOn = true;
    };
    await enter('rina');
    disturbance.isOn = false;
    await new Promise((resolve) => {
      const items = [{ sku: SOFA, qty_ordered: 1, is_checked: true }];
      store.dispatch(CartActions.cartUpdateRequest({ items }, resolve));
    });
    const phone = (name: Person) => `08120000${String(people[name] - 1000).padStart(4, '0')}`;
    const look = async () =>
      [await backend.data(), String(await storage.getItem('minicart_id'))] as const;
    const before = await look();
    let isFirstCart = true;
    disturbance.isOn = true;

    for (let step = 0; step < STEPS; step += 1) {
      const luck = chance.roll();
      if (luck < 0.1) setOnline(!isOnline);
      else if (luck < 0.15) {
        await signOut();
        for (const change of changes) change.isLeft ||= change.outcome === undefined;
        await enter(chance.pick(['rina', 'dewi']));
      } else if (luck < 0.18) {
        // The shopper enters a store or leaves it: what is in the cart stays behind.
        store.dispatch(CartActions.cartDeleteRequest());
        for (const change of changes) if (change.thing.startsWith('cart')) change.thing = 'left';
        isFirstCart = false;
      } else if (luck < 0.4) await sleep(chance.roll() * 500);
      else {
        const kind = chance.pick(kindsFor(person, chance, step));
        const change: (typeof changes)[number] = { ...kind };
        const isPurchase = /points|deal/.test(kind.thing);
        // A voucher's button is busy until its change has ended.
        if (isPurchase && changes.some((each) => each.thing === kind.thing && isWaiting(each)))
          continue;
        if (kind.thing.endsWith('points'))
          await backend.patch({ codes: { [`${phone(person)}:redeemVoucherOnline`]: true } });
        kinds.set(kind.thing, kind);
        changes.push(change);
        const begunAt = Date.now();
        store.dispatch(
          kind.send((failure) => {
            change.outcome = failure;
            change.isLeft ||= failure !== null && Date.now() - begunAt > 45_000;
          }),
        );
      }
    }
    disturbance.isOn = false;
    setOnline(true);
    for (let wait = 0; wait < 100 && changes.some(isWaiting); wait += 1) await sleep(100);
    expect(changes.filter(isWaiting)).toEqual([]);
    // The back end may still work on requests whose answers were lost.
    for (let wait = 0; wait < 3; wait += 1) await sleep(500);
    disturbance.undo();
    const after = await look();
    for (const [thing, kind] of kinds) {
      const ownChanges = changes.filter((change) => change.thing === thing);
      const outcomes = ownChanges
        .map((each) => `${each.does}: ${each.outcome}${each.isLeft ? ' (left)' : ''}`)
        .join('; ');
      const now = kind.valueIn(...after);
      const firstValue = thing.startsWith('cart') && !isFirstCart ? 0 : kind.valueIn(...before);
      expect({
        thing,
        outcomes,
        now,
        possible: possibleValues(firstValue, ownChanges),
      }).toEqual({
        thing,
        outcomes,
        now,
        possible: expect.arrayContaining([now]),
      });
    }
  },
);
