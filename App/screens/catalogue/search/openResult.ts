import { isOpenable, Push, Reopen } from '@/navigation/NavigationService';
import type { TrackingOrigin } from '@/navigation/params';
import { openExternal } from '@/platform/openExternal';
import { setItmOrigin } from '@/shop/analytics';
import type { ContentTarget } from '@/types/content';
import { promotionParams, type Result } from './searchRoutes';

export const openResult = ({ name, key, ...params }: Result, itmData: TrackingOrigin) =>
  Push(name, { ...params, itmData }, key);

export function openPromotion(promotion: ContentTarget, campaign: string) {
  const { dir = '', url_key } = promotion;
  if (dir.toLowerCase() === 'browser') {
    openExternal(url_key);
    return;
  }
  setItmOrigin('search');
  if (isOpenable(dir)) Reopen(dir, promotionParams(promotion, campaign));
}
