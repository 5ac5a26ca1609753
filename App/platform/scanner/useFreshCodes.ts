import { useEffect, useRef } from 'react';
import type { CodeScannerProps } from './codeScannerProps';

const OUT_OF_VIEW = 3000;

const isQrCode = (format: string) => /qr/i.test(format);

/**
 * The camera reports every code many times a second. This passes on each code of the wanted kind
 * once, and again only after it was out of view. A code that was in view when the camera went off
 * still counts as in view afterwards: a shopper who returns from a product page still points the
 * phone at that product.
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
