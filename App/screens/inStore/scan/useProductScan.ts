import { useState } from 'react';
import { CONNECTION_FAILURE } from '@/http/outcome';
import { NavigateTo } from '@/navigation/NavigationService';
import { eventType, measurement, trackMixpanel } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductActions from '@/store/product';
import { pageOfScanned } from './scannedProduct';

const NOT_FOUND = 'Maaf, produk yang Anda cari tidak ditemukan';

/** Looks up the code of a product, one at a time, and opens its page. */
export function useProductScan(isFocused: () => boolean) {
  const dispatch = useAppDispatch();
  const storeName = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_name ?? '');
  const [isLookingUp, setIsLookingUp] = useState(false);
  const [failedScan, setFailedScan] = useState<{ sku: string; isLost: boolean }>();

  const validateBarcode = (sku: string) => {
    if (isLookingUp) return;
    setIsLookingUp(true);
    setFailedScan(undefined);
    dispatch(
      ProductActions.productScanRequest({ sku }, (failure, answer) => {
        const page = pageOfScanned(sku, answer?.products?.[0], storeName);
        setIsLookingUp(false);
        if (!page) setFailedScan({ sku, isLost: failure === 'NETWORK_ERROR' });
        if (!page || !isFocused()) return;
        measurement.logEvent('barcode_scan_success', { sku });
        trackMixpanel(eventType.SCAN_BARCODE, { 'Item ID': sku });
        NavigateTo(page);
      }),
    );
  };

  return {
    validateBarcode,
    isLookingUp,
    error: failedScan && (failedScan.isLost ? CONNECTION_FAILURE : NOT_FOUND),
    onRetry: failedScan?.isLost ? () => validateBarcode(failedScan.sku) : undefined,
  };
}
