import Inspiration from '@/components/inspiration/Inspiration';
import { CampaignInspirations } from '@/types/campaign';
import { type CampaignPartProps, currentContentOf } from '../partProps';

/** Inspirations that editors have put together; hidden where the part has promotion products. */
export default function CustomInspiration({ part, page }: CampaignPartProps) {
  const ideas = currentContentOf(CampaignInspirations, part);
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
