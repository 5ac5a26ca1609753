import { useEffect, useRef } from 'react';
import { monotonicNow } from '@/basics/clock';
import type { CodeScannerProps } from './codeScannerProps';

const OUT_OF_VIEW = 3000;

const isQrCode = (format: string) => /qr/i.test(format);

/**
 * The camera reports every code many times a second. This passes on each code of the wanted kind
 * once, and again only after it was out of view. A shopper who returns from a product page may
 * still point the phone at that product: its code counts again a moment after the camera is back.
 */
export function useFreshCodes({ kind, isOn, paused, onScan }: CodeScannerProps) {
  const inView = useRef({ text: '', at: 0, isFromBefore: false });
  useEffect(() => {
    if (isOn) inView.current = { ...inView.current, at: monotonicNow(), isFromBefore: true };
  }, [isOn]);
  return (text: string, format: string) => {
    if (!text || isQrCode(format) !== (kind === 'qrcode')) return;
    const at = monotonicNow();
    const last = inView.current;
    const isSame = text === last.text && at - last.at < OUT_OF_VIEW;
    if (isSame ? last.isFromBefore : paused) return;
    inView.current = { text, at, isFromBefore: false };
    if (!isSame) onScan(text);
  };
}
