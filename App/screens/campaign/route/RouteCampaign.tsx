import { type ReactNode, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { WishlistMessages } from '@/components/productCard/wishlist/useWishlistMessages';
import { usePages } from '@/http/usePages';
import SectionScroll from '@/kit/section/SectionScroll';
import type { PageTarget } from '@/navigation/params';
import { space } from '@/theme';
import CampaignBackground from '../CampaignBackground';
import CampaignRows from '../CampaignRows';
import CampaignWait from '../CampaignWait';
import MissingCampaign from '../MissingCampaign';
import { type CampaignPage, isCampaignOver } from '../partProps';
import { routePages } from './routePages';

interface Props {
  detail?: PageTarget;
  messages: WishlistMessages;
  marketplaceAcquisition?: CampaignPage['marketplaceAcquisition'];
  /** Called when the shopper pulls down to reload the campaign. */
  onPull?: () => void;
  /** Stands below the campaign. */
  children?: ReactNode;
}

/** A campaign by its route key, from top to bottom. */
export default function RouteCampaign(props: Props) {
  const { detail = {}, messages, marketplaceAcquisition, onPull, children } = props;
  const { url_key = '', company_code = '' } = detail.data ?? {};
  const [source] = useState(() => routePages(detail));
  const { bottom } = useSafeAreaInsets();
  const { entries, error, isRefused, more, refresh } = usePages(source);
  const template = entries[0]?.template;
  if (!template) return <CampaignWait error={error} isRefused={isRefused} onRetry={more} />;
  if (isCampaignOver(entries)) return <MissingCampaign />;

  const page: CampaignPage = {
    event: url_key.replace('.html', ''),
    from: url_key,
    companyCode: company_code,
    urlKey: url_key,
    date: '',
    time: '',
    marketplaceAcquisition,
    toggleWishlist: messages.tellWithWishlistLink,
    callSnackbar: messages.tell,
  };
  const pull = () => {
    onPull?.();
    return refresh();
  };
  return (
    <>
      <CampaignBackground
        background={template.background || template.calendar_styles?.background_color}
      />
      <SectionScroll onPull={pull} contentContainerStyle={{ paddingBottom: bottom + space.xl }}>
        <CampaignRows entries={entries} page={page} />
        {children}
      </SectionScroll>
    </>
  );
}
