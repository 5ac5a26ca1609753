import { useRef } from 'react';
import type { CodeScannerProps } from './codeScannerProps';

const OUT_OF_VIEW = 2000;

/**
 * The camera reports a code many times a second. This passes it on once, and again only after it
 * was out of view or the scanner was paused.
 */
export function useFreshCodes({ onScan, paused }: CodeScannerProps) {
  const inView = useRef({ text: '', at: 0 });
  return (text: string) => {
    const before = inView.current;
    const at = Date.now();
    inView.current = { text: paused ? '' : text, at };
    const isSame = text === before.text && at - before.at < OUT_OF_VIEW;
    if (text && !paused && !isSame) onScan(text);
  };
}
