import type { InitialState, NavigationState } from '@react-navigation/native';
import type { Store } from 'redux';
import { isLasting } from '@/basics/clock';
import { entryOf } from '@/basics/entryOf';
import { formStates } from '@/kit/page/formState';
import { appState } from '@/platform/appState';
import { runningBuild } from '@/platform/runningBuild';
import { awaitedCustomer } from '@/store/awaited';
import { formRecords, keptValues } from '@/store/kept';
import type { Records } from '@/store/keptRows';
import type { RootState } from '@/store/records';
import { putBack, restored } from '@/store/restore';
import { isSameId } from '@/types/readers';
import { navigationRef } from './NavigationService';
import type { StackParams } from './params';
import { isOthersFor } from './rootRouter';

const DAY_MS = 86_400_000;
const { openForm } = keptValues;

const recordsIn = (state: RootState) =>
  Object.fromEntries(
    Object.entries(formRecords).map(([name, fields]) => {
      const record = entryOf(state as unknown as Records, name);
      return [name, Object.fromEntries(fields.map((field) => [field, entryOf(record, field)]))];
    }),
  );

/** What these are opened with may give access to an account, so no phone keeps it. */
const secretive = new Set<string>(['ValidateOption', 'ZimoStatic'] satisfies (keyof StackParams)[]);

type Open = NavigationState['routes'][number];

const isSecretive = ({ name, params }: Open) =>
  secretive.has(name) || Boolean((params as StackParams['AddEditAddressPage'])?.data?.token);

/**
 * A page as a start can open it. Below the pages that begins with the home tab, unless the tab in front has
 * a form.
 */
function toOpen({ key, name, params, state }: Open) {
  const front = state?.routes[state.index ?? 0];
  const tab = front?.key && formStates.of(front.key).length ? front : state?.routes[0];
  return tab
    ? { key, name, state: { routes: [{ key: tab.key, name: tab.name }] } }
    : { key, name, params };
}

const valuesOn = ({ key, state }: ReturnType<typeof toOpen>) =>
  [key, state?.routes[0]?.key].flatMap((route) => (route ? formStates.of(route) : []));

/** The topmost form that this customer has begun, with the pages below it; null without one. */
function formIn(state: RootState) {
  // What is open still belongs to who may sign in again.
  const pages = navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined;
  if (!pages || awaitedCustomer.id() !== undefined) return null;
  const customer = state.auth.user?.customer_id;
  const isOthers = isOthersFor(customer);
  const open = pages.filter((page) => !isOthers(page) && !isSecretive(page)).map(toOpen);
  const values = open.map(valuesOn);
  const routes = open.slice(0, values.findLastIndex(({ length }) => length) + 1);
  if (!routes.length) return null;
  return {
    build: runningBuild,
    at: Date.now(),
    customer,
    routes,
    values: Object.fromEntries(values.flat()),
    records: recordsIn(state),
  };
}

/**
 * The phone may end an app that isn't in front. For that long it keeps the form that is open. Returns what
 * ends this.
 */
export function followForm(store: Store<RootState>) {
  let isKept = false;
  const follow = () => {
    const form = appState.isActive() ? null : formIn(store.getState());
    if (form) openForm.write(form);
    else if (isKept) openForm.forget();
    isKept = Boolean(form);
  };
  const ends = [
    appState.onChange(follow),
    // An upload may end meanwhile, and so may the form itself.
    store.subscribe(follow),
    navigationRef.addListener('state', follow),
  ];
  return () => {
    for (const end of ends) end();
  };
}

/** The pages to begin with where the phone has ended the app behind another one; their form is as it was. */
export async function pagesToFormLeft(): Promise<InitialState | undefined> {
  const form = await openForm.read();
  if (!form) return undefined;
  // First of all: a form that ends the app must not do so at each start.
  await openForm.forget();
  const store = await restored;
  const isOwn = isSameId(form.customer, store.getState().auth.user?.customer_id);
  if (!isOwn || form.build !== runningBuild || !isLasting(form.at + DAY_MS, DAY_MS))
    return undefined;
  putBack(store, form.records);
  formStates.recall(form.values);
  return { routes: form.routes as InitialState['routes'] };
}
