import { AppState } from 'react-native';

/** Whether the shopper sees the app. */
export const appState = {
  isActive: () => AppState.currentState === 'active',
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
