import { StyleSheet, View } from 'react-native';
import { useProductDetail } from '@/components/productPage/page/ProductDetailContext';
import AppConfig from '@/config/AppConfig';
import Shimmer from '@/kit/loading/Shimmer';
import { space } from '@/theme';
import { isSoldOut } from '../deliveryWays';
import DeliveryLogo, { LOGO_HEIGHT } from './DeliveryLogo';
import DeliveryLogoStrip from './DeliveryLogoStrip';

const OF_THE_GROUP = ['ZBT', 'NWK'];

/** The logo of each delivery service, in colour if it delivers the product to the district. */
export default function ServiceLogos() {
  const { activeVariant, canDelivery, fetchingCanDelivery, payload, stock } = useProductDetail();
  if (fetchingCanDelivery) return <Shimmer height={2 * LOGO_HEIGHT + space.sm} />;
  const company = payload?.supplier?.supplier_alias ?? '';
  const isMissing = isSoldOut(stock);
  const hasFleet = isMissing ? company === 'NWK' : OF_THE_GROUP.includes(company);
  return (
    <View style={styles.logos}>
      <View style={styles.logo}>
        <DeliveryLogo name="reguler" active={!!canDelivery?.can_delivery} />
      </View>
      {(hasFleet || !isMissing) && (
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
