import { type KeyboardEvent, useRef, type WheelEvent } from 'react';
import type { TurnedWithoutTouchProps } from './turnedWithoutTouchProps';

/** A wheel that has rested this long turns the next page, in milliseconds. */
const REST = 150;

/** Pages that the wheel and the arrow keys turn. */
export default function TurnedWithoutTouch({ onTurn, children }: TurnedWithoutTouchProps) {
  const lastWheel = useRef(0);
  const turnByWheel = ({ deltaX, deltaY, timeStamp }: WheelEvent) => {
    const hasRested = timeStamp - lastWheel.current > REST;
    lastWheel.current = timeStamp;
    // Sideways the browser moves the pages itself.
    if (hasRested && Math.abs(deltaY) > Math.abs(deltaX)) onTurn(deltaY > 0 ? 1 : -1);
  };
  const turnByKey = ({ key }: KeyboardEvent) => {
    if (key === 'ArrowRight') onTurn(1);
    if (key === 'ArrowLeft') onTurn(-1);
  };
  return (
    <section
      aria-label="Perkenalan"
      style={{ display: 'contents' }}
      onWheel={turnByWheel}
      onKeyDown={turnByKey}
    >
      {children}
    </section>
  );
}
