import { storage } from '@/platform/storage';
import CartActions from '@/store/cart';
import type { LineChange } from '@/types/cart';
import { createTestStore } from '../../scripts/test/appStore';

const { backend, store } = createTestStore();
const SOFA = '10000001';
const TABLE = '10000002';

const { setImmediate: realSetImmediate } = globalThis;
beforeAll(
  () => void jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'performance'] }),
);

async function pass(seconds: number) {
  for (let tenths = 0; tenths < 10 * seconds; tenths += 1) {
    for (let steps = 0; steps < 12; steps += 1) await new Promise(realSetImmediate);
    jest.advanceTimersByTime(100);
  }
}

/** Numbers below 1, the same ones for the same seed. */
function chances(seed: number) {
  let lastValue = seed * 7919;
  return () => {
    lastValue = (Math.imul(lastValue, 1664525) + 1013904223) | 0;
    return (lastValue >>> 0) / 2 ** 32;
  };
}

interface Change {
  line: LineChange;
  failure?: string | null;
}

function change(line: LineChange): Change {
  const sentChange: Change = { line };
  const hear = (failure: string | null) => {
    sentChange.failure = failure;
  };
  store.dispatch(CartActions.cartUpdateRequest({ items: [line] }, hear));
  return sentChange;
}

/** What the shopper knows of a line: nothing of a value that was called "not saved". */
function knownOf(sku: string, changes: Change[]) {
  let quantity: number | undefined;
  let isTicked: boolean | undefined;
  for (const { line, failure } of changes.filter((each) => each.line.sku === sku)) {
    const { qty_ordered, is_checked, shipping } = line;
    const before = shipping ? quantity : 0;
    if (qty_ordered)
      quantity = failure === null && before !== undefined ? before + qty_ordered : undefined;
    if (is_checked !== undefined) isTicked = failure === null ? is_checked : undefined;
  }
  return {
    sku,
    ...(quantity && { qty_ordered: quantity }),
    ...(isTicked !== undefined && { is_checked: isTicked }),
  };
}

/** Six changes that overlap, most of them with an answer that is lost or late. */
async function walk(seed: number) {
  const chance = chances(seed);
  await backend.reset();
  await storage.removeItem('minicart_id');
  const changes = [SOFA, TABLE].map((sku) => change({ sku, qty_ordered: 1, is_checked: false }));
  await pass(1);
  for (let steps = 0; steps < 6; steps += 1) {
    const luck = chance();
    const rule = { path: '/api/domvela/cart/minicart/items', times: 1, delayMs: 3000 * chance() };
    if (luck < 0.5) await backend.rule({ ...rule, drop: true, isServed: luck < 0.3 });
    else if (luck < 0.7) await backend.rule({ ...rule, delayMs: 9000 + rule.delayMs });
    const sku = chance() < 0.7 ? SOFA : TABLE;
    const kind = chance();
    const number = Math.ceil(4 * chance());
    if (kind < 0.4) changes.push(change({ sku, qty_ordered: number }));
    else if (kind < 0.7) changes.push(change({ sku, is_checked: number > 2 }));
    else changes.push(change({ sku, qty_ordered: 1, is_checked: true, shipping: {} }));
    await pass(4 * chance());
  }
  await backend.clearRules();
  await pass(120);
  const [cart] = Object.values((await backend.data()).carts);
  return { changes, items: cart?.items };
}

test('whatever overlaps on a bad connection, the cart holds what the shopper was told', async () => {
  for (let seed = 1; seed <= 40; seed += 1) {
    const { changes, items } = await walk(seed);
    const knownItems = [SOFA, TABLE].map((sku) => knownOf(sku, changes));
    expect({ seed, items }).toMatchObject({ seed, items: knownItems });
  }
}, 60_000);
