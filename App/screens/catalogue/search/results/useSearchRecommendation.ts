import { useEffect, useEffectEvent, useState } from 'react';
import { askForRow, type RecommendedRow } from '@/shop/recommendedRow';
import { useAppSelector } from '@/store/hooks';

/** Products that others have found with the keyword, requested once. */
export function useSearchRecommendation(keyword = '', referrerPage?: string) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const [row, setRow] = useState<RecommendedRow | null>(null);
  const ask = useEffectEvent(() =>
    askForRow({ userId: customerId, pageTypeRecom: 'pcp-search', data: { keyword } }, 'search', {
      from: 'search',
      types: 'search',
      referrerPage,
    }),
  );
  const hasKeyword = Boolean(keyword);
  useEffect(() => {
    if (hasKeyword) ask().then(setRow);
  }, [hasKeyword]);
  return row;
}
