import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { isSame } from '@/basics/isSame';
import { customerSession } from '@/http/customerSession';

type Values = Map<string, unknown>;

/** The form values of open pages, by the key of the page's route, a slash and the value's name. */
const openValues: Values = new Map();
/** The values of forms that are being restored, until their pages are rendered again. */
let restoredValues: Values = new Map();

customerSession.onEnd(() => restoredValues.clear());

export const formStates = {
  /** All that was typed and chosen on the page with this route. */
  of: (route: string) =>
    [...restoredValues, ...openValues].filter(([key]) => key.startsWith(`${route}/`)),
  recall(values: Record<string, unknown>) {
    restoredValues = new Map(Object.entries(values));
  },
  isRestoring: () => restoredValues.size > 0,
};

/**
 * Like `useState`, for what a shopper has typed or chosen in a form. The value comes back after the
 * phone has ended the app in the background, or when a customer whose session has expired signs in
 * again. Only for what can be written as JSON, and never for a secret.
 */
export function usePersistedState<Value>(name: string, getInitial: () => Value) {
  const key = `${useContext(NavigationRouteContext)?.key}/${name}`;
  const state = useState(() =>
    restoredValues.has(key) ? (restoredValues.get(key) as Value) : getInitial(),
  );
  const [value] = state;
  const isUntouched = isSame(value, getInitial());
  useEffect(() => {
    restoredValues.delete(key);
    if (!isUntouched) openValues.set(key, value);
    return () => {
      openValues.delete(key);
    };
  }, [key, value, isUntouched]);
  return state;
}
