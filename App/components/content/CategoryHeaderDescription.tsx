import { useRef, useState } from 'react';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import { eventType, trackMixpanel } from '@/shop/analytics';
import type { HeaderButton, HeaderDescriptionEntry, HeaderTerms } from '@/types/content';
import HeaderBanner from './HeaderBanner';
import { openButton, openPicture } from './openHeader';
import TermsSheet from './TermsSheet';

interface Props {
  headerdescription: HeaderDescriptionEntry[];
  companyCode?: string;
  /** Custom banners show only their picture. */
  homepage?: boolean;
}

/** The banners above a list or section, and the terms of their promotions. */
export default function CategoryHeaderDescription({
  headerdescription,
  companyCode,
  homepage,
}: Props) {
  const sheet = useRef<EasyModalRef>(null);
  const [terms, setTerms] = useState<HeaderTerms>({});

  const showTerms = (newTerms: HeaderTerms = {}) => {
    trackMixpanel(eventType.TNC_PAGE, {
      'ITM Source': 'ProductCategoryPage',
      'Page Title': newTerms.tncTitle ?? '',
    });
    setTerms(newTerms);
    sheet.current?.setModal(true);
  };
  const press = (button: HeaderButton) => {
    openButton(button);
    sheet.current?.setModal(false);
  };

  return (
    <>
      {headerdescription
        .filter(({ type_header }) => ['customBanner', 'coverBanner'].includes(type_header))
        .map((entry) => (
          <HeaderBanner
            key={`${entry.urlKey} ${entry.title} ${entry.imageURL}`}
            entry={entry}
            isHome={homepage}
            onPicture={() =>
              entry.imageAction === 'tnc'
                ? showTerms(entry.tncContainer)
                : openPicture(entry, companyCode)
            }
            onTerms={() => showTerms(entry.tncContainer)}
            onButton={press}
          />
        ))}
      <TermsSheet ref={sheet} terms={terms} onButton={press} />
    </>
  );
}
