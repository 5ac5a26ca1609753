import { useState } from 'react';

/** What a screen asks for as soon as it is drawn is already on its way in its first drawing. */
export function useIsComing(isFetching: boolean): boolean {
  const [hasBegun, setHasBegun] = useState(isFetching);
  if (isFetching && !hasBegun) setHasBegun(true);
  return isFetching || !hasBegun;
}
