import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import PatchPhoneModal from '@/components/account/PatchPhoneModal';
import SoldOutBox from '@/components/cart/adding/SoldOutBox';
import { useAddToCart } from '@/components/cart/adding/useAddToCart';
import Button from '@/kit/controls/Button';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { useCustomerState } from '@/store/useCustomerState';
import type { PickupSelection } from '@/types/availability';
import DeliveryOption from '../delivery/DeliveryOption';
import { returnTo, useProductDetail } from '../page/ProductDetailContext';
import { offerOf } from './barOffer';

/** The main button of a product page, or the reason why there is nothing to buy. */
export default function ProductAddToCartBar() {
  const page = useProductDetail();
  const { add, isAdding, isCartBusy } = useAddToCart(page);
  const profile = useAppSelector(({ user }) => user.user);
  const account = useAppSelector(({ auth }) => auth.user);
  const sheet = useRef<EasyModalRef>(null);
  const [isAskingPhone, setIsAskingPhone] = useCustomerState(false);

  const handleAddToCart = () => {
    if (profile?.phone === '' && !account?.is_phone_valid) setIsAskingPhone(true);
    else if (profile || account) sheet.current?.setModal(true);
    else Navigate('Profile', { from: 'AddToCartButton', fromPDP: returnTo(page) });
  };

  const { label, canBuy, isLoading, isUnknown } = offerOf(page);
  const isWaiting = isLoading || isAdding || (canBuy && isCartBusy);
  return (
    <>
      {isWaiting || canBuy || isUnknown ? (
        <Button
          fullWidth
          kind={isWaiting ? 'outlined' : 'filled'}
          busy={isWaiting}
          title={isWaiting ? 'Tambah ke keranjang' : label}
          textStyle={styles.text}
          onPress={isUnknown ? page.actions.retryFailed : handleAddToCart}
        />
      ) : (
        <SoldOutBox large title={label} />
      )}
      <EasyModal ref={sheet} size={80} close withPadding title="Pilih Metode">
        <DeliveryOption
          onClickBuyNow={(selection?: PickupSelection) => {
            sheet.current?.setModal(false);
            add(selection);
          }}
        />
      </EasyModal>
      <PatchPhoneModal
        patchPhoneModal={isAskingPhone}
        handleClosePhoneModal={() => setIsAskingPhone(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16 } });
