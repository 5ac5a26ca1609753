import { AppState } from 'react-native';
import { isUnexpired } from '@/basics/clock';

/** Longer than a look at a message, shorter than any payment in a wallet app. */
const LONG_MS = 8_000;

let leftAt = Date.now();
let longAbsences = 0;
AppState.addEventListener('change', (state) => {
  if (state !== 'active') leftAt = Date.now();
  else if (!isUnexpired(leftAt + LONG_MS, LONG_MS)) longAbsences += 1;
});

/** Whether the shopper sees the app. */
export const appState = {
  isActive: () => AppState.currentState === 'active',
  /**
   * How often the shopper has come back after long enough to have changed something elsewhere. A
   * count, as the phone's clock may be put back.
   */
  longAbsences: () => longAbsences,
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
