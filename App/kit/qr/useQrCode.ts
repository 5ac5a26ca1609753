import { create } from 'qrcode';
import { useDeferredValue } from 'react';

export interface QrCodeProps {
  value: string;
  /** The length of an edge. */
  size: number;
  /** What a screen reader says. */
  label: string;
}

/**
 * The squares of a code as one path, on a grid as wide as the code with its quiet edge. Undefined if
 * the value can't be a code: it is empty or too long.
 */
function drawCode(value: string) {
  try {
    const { modules } = create(value, { errorCorrectionLevel: 'M' });
    const squares = Array.from(modules.data, (isDark, index) =>
      isDark
        ? `M${(index % modules.size) + 2} ${Math.floor(index / modules.size) + 2}h1v1h-1z`
        : '',
    );
    return { d: squares.join(''), grid: modules.size + 4 };
  } catch {
    return undefined;
  }
}

/**
 * Undefined at first: a slow phone needs a moment for each code, so the page around them shows before
 * they are drawn. A code that is renewed stays until the new one is drawn.
 */
export function useQrCode(value: string) {
  const drawnValue = useDeferredValue(value, '');
  return drawCode(drawnValue);
}
