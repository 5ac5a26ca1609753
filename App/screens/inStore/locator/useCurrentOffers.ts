import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ZimoActions from '@/store/zimo';
import type { CmsTile } from '@/types/content';

const OFFERS = 'promos_now';

/**
 * The stores' current offers. The first answer stays: other screens load other blocks into the same
 * record.
 */
export function useCurrentOffers(): CmsTile[] {
  const dispatch = useAppDispatch();
  const block = useAppSelector(({ zimo }) => zimo.dataCmsBlock);
  const [offers, setOffers] = useState<CmsTile[]>([]);
  useEffect(() => {
    dispatch(ZimoActions.zimoCmsBlockRequest(OFFERS));
  }, [dispatch]);

  const loadedOffers = (block?.identifier?.includes(OFFERS) && block.content) || [];
  if (!offers.length && loadedOffers.length) setOffers(loadedOffers);
  return offers;
}
