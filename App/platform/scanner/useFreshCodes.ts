import { useEffect, useRef } from 'react';
import { monotonicNow } from '@/basics/clock';
import type { CodeScannerProps } from './codeScannerProps';

const OUT_OF_VIEW_MS = 3000;

const isQrCode = (format: string) => /qr/i.test(format);

/**
 * The camera reports every code many times a second. The returned function passes each code of the
 * wanted kind on once, and again only after it was out of view. A shopper who returns from a
 * product page may still point the phone at that product: its code is passed on again only three
 * seconds after the camera is back.
 */
export function useFreshCodes({ kind, isOn, paused, onScan }: CodeScannerProps) {
  const codeInView = useRef({ text: '', at: 0, isFromBefore: false });
  useEffect(() => {
    if (isOn)
      codeInView.current = { ...codeInView.current, at: monotonicNow(), isFromBefore: true };
  }, [isOn]);
  return (text: string, format: string) => {
    if (!text || isQrCode(format) !== (kind === 'qrcode')) return;
    const now = monotonicNow();
    const lastCode = codeInView.current;
    const isSame = text === lastCode.text && now - lastCode.at < OUT_OF_VIEW_MS;
    if (isSame ? lastCode.isFromBefore : paused) return;
    codeInView.current = { text, at: now, isFromBefore: false };
    if (!isSame) onScan(text);
  };
}
