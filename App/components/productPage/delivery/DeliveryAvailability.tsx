import { Image, StyleSheet, View } from 'react-native';
import DistrictLine from '@/components/delivery/district/DistrictLine';
import type { District } from '@/components/delivery/district/useDistrict';
import AppConfig from '@/config/AppConfig';
import Shimmer from '@/kit/loading/Shimmer';
import FailureLine from '@/kit/page/FailureLine';
import Note from '@/kit/text/Note';
import { useAppSelector } from '@/store/hooks';
import { dimensions, fonts, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import { useProductDetail } from '../page/ProductDetailContext';
import { areWaysUnknown, isSoldOut, onlySends, WAYS_UNKNOWN, waysOf } from './deliveryWays';
import PickupComponent from './pickup/PickupComponent';
import FreeShippingBanner from './services/FreeShippingBanner';
import { isWorthFreeDelivery } from './services/freeAreas';
import ServiceLogos from './services/ServiceLogos';
import { includesInstallation, noInstantCourier } from './services/services';

const freeIcon = require('@/assets/images/domvela/free-banner-icon.webp');

interface Props {
  district: District;
  /** The shopper has chosen the district. */
  isChosen: boolean;
  ownFleet?: string;
  /** Opens the choice of another district. */
  onChange: () => void;
}

/** The ways to deliver the shown product to the district, or to pick it up. */
export default function DeliveryAvailability({ district, isChosen, ownFleet, onChange }: Props) {
  const page = useProductDetail();
  const { activeVariant, quantity, stock, canDelivery, payload } = page;
  const coverage = useAppSelector(({ misc }) => misc.expressDelivery);

  if (!stock && page.fetchingStock) return <Shimmer height={240} />;
  if (areWaysUnknown(page))
    return (
      <View style={styles.block}>
        <DistrictLine district={district} onPress={onChange} />
        <FailureLine text={WAYS_UNKNOWN} onRetry={page.actions.retryFailed} />
      </View>
    );
  if (isSoldOut(stock)) return <ServiceLogos />;

  const lacksInstantCourier =
    AppConfig.enableGosend && canDelivery && !canDelivery.can_delivery_gosend;
  return (
    <View style={styles.block}>
      {canDelivery?.can_delivery && (
        <FreeShippingBanner
          activeVariant={activeVariant}
          stock={stock}
          categories={payload?.categories}
        />
      )}
      <SecondaryTextBold role="heading" style={styles.title}>
        Jenis Pengiriman Tersedia
      </SecondaryTextBold>
      {lacksInstantCourier && (
        <Note>
          {noInstantCourier(coverage, district.kecamatan.name)}
          <SecondaryTextMedium role="link" onPress={onChange} style={styles.link}>
            ubah lokasi
          </SecondaryTextMedium>
        </Note>
      )}
      <ServiceLogos />
      {!onlySends(waysOf(page).stores[0]) && <PickupComponent />}
      <SecondaryTextBold role="heading" style={styles.title}>
        Ketersediaan Pengiriman
      </SecondaryTextBold>
      <DistrictLine district={district} onPress={onChange} />
      {isChosen && isWorthFreeDelivery(activeVariant, quantity) && (
        <Note picture={<Image source={freeIcon} style={styles.free} />}>
          <SecondaryTextMedium style={styles.strong}>Bebas Biaya Pengiriman</SecondaryTextMedium>
          {' area Jabodetabek dengan min pembelanjaan Rp.\u00a0500.000*'}
        </Note>
      )}
      {!!ownFleet && (
        <Note>
          {`Pengiriman menggunakan ${ownFleet === 'ZBT' ? 'Orv' : 'Domvela'} Delivery khusus area Jakarta ± 3 Hari`}
        </Note>
      )}
      {includesInstallation(payload?.attributes) && (
        <View style={styles.installation}>
          <Image
            source={require('@/assets/images/instalasi.webp')}
            accessible
            aria-label="Termasuk pemasangan"
            style={styles.picture}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.md },
  title: { fontSize: 16 },
  link: { textDecorationLine: 'underline' },
  strong: { fontFamily: fonts.bold },
  free: { width: 40, height: 40 },
  installation: { height: dimensions.width * 0.16 },
  picture: { width: '100%', height: '100%', resizeMode: 'cover' },
});
