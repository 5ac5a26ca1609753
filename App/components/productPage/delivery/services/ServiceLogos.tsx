import { StyleSheet, View } from 'react-native';
import { useProductDetail } from '@/components/productPage/page/ProductDetailContext';
import AppConfig from '@/config/AppConfig';
import Shimmer from '@/kit/loading/Shimmer';
import { space } from '@/theme';
import { isSoldOut } from '../deliveryWays';
import DeliveryLogo, { LOGO_HEIGHT } from './DeliveryLogo';
import DeliveryLogoStrip from './DeliveryLogoStrip';

const GROUP_COMPANIES = ['ZBT', 'NWK'];

/** The logo of each delivery service, in colour if it delivers the product to the district. */
export default function ServiceLogos() {
  const { activeVariant, canDelivery, fetchingCanDelivery, payload, stock } = useProductDetail();
  if (fetchingCanDelivery) return <Shimmer height={2 * LOGO_HEIGHT + space.sm} />;
  const company = payload?.supplier?.supplier_alias ?? '';
  const isUnavailable = isSoldOut(stock);
  const hasFleet = isUnavailable ? company === 'NWK' : GROUP_COMPANIES.includes(company);
  return (
    <View style={styles.logos}>
      <View style={styles.logo}>
        <DeliveryLogo name="reguler" active={!!canDelivery?.can_delivery} />
      </View>
      {(hasFleet || !isUnavailable) && (
        <View style={styles.logo}>
          <DeliveryLogo name="ownFleet" active={hasFleet && !!canDelivery?.can_delivery_ownfleet} />
        </View>
      )}
      {AppConfig.enableGosend && activeVariant && <DeliveryLogoStrip canDelivery={canDelivery} />}
    </View>
  );
}

const styles = StyleSheet.create({
  logos: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.sm },
  logo: { width: '40%' },
});
