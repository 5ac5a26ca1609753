import DailyDeals from '@/components/deals/DailyDeals';
import FlashSale from '@/components/deals/FlashSale';
import { CampaignEvent } from '@/types/campaign';
import { type CampaignPartProps, currentContentOf } from '../partProps';

/** A timed promotion of the home tab, in the campaign's colours. */
export default function TemplateEvent({ part, page }: CampaignPartProps) {
  const { event, companyCode, urlKey, toggleWishlist } = page;
  if (part.name === 'dailydeals')
    return <DailyDeals toggleWishlist={toggleWishlist} companyCode={companyCode} />;
  if (part.name !== 'flashsale') return null;
  return (
    <FlashSale
      event={event}
      extraData={currentContentOf(CampaignEvent, part)?.other}
      companyCode={companyCode}
      urlKey={urlKey}
    />
  );
}
