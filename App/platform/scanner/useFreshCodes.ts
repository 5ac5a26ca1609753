import { useEffect, useRef } from 'react';
import type { CodeScannerProps } from './codeScannerProps';

const OUT_OF_VIEW = 3000;

const isQrCode = (format: string) => /qr/i.test(format);

/**
 * The camera reports all codes, many times a second. This passes on those of the wanted kind, each
 * once, and again only after it was out of view. While the camera rests, the last one counts as in
 * view: who comes back from a product still holds the phone to it.
 */
export function useFreshCodes({ kind, isOn, paused, onScan }: CodeScannerProps) {
  const inView = useRef({ text: '', at: 0 });
  useEffect(() => {
    if (isOn) inView.current.at = Date.now();
  }, [isOn]);
  return (text: string, format: string) => {
    if (!text || isQrCode(format) !== (kind === 'qrcode')) return;
    const at = Date.now();
    const isSame = text === inView.current.text && at - inView.current.at < OUT_OF_VIEW;
    if (paused && !isSame) return;
    inView.current = { text, at };
    if (!isSame) onScan(text);
  };
}
