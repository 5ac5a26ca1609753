import { AppRegistry } from 'react-native';
import { followBackButton } from './backKey';

/** The keys that a browser answers by itself only on elements of its own, which the app's are not. */
const keys: Record<string, string> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

function pressByKey(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (repeat || !(target instanceof HTMLDivElement)) return;
  if (keys[target.getAttribute('role') ?? ''] !== key) return;
  // The space bar would scroll.
  event.preventDefault();
  target.click();
}

/** Another tab has signed in or out: this one starts anew, or it would keep its own customer. */
function followSignIn({ key }: StorageEvent) {
  if (key === 'access_token') location.reload();
}

export function start() {
  // Written out, so that other builds drop the module together with the branch.
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') require('./sampleDevice');
  // Before the app's own handlers, which keep the event for themselves.
  document.addEventListener('keydown', pressByKey, true);
  globalThis.addEventListener('storage', followSignIn);
  followBackButton();
  AppRegistry.runApplication('Domvela', { rootTag: document.getElementById('root') });
}
