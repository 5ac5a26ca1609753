import { Navigate } from '@/navigation/NavigationService';
import { itmSuperProperties, setItmOrigin } from '@/shop/analytics';
import CategoryDetailActions from '@/store/categoryDetail';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Inspiration } from '@/types/inspiration';
import { categoryTarget } from './inspirationLinks';

/** Opens the products of an inspiration; `event` is the page that shows it, for analytics. */
export function useOpenInspiration(event: string) {
  const dispatch = useAppDispatch();
  const lastCategory = useAppSelector(({ categoryDetail }) => categoryDetail.data);
  return (inspiration: Inspiration) => {
    const target = categoryTarget(inspiration, event, lastCategory);
    // The page of the list reports this category to analytics.
    dispatch(CategoryDetailActions.categoryDetailRequest(inspiration.url_key));
    setItmOrigin(target.itmData.itm_source);
    itmSuperProperties(target.itmData);
    Navigate('ProductCataloguePage', target);
  };
}
