import { AppState } from 'react-native';

let returnedAt = 0;
AppState.addEventListener('change', (state) => {
  if (state === 'active') returnedAt = Date.now();
});

/** Whether the shopper sees the app. */
export const appState = {
  isActive: () => AppState.currentState === 'active',
  /** When the shopper last came back from another app. */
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
