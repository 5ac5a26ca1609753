import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

/** The shopper switches to another app, or comes back. */
export const turnApp = (state: AppStateStatus) =>
  act(async () => {
    AppState.currentState = state;
    const { calls, results } = jest.mocked(AppState.addEventListener).mock;
    calls.forEach(([, listener], index) => {
      const hasEnded = jest.mocked(results[index]?.value.remove).mock.calls.length > 0;
      if (!hasEnded) listener(state);
    });
  });
