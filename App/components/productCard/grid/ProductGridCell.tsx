import { StyleSheet } from 'react-native';
import PageLink from '@/kit/page/PageLink';
import { Push } from '@/navigation/NavigationService';
import type { TrackingOrigin } from '@/navigation/params';
import { dimensions } from '@/theme';
import type { ProductListItem } from '@/types/product';
import type { TrackedHit } from '@/types/search';
import { firstVariant, stockText } from '../facts';
import ProductPicture from '../ProductPicture';

interface Props {
  itemData: ProductListItem;
  /** The columns of the list. */
  gridCount?: number;
  itmData?: TrackingOrigin;
  algoliaTrackHit?: TrackedHit;
}

/** Only the picture of a product, for lists in four columns. */
export default function ProductGridCell({
  itemData,
  gridCount = 4,
  itmData,
  algoliaTrackHit,
}: Props) {
  const { sku = '', images, video } = firstVariant(itemData) ?? {};
  return (
    <PageLink
      aria-label={[itemData.name, stockText(itemData)].filter(Boolean).join(', ')}
      onPress={() =>
        Push(
          'ProductDetailPage',
          {
            itemData,
            chosenSku: algoliaTrackHit?.sku,
            itmParameter: { ...itmData, itm_term: sku },
            images: images ?? [],
            video: video ?? [],
          },
          `PDP-${sku}`,
        )
      }
      style={[styles.cell, { width: dimensions.width / gridCount }]}
    >
      <ProductPicture item={itemData} side={100} marksFlashSale={false} />
    </PageLink>
  );
}

const styles = StyleSheet.create({ cell: { maxWidth: '100%', padding: 1 } });
