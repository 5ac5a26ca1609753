import { Navigate } from '@/navigation/NavigationService';

/** Opens a product page. The back end gives the key with or without ".html". */
export const openProduct = ({ url_key }: { url_key: string }) =>
  Navigate('ProductDetailPage', {
    itemData: { url_key: `${url_key.replace(/\.html$/, '')}.html` },
  });
