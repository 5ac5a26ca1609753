import reader from 'zxing-wasm/reader/zxing_reader.wasm';

type Reader = typeof import('barcode-detector/ponyfill').BarcodeDetector;

/** On phones without Google's services, the browser has a reader that can't read anything. */
async function readerOfBrowser() {
  const { BarcodeDetector: BrowserReader } = globalThis as { BarcodeDetector?: Reader };
  const formats = await BrowserReader?.getSupportedFormats().catch(() => []);
  return formats?.length ? BrowserReader : undefined;
}

async function readerOfApp() {
  const { BarcodeDetector, prepareZXingModule } = await import('barcode-detector/ponyfill');
  prepareZXingModule({ overrides: { locateFile: () => reader } });
  return BarcodeDetector;
}

/**
 * Finds codes in pictures. A browser without a reader of its own gets one from the app's address.
 */
export async function createCodeReader() {
  const CodeReader = (await readerOfBrowser()) ?? (await readerOfApp());
  return new CodeReader({
    formats: ['qr_code', 'ean_13', 'ean_8', 'upc_a', 'upc_e', 'code_128', 'code_39', 'itf'],
  });
}
