import { StyleSheet } from 'react-native';
import PageLink from '@/kit/page/PageLink';
import Picture from '@/kit/picture/Picture';
import { Navigate } from '@/navigation/NavigationService';
import type { TrackingOrigin } from '@/navigation/params';
import { setItmOrigin } from '@/shop/analytics';
import { radii } from '@/theme';
import type { ProductListItem } from '@/types/product';
import { firstVariant } from '../facts';

interface Props {
  itemData: ProductListItem;
  itmData?: TrackingOrigin;
  disabled?: boolean;
}

/** A small picture that opens its product. */
export default function ProductThumbnail({ itemData, itmData = {}, disabled }: Props) {
  const { sku = '', images } = firstVariant(itemData) ?? {};
  const path = images?.[0]?.image_url;
  return (
    <PageLink
      aria-label={itemData.name}
      disabled={disabled}
      onPress={() => {
        setItmOrigin(itmData.itm_source ?? '');
        Navigate('ProductDetailPage', {
          itemData,
          itmParameter: { ...itmData, itm_term: sku },
          images: images ?? [],
          fromPage: 'search',
        });
      }}
      style={styles.box}
    >
      <Picture path={path} side={170} fit="cover" style={styles.picture} />
    </PageLink>
  );
}

const styles = StyleSheet.create({
  box: { width: 80, overflow: 'hidden', borderRadius: radii.sm },
  picture: { width: '100%', height: 80 },
});
