import type { InitialState } from '@react-navigation/native';
import type { Store } from 'redux';
import { isUnexpired } from '@/basics/clock';
import { appState } from '@/platform/appState';
import { runningBuild } from '@/platform/runningBuild';
import { keptValues } from '@/store/kept';
import type { RootState } from '@/store/records';
import { restored } from '@/store/restore';
import { navigationRef } from './NavigationService';
import { openFormIn, restoreForm } from './openForm';

const DAY_MS = 86_400_000;
const { openForm } = keptValues;

/**
 * Stores the open form while the app is in the background, where the phone may end the app. Returns
 * a function that stops this.
 */
export function followForm(store: Store<RootState>) {
  let isKept = false;
  const follow = () => {
    const form = appState.isActive() ? null : openFormIn(store.getState());
    if (form) openForm.write({ build: runningBuild, at: Date.now(), ...form });
    else if (isKept) openForm.forget();
    isKept = Boolean(form);
  };
  const ends = [
    appState.onChange(follow),
    // In the background, an upload may end, and the form may be closed.
    store.subscribe(follow),
    navigationRef.addListener('state', follow),
  ];
  return () => {
    for (const end of ends) end();
  };
}

/** Restores the form that was open when the phone ended the app, and returns the pages to open. */
export async function restoreFormOfEndedApp(): Promise<InitialState | undefined> {
  const form = await openForm.read();
  if (!form) return undefined;
  // Deleted before it is restored: a form that crashes the app must not do so at each start.
  await openForm.forget();
  const store = await restored;
  if (form.build !== runningBuild || !isUnexpired(form.at + DAY_MS, DAY_MS)) return undefined;
  return restoreForm(form, store);
}
