import type { InitialState } from '@react-navigation/native';
import type { Store } from 'redux';
import { isLasting } from '@/basics/clock';
import { appState } from '@/platform/appState';
import { runningBuild } from '@/platform/runningBuild';
import { keptValues } from '@/store/kept';
import type { RootState } from '@/store/records';
import { restored } from '@/store/restore';
import { navigationRef } from './NavigationService';
import { formIn, pagesOf } from './openForm';

const DAY_MS = 86_400_000;
const { openForm } = keptValues;

/**
 * The phone may end an app that isn't in front. For that long it keeps the form that is open. Returns what
 * ends this.
 */
export function followForm(store: Store<RootState>) {
  let isKept = false;
  const follow = () => {
    const form = appState.isActive() ? null : formIn(store.getState());
    if (form) openForm.write({ build: runningBuild, at: Date.now(), ...form });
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
  if (form.build !== runningBuild || !isLasting(form.at + DAY_MS, DAY_MS)) return undefined;
  return pagesOf(form, store);
}
