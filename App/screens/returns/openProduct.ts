import { Push } from '@/navigation/NavigationService';

/** Opens a product page above the return. The back end gives the key with or without ".html". */
export const openProduct = ({ url_key }: { url_key: string }) =>
  Push(
    'ProductDetailPage',
    { itemData: { url_key: `${url_key.replace(/\.html$/, '')}.html` } },
    `Return-${url_key}`,
  );
