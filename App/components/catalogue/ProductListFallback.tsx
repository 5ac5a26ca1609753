import type { ComponentProps } from 'react';
import FailureView from '@/kit/page/FailureView';
import ProductGridPlaceholder from '../productCard/grid/ProductGridPlaceholder';
import ProductNotFound from './ProductNotFound';

interface Props extends ComponentProps<typeof ProductNotFound> {
  isBusy: boolean;
  list: { error: string; isRefused: boolean };
  onRetry: () => void;
}

/** Shown in place of a list's products: while they load, after a failure, or if there are none. */
export default function ProductListFallback({ isBusy, list, onRetry, ...notFound }: Props) {
  if (isBusy) return <ProductGridPlaceholder />;
  if (list.error && !list.isRefused) return <FailureView error={list.error} onRetry={onRetry} />;
  return <ProductNotFound {...notFound} />;
}
