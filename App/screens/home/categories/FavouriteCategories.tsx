import { useEffect } from 'react';
import TileStrip from '@/components/content/TileStrip';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { Navigate } from '@/navigation/NavigationService';
import { eventType, setItmOrigin, trackTap } from '@/shop/analytics';
import CategoryActions from '@/store/category';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dimensions } from '@/theme';
import type { CategoryNode } from '@/types/category';

const SIDE = dimensions.width * 0.22;

function open({ name, url_key, category_id }: CategoryNode) {
  const slug = encodeURI(url_key.replace('.html', ''));
  const itmData = { itm_source: 'favorite-category-homepage', itm_campaign: slug };
  setItmOrigin(itmData.itm_source);
  trackTap(eventType.KATEGORI_BELANJA, { 'Category Name': name, 'Category Level': 1 });
  Navigate('ProductCataloguePage', {
    itemDetail: { data: { url_key, category_id }, search: '' },
    itmData,
  });
}

/** The categories that shoppers come back to. */
export default function FavouriteCategories() {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(({ category }) => category.favoriteCategory);
  useEffect(() => {
    dispatch(CategoryActions.favoriteCategoryRequest());
  }, [dispatch]);

  if (!categories) return <SectionPlaceholder />;
  if (!categories.length) return null;
  return (
    <Section title="Kategori Favorit">
      <TileStrip
        tiles={categories.map((category) => ({ ...category, title: category.name }))}
        width={SIDE}
        height={SIDE}
        onPress={open}
      />
    </Section>
  );
}
