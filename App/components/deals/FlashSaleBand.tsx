import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { momentOf } from '@/basics/backEndTime';
import { secondsUntil } from '@/basics/clock';
import TermsSheet from '@/components/content/TermsSheet';
import ProductRow from '@/components/productCard/row/ProductRow';
import ClockDigits from '@/components/productPage/offer/ClockDigits';
import { countdownTarget, isRunning } from '@/components/productPage/offer/countdown';
import AppConfig from '@/config/AppConfig';
import { useServerClock } from '@/kit/clock/useServerClock';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import Picture from '@/kit/picture/Picture';
import { Reopen } from '@/navigation/NavigationService';
import { eventType, itmSuperProperties, setItmOrigin, trackMixpanel } from '@/shop/analytics';
import { dimensions, PrimaryTextBold, PrimaryTextMedium, radii, space } from '@/theme';
import type { BandLook } from '@/types/campaign';
import type { PromoEvent } from '@/types/content';
import { dealProperties } from './dealProperties';

interface Props {
  sale: PromoEvent;
  /** The server's time when it sent the sale. */
  answeredAt: number;
  refresh: () => void;
  event: string;
  look?: BandLook;
  isOnMicrosite: boolean;
}

const HEAD = 176;
const REDS = ['#C1241A', '#EC3226', '#F25046'] as const;

const usualLook: BandLook = { useButton: true };

const isSet = (look?: BandLook) => Object.keys(look ?? {}).length > 0;

/**
 * A flash sale with its countdown. Its prices are shown only if the sale was running when the back
 * end sent it, and until it ends.
 */
export default function FlashSaleBand({
  sale,
  answeredAt,
  refresh,
  event,
  look,
  isOnMicrosite,
}: Props) {
  const {
    timeColor,
    timeTextColor,
    textColor,
    tncColor,
    useButton: hasButton,
    ...fields
  } = (isSet(look) && look) || usualLook;
  // Editors leave a field empty to get its default.
  const backgroundColor = fields.backgroundColor || 'white';
  const buttonText = fields.buttonText || 'Lihat Semua Produk Flash Sale';
  useWhenDue([sale.start_date, sale.end_date], answeredAt, refresh);
  const now = useServerClock(answeredAt);
  const isOver = now >= momentOf(sale.end_date);
  const isOpen = isRunning(sale, answeredAt) && !isOver;
  const [properties] = useState(() => {
    const page = isOnMicrosite ? 'Microsite' : 'Homepage';
    return Object.assign(dealProperties('Flash Sale', page), { Location: page });
  });
  const terms = useRef<EasyModalRef>(null);

  const showAll = () => {
    const itmData = { itm_source: `domvela-flash-sale-button-${event}`, itm_campaign: event };
    Reopen('ProductCataloguePage', {
      itemDetail: { data: { url_key: 'best-deal.html' }, search: '' },
      itmData,
    });
    itmSuperProperties(itmData);
    trackMixpanel(eventType.LIHAT_SEMUA_BUTTON, {
      Location: properties['Source Page'],
      'Section Name': 'Flash Sale',
      'Button Name': buttonText,
    });
    setItmOrigin(itmData.itm_source);
  };

  // A white background stands for the default reds. On other colours, texts are black by default.
  const ink = textColor || (backgroundColor === 'white' ? 'white' : 'black');
  const background =
    backgroundColor === 'white' ? REDS : ([backgroundColor, backgroundColor] as const);
  return (
    <View style={styles.band}>
      <LinearGradient colors={background} start={{ x: 0, y: 0.25 }} style={styles.background} />
      <View accessible role="heading" aria-label={sale.title}>
        <Picture
          path={
            AppConfig.developmentENV === 'stg'
              ? AppConfig.imageTestingMV + sale.small_banner
              : sale.small_banner
          }
          width={dimensions.width * 0.6}
          height={50}
          style={styles.banner}
        />
      </View>
      <View style={styles.line}>
        <PrimaryTextMedium style={[styles.text, styles.goal, { color: ink }]}>
          {isOver ? 'Telah berakhir' : isOpen ? 'Akan berakhir pada' : 'Akan dimulai dalam'}
        </PrimaryTextMedium>
        <ClockDigits
          seconds={secondsUntil(countdownTarget(sale, answeredAt), now)}
          size={16}
          background={timeColor || 'rgba(0, 0, 0, 0.3)'}
          color={timeTextColor || (timeColor ? 'black' : ink)}
        />
        <Pressable
          role="button"
          aria-label="S&K, syarat dan ketentuan flash sale"
          hitSlop={16}
          onPress={() => terms.current?.setModal(true)}
          style={styles.terms}
        >
          <View style={[styles.divider, { backgroundColor: ink }]} />
          <PrimaryTextBold style={[styles.text, { color: tncColor || ink }]}>S&K</PrimaryTextBold>
          <Icon name="information-outline" size={14} color={ink} />
        </Pressable>
      </View>
      <ProductRow
        products={sale.products}
        card={{
          itmData: { itm_campaign: event, itm_source: `flash-sale-${event}` },
          hidePrice: !isOpen,
          noWishlist: true,
          mixpanelData: properties,
        }}
      />
      {hasButton && <Button fullWidth title={buttonText} onPress={showAll} style={styles.button} />}
      <TermsSheet
        ref={terms}
        terms={{ tncTitle: 'Syarat & Ketentuan', tncDescription: [sale.term_conditions] }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: space.md, marginTop: space.xl, paddingTop: space.lg },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: HEAD },
  banner: { alignSelf: 'center', borderRadius: radii.sm, backgroundColor: 'transparent' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    paddingHorizontal: space.lg,
  },
  goal: { flexShrink: 1, textAlign: 'right' },
  text: { fontSize: 12 },
  terms: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  divider: { width: 1, height: 14, marginRight: space.xs },
  button: { marginHorizontal: space.lg },
});
