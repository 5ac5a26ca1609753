import { type CSSProperties, type MouseEvent, type PointerEvent, useRef } from 'react';
import { fromMiddle, type TouchSurfaceProps } from './touchSurfaceProps';
import type { Point } from './zoom';

export default function TouchSurface({ size, onTouch, onWheel, children }: TouchSurfaceProps) {
  const fingers = useRef(new Map<number, Point>());

  const pointOf = ({ clientX, clientY, currentTarget }: MouseEvent) => {
    const { left, top } = currentTarget.getBoundingClientRect();
    return fromMiddle(clientX - left, clientY - top, size);
  };
  const trackFinger = (event: PointerEvent) => {
    fingers.current.set(event.pointerId, pointOf(event));
    onTouch([...fingers.current.values()]);
  };
  const dropFinger = ({ pointerId }: PointerEvent) => {
    if (fingers.current.delete(pointerId)) onTouch([...fingers.current.values()]);
  };

  return (
    <div
      style={surface}
      onPointerDown={(event) => {
        event.currentTarget.setPointerCapture(event.pointerId);
        trackFinger(event);
      }}
      onPointerMove={(event) => fingers.current.has(event.pointerId) && trackFinger(event)}
      onPointerUp={dropFinger}
      onPointerCancel={dropFinger}
      onWheel={(event) => onWheel(Math.exp(-event.deltaY / 400), pointOf(event))}
    >
      {children}
    </div>
  );
}

const surface: CSSProperties = {
  position: 'absolute',
  inset: 0,
  overflow: 'hidden',
  touchAction: 'none',
  userSelect: 'none',
  WebkitUserSelect: 'none',
  cursor: 'grab',
};
