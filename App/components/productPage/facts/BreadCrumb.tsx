import { StyleSheet, View } from 'react-native';
import { Replace } from '@/navigation/NavigationService';
import { PrimaryText, space } from '@/theme';
import type { Product } from '@/types/product';

interface Props {
  breadcrumb: Product['breadcrumb'];
}

/** The categories of a product. A tap replaces the product's page with the list of a category. */
export default function BreadCrumb({ breadcrumb }: Props) {
  const open = (url_key?: string) =>
    Replace('ProductCataloguePage', {
      routeKey: `breadcrumb-PCP-${url_key}`,
      itemDetail: { data: { url_key }, search: '' },
      itmData: { itm_source: 'product-detail-page', itm_campaign: 'breadcrumb' },
    });
  return (
    <View style={styles.bread}>
      {breadcrumb?.map(
        ({ name, url_key }, index) =>
          !!name && (
            <PrimaryText
              key={`${url_key} ${name}`}
              role="link"
              aria-label={name}
              onPress={() => open(url_key)}
              style={styles.step}
            >
              {index > 0 ? `/ ${name}` : name}
            </PrimaryText>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bread: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xs },
  // Padding and negative margins give a line the height of a thumb: texts take no `hitSlop`.
  step: {
    marginTop: -4,
    marginBottom: -16,
    marginHorizontal: -4,
    paddingTop: 10,
    paddingBottom: 22,
    paddingHorizontal: 4,
    fontSize: 12,
  },
});
