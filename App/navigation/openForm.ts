import type { InitialState, NavigationState } from '@react-navigation/native';
import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { formStates } from '@/kit/page/persistedState';
import { formRecords } from '@/store/kept';
import { type Records, type RootState, restore } from '@/store/records';
import { type Id, isSameId } from '@/types/readers';
import { navigationRef } from './NavigationService';
import type { StackParams } from './params';
import { isOfAnotherCustomer } from './rootRouter';

/** A form that the shopper has begun, with the pages below it. */
export interface OpenForm {
  customer?: Id;
  routes: unknown[];
  values: Record<string, unknown>;
  records: Records;
}

const recordsIn = (state: RootState) =>
  Object.fromEntries(
    Object.entries(formRecords).map(([name, fields]) => {
      const record = entryOf(state as unknown as Records, name);
      return [name, Object.fromEntries(fields.map((field) => [field, entryOf(record, field)]))];
    }),
  );

/** A photo that isn't uploaded yet won't reach the form once the session or the app has ended. */
function withUploadEnded(state: RootState): RootState {
  const { uploadImage, uploadImageError } = state.reviewHandler;
  if (!uploadImage && !uploadImageError) return state;
  const reviewHandler = { ...state.reviewHandler, uploadImageError: 'Silakan tambahkan lagi.' };
  return { ...state, reviewHandler };
}

/** The parameters of these pages may give access to an account, so they are never stored. */
const secretPages = new Set<string>([
  'ValidateOption',
  'ZimoStatic',
] satisfies (keyof StackParams)[]);

type Open = NavigationState['routes'][number];

const isSecretive = ({ name, params }: Open) =>
  secretPages.has(name) || Boolean((params as StackParams['AddEditAddressPage'])?.data?.token);

/** The part of a page's state that reopens it; for the tabs, only the one in front. */
function toOpen({ key, name, params, state }: Open) {
  const tab = state?.routes[state.index ?? 0];
  return tab
    ? { key, name, state: { routes: [{ key: tab.key, name: tab.name }] } }
    : { key, name, params };
}

const valuesOn = ({ key, state }: ReturnType<typeof toOpen>) =>
  [key, state?.routes[0]?.key].flatMap((route) => (route ? formStates.of(route) : []));

/** The topmost form that this customer has begun; null without one. */
export function openFormIn(state: RootState): OpenForm | null {
  const pages = navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined;
  if (!pages) return null;
  const customer = state.auth.user?.customer_id;
  const openPages = pages
    .filter((page) => !isOfAnotherCustomer(page, customer) && !isSecretive(page))
    .map(toOpen);
  const values = openPages.map(valuesOn);
  const routes = openPages.slice(0, values.findLastIndex(({ length }) => length) + 1);
  if (!routes.length) return null;
  return {
    customer,
    routes,
    values: Object.fromEntries(values.flat()),
    records: recordsIn(withUploadEnded(state)),
  };
}

/** Restores a form's values, and returns the pages to open; undefined for another customer. */
export function restoreForm(form: OpenForm, store: Store<RootState>): InitialState | undefined {
  if (!isSameId(form.customer, store.getState().auth.user?.customer_id)) return undefined;
  store.dispatch(restore(form.records));
  formStates.recall(form.values);
  return { routes: form.routes as InitialState['routes'] };
}
