import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/**
 * Finds codes in pictures. A browser without a reader of its own gets one from the app's address.
 */
export async function createCodeReader() {
  if (!('BarcodeDetector' in globalThis)) {
    const { prepareZXingModule } = await import('barcode-detector/polyfill');
    prepareZXingModule({ overrides: { locateFile: () => reader } });
  }
  return new BarcodeDetector({
    formats: ['qr_code', 'ean_13', 'ean_8', 'upc_a', 'upc_e', 'code_128', 'code_39', 'itf'],
  });
}
