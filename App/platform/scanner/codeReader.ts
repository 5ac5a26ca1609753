import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/** A browser that can't read codes itself gets the reader from the app's own address. */
export async function prepareCodeReader() {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { locateFile: () => reader } });
}
