import type { TrackingOrigin } from '@/navigation/params';
import type { PromoTimeSlot } from '@/types/campaign';
import type { CampaignPage } from '../partProps';

/** What the list of a slot gets. */
export interface SlotListProps {
  slot: PromoTimeSlot;
  /** One row that scrolls, instead of rows below each other. */
  isInRow: boolean;
  itmData: TrackingOrigin;
  page: CampaignPage;
}
