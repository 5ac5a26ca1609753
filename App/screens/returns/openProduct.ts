import { Navigate } from '@/navigation/NavigationService';

/** Opens a product's page; the back end names it with or without its ending. */
export const openProduct = ({ url_key }: { url_key: string }) =>
  Navigate('ProductDetailPage', {
    itemData: { url_key: `${url_key.replace(/\.html$/, '')}.html` },
  });
