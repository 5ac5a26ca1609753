import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import FailureLine from '@/kit/page/FailureLine';
import Note from '@/kit/text/Note';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { PickupSelection } from '@/types/availability';
import { useProductDetail } from '../page/ProductDetailContext';
import { areWaysUnknown, pickupHere, WAYS_UNKNOWN, waysOf } from './deliveryWays';
import PickupModal from './pickup/PickupModal';
import WayCard from './WayCard';

interface Props {
  /** Called with the chosen store for a pickup, and without a value for a delivery. */
  onClickBuyNow: (selection?: PickupSelection) => void;
}

/** How the shopper wants to get the product: the content of the sheet "Pilih Metode". */
export default function DeliveryOption({ onClickBuyNow }: Props) {
  const page = useProductDetail();
  const storeCode = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const [visitedStorePickup] = useState(() =>
    pickupHere(page, storeCode, page.route?.params?.isScanned),
  );
  const [pickup, setPickup] = useState(visitedStorePickup);
  const [isPickup, setIsPickup] = useState(!!visitedStorePickup);
  const stores = useRef<EasyModalRef>(null);

  const ways = waysOf(page);
  const canCollect = ways.canPickUp || !!visitedStorePickup;
  const isUnknown = areWaysUnknown(page);
  const hasWay = canCollect || ways.canSend;
  const canChoose = isPickup ? !!pickup : ways.canSend;

  const openStores = () => {
    trackMixpanel(eventType.PILIH_LOKASI_PICKUP);
    stores.current?.setModal(true);
  };
  const pickPickup = () => {
    if (!pickup) return openStores();
    trackMixpanel(eventType.PILIH_LOKASI_PICKUP);
    setIsPickup(true);
  };

  return (
    <View style={styles.sheet}>
      <ScrollView role="radiogroup" contentContainerStyle={styles.ways}>
        {canCollect && (
          <View style={styles.way}>
            <WayCard
              text="Pengambilan pesanan di toko: "
              picture={require('@/assets/images/ambil-sendiri.webp')}
              selected={isPickup}
              onPress={pickPickup}
            >
              {pickup && (
                <>
                  <SecondaryTextBold>{pickup.storeName}</SecondaryTextBold>
                  {pickup.distance !== undefined && (
                    <View style={styles.row}>
                      <Icon name="map-pin" size={16} color={colors.tertiary} />
                      <PrimaryText style={styles.small}>{pickup.distance} km</PrimaryText>
                    </View>
                  )}
                </>
              )}
            </WayCard>
            {!visitedStorePickup && (
              <>
                <Button
                  small
                  kind="outlined"
                  icon="search"
                  title="Pilih lokasi toko yang Anda inginkan"
                  fullWidth
                  onPress={openStores}
                />
                <View style={styles.row}>
                  <Icon name="information-outline" size={16} color={colors.tertiary} />
                  <PrimaryText style={styles.small}>
                    Pesanan dapat diambil setelah email konfirmasi dikirimkan.
                  </PrimaryText>
                </View>
              </>
            )}
          </View>
        )}
        {ways.canSend && (
          <WayCard
            text="Pesanan akan dikirim ke alamat Anda"
            picture={require('@/assets/images/dikirim.webp')}
            selected={!isPickup}
            onPress={() => setIsPickup(false)}
          />
        )}
        {isUnknown && <FailureLine text={WAYS_UNKNOWN} onRetry={page.actions.retryFailed} />}
        {!hasWay && !isUnknown && (
          <Note>
            Produk ini belum dapat dikirim ke lokasi Anda atau diambil di toko. Ubah lokasi
            pengiriman atau muat ulang halaman ini.
          </Note>
        )}
      </ScrollView>
      <Button
        fullWidth
        title="Pilih"
        style={!canChoose && styles.off}
        textStyle={[styles.text, !canChoose && styles.offText]}
        disabled={!canChoose}
        onPress={() => onClickBuyNow((isPickup && pickup) || undefined)}
      />
      <PickupModal
        ref={stores}
        stockFiltered={ways.stores}
        setPickup={(selection) => {
          setPickup(selection);
          setIsPickup(true);
          stores.current?.setModal(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: space.md, padding: space.lg },
  ways: { gap: space.lg },
  way: { gap: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  text: { fontSize: 16 },
  off: { opacity: 1, backgroundColor: '#F0F2F7' },
  offText: { color: colors.primary },
  small: { flexShrink: 1, fontSize: 12, lineHeight: 18 },
});
