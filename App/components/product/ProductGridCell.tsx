import { Pressable } from 'react-native';
import { Push } from '@/navigation/NavigationService';
import type { TrackingOrigin } from '@/navigation/params';
import type { ProductListItem } from '@/types/product';
import { firstVariant, stockText } from './facts';
import ProductPicture from './ProductPicture';

interface Props {
  itemData: ProductListItem;
  itmData?: TrackingOrigin;
}

/** Only the picture of a product, for lists in four columns. */
export default function ProductGridCell({ itemData, itmData }: Props) {
  const { sku = '', images = [], video = [] } = firstVariant(itemData) ?? {};
  return (
    <Pressable
      role="link"
      aria-label={[itemData.name, stockText(itemData)].filter(Boolean).join(', ')}
      onPress={() =>
        Push(
          'ProductDetailPage',
          { itemData, itmParameter: { ...itmData, itm_term: sku }, images, video },
          `PDP-${sku}`,
        )
      }
    >
      <ProductPicture item={itemData} side={100} marksFlashSale={false} />
    </Pressable>
  );
}
