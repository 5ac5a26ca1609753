import { Pressable, StyleSheet, View } from 'react-native';
import Picture from '@/kit/picture/Picture';
import Section from '@/kit/section/Section';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { dimensions, PrimaryTextMedium, radii, space } from '@/theme';
import type { CategoryRecommendation } from '@/types/category';
import type { Id } from '@/types/readers';

const COLUMNS = 3;
const SIDE = (dimensions.width - 2 * space.lg - (COLUMNS - 1) * space.md) / COLUMNS;

/** The parameters for the list of a recommended category, which begins with the product. */
function recommendedTarget({ customFields }: CategoryRecommendation, productId: Id = '') {
  const url_key = customFields?.c_category_url;
  if (!url_key) return null;
  const word = encodeURI(url_key.split('/').at(-1)?.replace('.html', '') ?? '');
  return {
    itemDetail: { data: { url_key, boostEmarsys: productId }, search: '' },
    itmData: {
      itm_source: `product-category-recommendation-homepage-${word}`,
      itm_campaign: word,
    },
  };
}

/**
 * Offered to code added by a build, which sets the recommended categories by
 * `setCategoryRecommendation`.
 */
export default function ExploreByCategoryRecommendation() {
  const categories = useAppSelector(({ category }) => category.categoryRecommendation);
  if (!categories?.length) return null;
  const open = (category: CategoryRecommendation) => {
    const target = recommendedTarget(category, categories[0]?.productId);
    if (target) Navigate('ProductCataloguePage', target);
  };
  return (
    <Section title="Kategori yang Mungkin Anda Suka">
      <View style={styles.grid}>
        {categories.map((category) => {
          const names = category.categoryPath.split('>').filter(Boolean);
          return (
            <Pressable
              key={category.categoryPath}
              role="link"
              aria-label={names.join(', ')}
              onPress={() => open(category)}
              style={styles.tile}
            >
              <Picture path={category.imageUrl} width={SIDE} height={SIDE} style={styles.picture} />
              {names.map((name) => (
                <PrimaryTextMedium key={name} style={styles.name}>
                  {name}
                </PrimaryTextMedium>
              ))}
            </Pressable>
          );
        })}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md, paddingHorizontal: space.lg },
  tile: { width: SIDE, gap: space.xs },
  picture: { borderRadius: radii.sm },
  name: { fontSize: 12, textAlign: 'center' },
});
