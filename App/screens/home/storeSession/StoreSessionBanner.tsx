import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import AlertModal from '@/kit/modal/AlertModal';
import { useLastValue } from '@/kit/page/useLastValue';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { colors, PrimaryText, radii, SecondaryTextBold, shadow, space } from '@/theme';
import StoreSessionBannerAddon from './StoreSessionBannerAddon';

/** Names the store that the shopper is in, with a button to leave it. */
export default function StoreSessionBanner() {
  const dispatch = useAppDispatch();
  const store = useAppSelector(({ storeNewRetail }) => storeNewRetail.data);
  const lastStore = useLastValue(store);
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  if (isVisible && !store) close();
  const leave = () => {
    close();
    dispatch(CartActions.cartTypeRequest());
    dispatch(CartActions.cartDeleteRequest());
  };
  return (
    <>
      {store && (
        <View style={styles.place}>
          <View style={[styles.band, shadow]}>
            <PrimaryText>Selamat datang di toko</PrimaryText>
            <SecondaryTextBold style={styles.name}>{store.store_name}</SecondaryTextBold>
            <IconButton
              icon="close-circle"
              label="Keluar dari toko"
              size={20}
              onPress={() => setIsVisible(true)}
              style={styles.close}
            />
          </View>
          <StoreSessionBannerAddon />
        </View>
      )}
      <AlertModal
        modalVisible={isVisible}
        onDismiss={close}
        title="Konfirmasi"
        message={[
          'Anda akan keluar dari sesi di Toko',
          lastStore?.store_name.replace(/, ?/g, ',\n'),
          '\nCek kembali keranjang belanjaan Anda, jangan sampai ada produk tertinggal.',
          '\nTerimakasih',
        ].join('\n')}
        buttons={[
          { buttonPrimary: true, text: 'Iya', onPress: leave },
          { text: 'Tidak', onPress: close },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  place: { gap: space.md, margin: space.lg, marginBottom: 0 },
  band: {
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.lg,
    paddingHorizontal: 44,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  name: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  close: { position: 'absolute', top: 0, right: 0, width: 44, height: 44 },
});
