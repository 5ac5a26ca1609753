import { useState } from 'react';
import { eventType, measurement, trackMixpanel } from '@/library/analytics';
import { NavigateTo } from '@/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductActions from '@/store/product';
import { pageOfScanned } from './scannedProduct';

/** Looks up the code of a product, one at a time, and opens its page. */
export function useProductScan(isFocused: () => boolean) {
  const dispatch = useAppDispatch();
  const storeName = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_name ?? '');
  const [state, setState] = useState<'ready' | 'asking' | 'notFound'>('ready');

  const validateBarcode = (sku: string) => {
    if (state === 'asking') return;
    setState('asking');
    dispatch(
      ProductActions.productScanRequest({ sku }, (_failure, found) => {
        const page = pageOfScanned(sku, found?.products?.[0], storeName);
        setState(page ? 'ready' : 'notFound');
        if (!page || !isFocused()) return;
        measurement.logEvent('barcode_scan_success', { sku });
        trackMixpanel(eventType.SCAN_BARCODE, { 'Item ID': sku });
        NavigateTo(page);
      }),
    );
  };

  return { validateBarcode, isAsking: state === 'asking', hasFailed: state === 'notFound' };
}
