import { useRef, useState } from 'react';
import TermsSheet from '@/components/content/TermsSheet';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import { openContent } from '@/navigation/openContent';
import { eventType, itmSuperProperties, measurement, trackMixpanel } from '@/shop/analytics';
import type { CampaignComponent } from '@/types/campaign';
import { CampaignPicture } from '@/types/campaign';
import { oneOrMore } from '@/types/readers';
import { type CampaignPartProps, currentContentOf } from '../../partProps';
import PictureLayout from './PictureLayout';
import { pictureTarget } from './pictureTarget';
import { termsTarget } from './termsTarget';

/** A picture alone is a group of its own. */
const groupsOf = (part: CampaignComponent) =>
  (currentContentOf(oneOrMore(oneOrMore(CampaignPicture)), part) ?? []).filter(
    (group) => group.length,
  );

/** Pictures of a campaign; a tap opens a page or shows the terms of a promotion. */
export default function TemplateImage({ part, page, width }: CampaignPartProps) {
  const sheet = useRef<EasyModalRef>(null);
  const [shownPicture, setShownPicture] = useState<CampaignPicture>();
  const groups = groupsOf(part);
  if (!groups.length) return null;

  const showTerms = (picture: CampaignPicture) => {
    setShownPicture(picture);
    trackMixpanel(eventType.TNC_PAGE, {
      'ITM Source': 'Promo Page',
      'Page Title': picture.tnc_title ?? '',
    });
    sheet.current?.setModal(true);
  };
  const openTarget = ({
    itmData,
    ...target
  }: ReturnType<typeof pictureTarget | typeof termsTarget>) => {
    if (itmData) itmSuperProperties(itmData);
    openContent(target);
  };
  const press = (picture: CampaignPicture) => {
    const { action_click, target_url_key, img_src, voucher, image_name_ver } = picture;
    const location_id = target_url_key || img_src;
    measurement.logEvent('view_promotion', {
      items: [{ coupon: voucher, location_id }],
      location_id,
    });
    if (action_click === 'modal') showTerms(picture);
    if (action_click === 'redirect') openTarget(pictureTarget(picture, part.name ?? '', page));
    if (action_click !== 'none')
      trackMixpanel(eventType.CLICK_MINI_BLOCK_PROMO_MICROSITE, {
        'Banner Name': image_name_ver || target_url_key,
        'Microsite Name': page.micrositeName,
        'Banner Type': 'Promo',
        'Banner Placement': 'Top',
        Location: 'Microsite',
      });
  };

  return (
    <>
      <PictureLayout part={part} groups={groups} width={width} onPress={press} />
      <TermsSheet
        ref={sheet}
        location="Microsite"
        terms={{
          tncTitle: shownPicture?.tnc_title,
          tncDescription: [shownPicture?.tnc_description ?? ''],
          voucher: shownPicture?.voucher,
          button: shownPicture?.useButtonTnc ? { buttonText: shownPicture.buttonName } : undefined,
        }}
        onButton={() => {
          sheet.current?.setModal(false);
          if (shownPicture) openTarget(termsTarget(shownPicture, page.event));
        }}
      />
    </>
  );
}
