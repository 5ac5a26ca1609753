import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { momentOf } from '@/basics/backEndTime';
import { secondsUntil } from '@/basics/clock';
import { entryOf } from '@/basics/entryOf';
import TermsSheet from '@/components/content/TermsSheet';
import ProductRow from '@/components/productCard/row/ProductRow';
import ClockDigits from '@/components/productPage/offer/ClockDigits';
import { useServerClock } from '@/kit/clock/useServerClock';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import Icon from '@/kit/icon/Icon';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import { useSectionData } from '@/kit/section/useSectionData';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { ofCompany } from '@/shop/ofCompany';
import { requests } from '@/shop/requests';
import { PrimaryTextBold, PrimaryTextMedium, shadow, space } from '@/theme';
import { dealProperties } from './dealProperties';

interface Props {
  /** Shows the message that follows a change of the wishlist. */
  toggleWishlist?: (message: string) => void;
  /** The company of the promotion page that shows the deals. */
  companyCode?: string;
}

const requestsOf: Partial<Record<string, typeof requests.getDailyDeals>> = {
  ZBT: ofCompany(requests.getDailyDeals, 'orv'),
  NWK: ofCompany(requests.getDailyDeals, 'domvela'),
};

const card = { itmData: { itm_campaign: 'homepage', itm_source: 'daily-deals-homepage' } };

const properties = dealProperties('Daily Deals', 'Homepage');

/** The products that cost less today only. */
export default function DailyDeals({ toggleWishlist, companyCode = '' }: Props) {
  const { data, answeredAt, refresh } = useSectionData(
    entryOf(requestsOf, companyCode) ?? requests.getDailyDeals,
    [],
  );
  useWhenDue([data?.event?.start_date, data?.event?.end_date], answeredAt, refresh);
  // Unlike the countdown of a flash sale, this one starts with the time of the phone's clock.
  const [openedAt] = useState(Date.now);
  const now = useServerClock(openedAt);
  const terms = useRef<EasyModalRef>(null);

  const deals = data?.event;
  if (!deals?.products.length || deals.status === '0') return null;

  const showTerms = () => {
    terms.current?.setModal(true);
    trackMixpanel(eventType.DAILY_DEALS_PROMO, { ...properties, 'TnC Clicked?': true });
  };

  return (
    <View style={[styles.band, shadow]}>
      <View style={styles.head}>
        <View style={styles.line}>
          <Icon name="bag" size={28} color={INK} />
          <PrimaryTextBold role="heading" style={styles.title}>
            {deals.title}
          </PrimaryTextBold>
        </View>
        <ClockDigits seconds={secondsUntil(momentOf(deals.end_date), now)} />
        {!!deals.term_conditions && (
          <Pressable role="button" hitSlop={16} onPress={showTerms} style={styles.line}>
            <PrimaryTextMedium style={styles.terms}>Syarat & Ketentuan</PrimaryTextMedium>
            <Icon name="help-circle" size={20} color={INK} />
          </Pressable>
        )}
      </View>
      <ProductRow products={deals.products} card={{ ...card, wishlistRequest: toggleWishlist }} />
      <TermsSheet
        ref={terms}
        terms={{ tncTitle: 'Syarat & Ketentuan', tncDescription: [deals.term_conditions] }}
      />
    </View>
  );
}

const INK = '#555761';

const styles = StyleSheet.create({
  band: {
    gap: space.lg,
    marginTop: space.xl,
    paddingVertical: space.lg,
    backgroundColor: '#FFE045',
  },
  head: { alignItems: 'center', gap: space.sm, paddingHorizontal: space.lg },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flexShrink: 1, fontSize: 20, color: INK },
  terms: { fontSize: 14, color: INK },
});
