import { AppState } from 'react-native';

/** Longer than a look at a message, shorter than any payment in a wallet app. */
const LONG_MS = 8_000;

let leftAt = Date.now();
let returnedAt = 0;
AppState.addEventListener('change', (state) => {
  const now = Date.now();
  if (state !== 'active') leftAt = now;
  else if (now - leftAt >= LONG_MS) returnedAt = now;
});

/** Whether the shopper sees the app. */
export const appState = {
  isActive: () => AppState.currentState === 'active',
  /** When the shopper last came back after long enough to have changed something elsewhere. */
  returnedAt: () => returnedAt,
  onChange(listener: (isActive: boolean) => void) {
    let wasActive = appState.isActive();
    const subscription = AppState.addEventListener('change', (state) => {
      const isActive = state === 'active';
      if (isActive !== wasActive) listener(isActive);
      wasActive = isActive;
    });
    return () => subscription?.remove();
  },
};
