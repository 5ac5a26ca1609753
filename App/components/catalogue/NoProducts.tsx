import type { ComponentProps } from 'react';
import FailureView from '@/kit/page/FailureView';
import ProductGridPlaceholder from '../productCard/grid/ProductGridPlaceholder';
import ProductNotFound from './ProductNotFound';

interface Props extends ComponentProps<typeof ProductNotFound> {
  isBusy: boolean;
  list: { error: string; isRefused: boolean };
  onRetry: () => void;
}

/** What stands in place of a list's products: they are on their way, could not be had, or there are none. */
export default function NoProducts({ isBusy, list, onRetry, ...notFound }: Props) {
  if (isBusy) return <ProductGridPlaceholder />;
  if (list.error && !list.isRefused) return <FailureView error={list.error} onRetry={onRetry} />;
  return <ProductNotFound {...notFound} />;
}
