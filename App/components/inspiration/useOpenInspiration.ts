import { itmSuperProperties, setItmOrigin } from '@/library/analytics';
import { Navigate } from '@/navigation/NavigationService';
import CategoryDetailActions from '@/store/categoryDetail';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Inspiration } from '@/types/inspiration';
import { categoryTarget } from './inspirationLinks';

/** Opens the products of an inspiration; `event` names the page that it stands on. */
export function useOpenInspiration(event: string) {
  const dispatch = useAppDispatch();
  const lastCategory = useAppSelector(({ categoryDetail }) => categoryDetail.data);
  return (inspiration: Inspiration) => {
    const target = categoryTarget(inspiration, event, lastCategory);
    // The list's page tells of its category when it is viewed.
    dispatch(CategoryDetailActions.categoryDetailRequest(inspiration.url_key));
    setItmOrigin(target.itmData.itm_source);
    itmSuperProperties(target.itmData);
    Navigate('ProductCataloguePage', target);
  };
}
