import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useSectionData } from '@/kit/section/useSectionData';
import { ofCompany } from '@/shop/ofCompany';
import { requests } from '@/shop/requests';
import type { BandLook } from '@/types/campaign';
import FlashSaleBand from './FlashSaleBand';

interface Props {
  /** The page's campaign, or "homepage". */
  event: string;
  /** How a promotion page wants the band to look. */
  extraData?: BandLook;
  /** The company and key of the promotion page that shows the sale. */
  companyCode?: string;
  urlKey?: string;
}

const sistersSale = ofCompany(requests.getFlashSale, 'orv');

/** The running flash sale, or the next one. */
export default function FlashSale({ event, extraData, companyCode, urlKey }: Props) {
  const { data, isLoading, answeredAt, refresh } = useSectionData(
    companyCode === 'ZBT' ? sistersSale : requests.getFlashSale,
    [urlKey || undefined],
  );

  const sale = data?.event;
  if (isLoading) return <SectionPlaceholder />;
  if (!sale?.products.length) return null;
  return (
    <FlashSaleBand
      sale={sale}
      answeredAt={answeredAt}
      refresh={refresh}
      event={event}
      look={extraData}
      isOnMicrosite={Boolean(urlKey)}
    />
  );
}
