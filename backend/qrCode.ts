import { create } from 'qrcode';

/** The data URL of a picture with the text as a QR code. */
export function qrCode(text: string): string {
  const { size, data } = create(text, {}).modules;
  const dots = Array.from(data, (isDark, index) =>
    isDark ? `M${2 + (index % size)} ${2 + Math.floor(index / size)}h1v1h-1z` : '',
  );
  const box = `0 0 ${size + 4} ${size + 4}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}"><path fill="#fff" d="M0 0h99v99h-99z"/><path d="${dots.join('')}"/></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
