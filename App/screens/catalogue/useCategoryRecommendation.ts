import { useEffect, useEffectEvent, useState } from 'react';
import type { TrackingOrigin } from '@/navigation/params';
import { pageTypeVue, trackPageView } from '@/shop/analytics';
import { askForRow, type RecommendedRow } from '@/shop/recommendedRow';
import { useAppSelector } from '@/store/hooks';
import type { CategoryDetail } from '@/types/catalogue';

/** Products that go with the category, or with the search that led to it. */
export function useCategoryRecommendation(
  detail: CategoryDetail | null,
  { itm_source, keyword }: TrackingOrigin,
  referrerPage?: string,
) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const [row, setRow] = useState<RecommendedRow | null>(null);
  const isFromSearch = itm_source === 'searching';
  const urlPath = detail?.url_path;
  const level = (detail?.level ?? 1) - 1;

  const ask = useEffectEvent(() => {
    trackPageView(customerId, pageTypeVue.PCP, null, referrerPage);
    return askForRow(
      {
        userId: customerId,
        pageTypeRecom: isFromSearch ? 'pcp-search' : 'pcp-category-bu',
        data: { urlPath, level, ...(isFromSearch && { keyword }) },
      },
      isFromSearch ? 'search' : 'compliment',
      { from: isFromSearch ? 'search' : 'pcp', types: 'category', referrerPage },
    );
  });

  useEffect(() => {
    setRow(null);
    if (!urlPath || !level) return;
    let isCurrent = true;
    ask().then((loadedRow) => {
      if (isCurrent) setRow(loadedRow);
    });
    return () => {
      isCurrent = false;
    };
  }, [urlPath, level]);

  return row;
}
