import type { TurnedWithoutTouchProps } from './turnedWithoutTouchProps';

/** A finger moves the pages themselves. */
export default function TurnedWithoutTouch({ children }: TurnedWithoutTouchProps) {
  return children;
}
