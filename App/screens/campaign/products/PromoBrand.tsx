import { StyleSheet, View } from 'react-native';
import ProductRow from '@/components/productCard/row/ProductRow';
import Shelf from '@/components/productCard/row/Shelf';
import Button from '@/kit/controls/Button';
import { space } from '@/theme';
import { PromoBrands } from '@/types/campaign';
import { type CampaignPartProps, currentContentOf } from '../partProps';
import { openBrand } from './openBrand';

/** Brands with their banners, some of their products, and a button to all of them. */
export default function PromoBrand({ part, page }: CampaignPartProps) {
  const { promo_url_key, promo_detail = [] } = currentContentOf(PromoBrands, part) ?? {};
  const { event, micrositeName } = page;
  const card = {
    itmData: { itm_source: `promo-brand-${event}`, itm_campaign: event },
    target_url: promo_url_key,
    fromZimo: true,
    micrositeName,
    home: true,
    noBorder: true,
    noWishlist: true,
  };
  return (
    <>
      {promo_detail.map((brand, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: editors may repeat a brand
        <View key={index} style={styles.brand}>
          <Shelf banner={brand.small_banner_mobile} label={brand.title}>
            <ProductRow bordered products={brand.products} card={card} />
          </Shelf>
          <Button
            fullWidth
            kind="outlined"
            title={`Lihat Semua Produk ${brand.title}`}
            onPress={() => openBrand(brand, promo_url_key === 'official_store', page)}
            style={styles.all}
          />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  brand: { gap: space.md, marginTop: space.md, paddingBottom: space.md, backgroundColor: 'white' },
  all: { marginHorizontal: space.lg },
});
