import { type Dispatch, type SetStateAction, useState } from 'react';
import { isSame } from '@/basics/isSame';

/**
 * The values of a form about something that is held elsewhere. What was touched stays as typed; all
 * else follows what is held, which another device may change. A form that outlives the app gives its state.
 */
export function useTouched<Values extends object>(
  held: Values,
  lasting?: [Partial<Values>, Dispatch<SetStateAction<Partial<Values>>>],
) {
  const own = useState<Partial<Values>>({});
  const [touched, setTouched] = lasting ?? own;
  const names = Object.keys(touched) as (keyof Values)[];
  // Once all of it is held, as after its saving, a later change counts again.
  if (names.length && names.every((name) => isSame(touched[name], held[name]))) setTouched({});
  return {
    values: { ...held, ...touched },
    touched,
    touch: (changed: Partial<Values>) => setTouched((before) => ({ ...before, ...changed })),
    forget: () => setTouched({}),
  };
}
