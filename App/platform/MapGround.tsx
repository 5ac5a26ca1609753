import { type PointerEvent, useRef } from 'react';
import type { Position } from './types';

export interface MapWindow {
  width: number;
  height: number;
  center: Position;
  /** How many pixels a degree takes. */
  perDegree: number;
}

interface Props {
  window: MapWindow;
  line?: { points: { x: number; y: number }[]; color: string; width?: number };
  onPress?: (position: Position) => void;
  onMove: (center: Position) => void;
  onMoved?: (center: Position) => void;
}

const BLOCK = 0.004;
const A_TAP = 6;
const PARK = '#D9E8CF';

/** Streets at fixed degrees, so that they move with the map; every fourth one is wide. */
function streets(middle: number, length: number, perDegree: number) {
  const first = Math.floor((middle - length / 2 / perDegree) / BLOCK);
  const last = Math.floor((middle + length / 2 / perDegree) / BLOCK);
  return Array.from({ length: Math.min(200, Math.max(0, last - first + 1)) }, (_, index) => {
    const number = first + index;
    return {
      number,
      at: length / 2 + (number * BLOCK - middle) * perDegree,
      width: number % 4 === 0 ? 8 : 3,
    };
  });
}

export default function MapGround({ window, line, onPress, onMove, onMoved }: Props) {
  const drag = useRef<{ x: number; y: number; center: Position; far: boolean } | null>(null);
  const { width, height, center, perDegree } = window;
  const across = streets(center.longitude, width, perDegree);
  const down = streets(-center.latitude, height, perDegree);

  const centerAt = ({ clientX, clientY }: PointerEvent): Position | null => {
    if (!drag.current) return null;
    return {
      latitude: drag.current.center.latitude + (clientY - drag.current.y) / perDegree,
      longitude: drag.current.center.longitude - (clientX - drag.current.x) / perDegree,
    };
  };

  const move = (event: PointerEvent) => {
    const from = drag.current;
    const next = centerAt(event);
    if (!from || !next) return;
    from.far ||= Math.hypot(event.clientX - from.x, event.clientY - from.y) > A_TAP;
    if (from.far) onMove(next);
  };

  const end = (event: PointerEvent<SVGSVGElement>) => {
    const next = centerAt(event);
    const wasMove = drag.current?.far;
    drag.current = null;
    if (!next) return;
    if (wasMove) {
      onMoved?.(next);
      return;
    }
    const { left, top } = event.currentTarget.getBoundingClientRect();
    onPress?.({
      latitude: center.latitude - (event.clientY - top - height / 2) / perDegree,
      longitude: center.longitude + (event.clientX - left - width / 2) / perDegree,
    });
  };

  return (
    <svg
      aria-hidden="true"
      width={width}
      height={height}
      style={{ touchAction: 'none', cursor: 'grab' }}
      onPointerDown={(event) => {
        event.currentTarget.setPointerCapture(event.pointerId);
        drag.current = { x: event.clientX, y: event.clientY, center, far: false };
      }}
      onPointerMove={move}
      onPointerUp={end}
    >
      {across.flatMap((column) =>
        down
          .filter(({ number }) => (column.number * 7 + number * 3) % 17 === 0)
          .map((row) => (
            <rect
              key={`${column.number} ${row.number}`}
              x={column.at}
              y={row.at}
              width={BLOCK * perDegree}
              height={BLOCK * perDegree}
              fill={PARK}
            />
          )),
      )}
      <g stroke="white">
        {across.map(({ number, at, width: wide }) => (
          <line key={number} x1={at} x2={at} y1={0} y2={height} strokeWidth={wide} />
        ))}
        {down.map(({ number, at, width: wide }) => (
          <line key={number} x1={0} x2={width} y1={at} y2={at} strokeWidth={wide} />
        ))}
      </g>
      {line && (
        <polyline
          points={line.points.map(({ x, y }) => `${x},${y}`).join(' ')}
          fill="none"
          stroke={line.color}
          strokeWidth={line.width ?? 3}
          strokeLinejoin="round"
        />
      )}
    </svg>
  );
}
