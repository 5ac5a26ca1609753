import { compose, type UnknownAction } from 'redux';

type Compose = typeof compose;

interface DeveloperTools {
  __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: (settings: object) => Compose;
}

const SECRET = /pass|(^|_)pin|otp|token|card|cvv|dataTemp/i;
const HIDDEN = '•••';

/** The types of actions whose `data` may be a token or a code itself. */
const SECRET_TYPES = /LOGIN|OTP/;

/** Passwords, codes and card numbers travel in actions; the tool shows none of them. */
const mask = <Value>(value: Value): Value => {
  if (!value || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map(mask) as Value;
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [
      key,
      SECRET.test(key) && field ? HIDDEN : mask(field),
    ]),
  ) as Value;
};

const maskAction = (action: UnknownAction) =>
  SECRET_TYPES.test(action.type) && typeof action.data === 'string'
    ? { ...action, data: HIDDEN }
    : mask(action);

export const composeEnhancers: Compose =
  (__DEV__ &&
    (globalThis as DeveloperTools).__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.({
      trace: true,
      traceLimit: 25,
      actionSanitizer: maskAction,
      stateSanitizer: mask,
    })) ||
  compose;
