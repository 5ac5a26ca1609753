import { useRef } from 'react';
import type { CodeScannerProps } from './codeScannerProps';

const SAME_CODE_AGAIN = 2000;

/** The camera reports a code many times a second; this passes it on once. */
export function useFreshCodes({ onScan, paused }: CodeScannerProps) {
  const newest = useRef({ text: '', at: 0 });
  return (text: string) => {
    const at = Date.now();
    const isSame = text === newest.current.text && at - newest.current.at < SAME_CODE_AGAIN;
    if (paused || !text || isSame) return;
    newest.current = { text, at };
    onScan(text);
  };
}
