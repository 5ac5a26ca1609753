import { useEffect, useState } from 'react';
import { untilLoaded } from '../loading/untilLoaded';

export interface QrCodeProps {
  value: string;
  /** The length of an edge. */
  size: number;
  /** What a screen reader says. */
  label: string;
}

let library: Promise<typeof import('qrcode')> | undefined;

/** The squares of a code as one path, on a grid as wide as the code with its quiet edge. */
async function drawCode(value: string) {
  library ??= untilLoaded(() => import('qrcode'));
  const { create } = await library;
  const { modules } = create(value, { errorCorrectionLevel: 'M' });
  const squares = Array.from(modules.data, (isDark, index) =>
    isDark ? `M${(index % modules.size) + 2} ${Math.floor(index / modules.size) + 2}h1v1h-1z` : '',
  );
  return { value, d: squares.join(''), grid: modules.size + 4 };
}

/** Undefined until the code is ready. The library that makes codes is loaded with the first one. */
export function useQrCode(value: string) {
  const [drawnCode, setDrawnCode] = useState<Awaited<ReturnType<typeof drawCode>>>();
  useEffect(() => {
    let isWanted = true;
    drawCode(value).then(
      (code) => isWanted && setDrawnCode(code),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [value]);
  return drawnCode?.value === value ? drawnCode : undefined;
}
