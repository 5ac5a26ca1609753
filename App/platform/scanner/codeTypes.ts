import type { BarcodeType } from 'expo-camera';
import type { CodeScannerProps } from './codeScannerProps';

export const codeTypes: Record<CodeScannerProps['kind'], BarcodeType[]> = {
  barcode: ['ean13', 'ean8', 'upc_a', 'upc_e', 'code128', 'code39', 'itf14'],
  qrcode: ['qr'],
};
