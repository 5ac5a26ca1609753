import Inspiration from '@/components/inspiration/Inspiration';
import { CampaignInspirations } from '@/types/campaign';
import { type CampaignPartProps, scheduleOf } from '../partProps';

/** Inspirations that editors have put together; products of a promotion take their place. */
export default function CustomInspiration({ part, page }: CampaignPartProps) {
  const ideas = scheduleOf(CampaignInspirations, part);
  if (!ideas || ideas.promo_detail?.length) return null;
  return (
    <Inspiration
      type="custom-inspiration"
      customInspirationData={ideas}
      fromZimo
      micrositeName={page.micrositeName}
      event={page.event}
      from={page.from}
      companyCode={page.companyCode}
      toggleWishlist={page.toggleWishlist}
    />
  );
}
