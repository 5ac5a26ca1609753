import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { isSame } from '@/basics/isSame';
import { customerVisit } from '@/http/visit';

type Values = Map<string, unknown>;

/** What the parts of open pages hold: by the key of the page's route, a slash and their own name for it. */
const held: Values = new Map();
/** What they held when their pages were ended, until they are drawn again. */
let recalled: Values = new Map();

customerVisit.onEnd(() => recalled.clear());

export const formStates = {
  /** All that was typed and chosen on the page with this route. */
  of: (route: string) => [...recalled, ...held].filter(([place]) => place.startsWith(`${route}/`)),
  recall(values: Record<string, unknown>) {
    recalled = new Map(Object.entries(values));
  },
};

/**
 * Like `useState`, for what a shopper has typed or chosen in a form: it is there again when the phone has
 * ended the app behind another one, or the back end the sign-in. Only for what can be written as JSON, and
 * never for a secret.
 */
export function useFormState<Value>(name: string, first: () => Value) {
  const place = `${useContext(NavigationRouteContext)?.key}/${name}`;
  const state = useState(() => (recalled.has(place) ? (recalled.get(place) as Value) : first()));
  const [value] = state;
  const isUntouched = isSame(value, first());
  useEffect(() => {
    recalled.delete(place);
    if (!isUntouched) held.set(place, value);
    return () => {
      held.delete(place);
    };
  }, [place, value, isUntouched]);
  return state;
}
