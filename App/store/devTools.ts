import { compose, type UnknownAction } from 'redux';

type Compose = typeof compose;

interface DeveloperTools {
  __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: (settings: object) => Compose;
}

const SECRET = /pass|pin|otp|token|card|cvv|dataTemp/i;

/** Passwords, codes and card numbers travel in actions; the tool shows none of them. */
export const masked = <Value>(value: Value): Value => {
  if (!value || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map(masked) as Value;
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [
      key,
      SECRET.test(key) && field ? '•••' : masked(field),
    ]),
  ) as Value;
};

export const composeEnhancers: Compose =
  (__DEV__ &&
    (globalThis as DeveloperTools).__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.({
      trace: true,
      traceLimit: 25,
      actionSanitizer: (action: UnknownAction) => masked(action),
      stateSanitizer: masked,
    })) ||
  compose;
