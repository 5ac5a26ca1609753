import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Lottie from '@/kit/animation/Lottie';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import type { AppNavigationObject, ProfileTabParams } from '@/navigation/params';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { radii, space } from '@/theme';
import { invitationOf, linkedPart } from '../questions';
import MemberBenefitSheet from './MemberBenefitSheet';

const TITLE = 'Keuntungan Menjadi Member';

interface Props {
  navigation: AppNavigationObject;
  params?: ProfileTabParams;
}

/** Invites a customer without a member card to become a member. Links can open its sheet. */
export default function MemberUpgrade({ navigation, params }: Props) {
  const dispatch = useAppDispatch();
  const sheet = useRef<EasyModalRef>(null);
  const fetchingMember = useAppSelector(({ user }) => user.fetchingMember);
  // The customer buys the membership through the cart.
  const cart = useAppSelector((state) => state.cart);
  const invitation = useAppSelector(invitationOf);
  const isChecking = invitation === 'checking';

  const handleOpenModal = () => {
    if (cart.success) dispatch(CartActions.cartResetSuccess());
    sheet.current?.setModal(true);
  };

  const close = () => sheet.current?.setModal(false);

  const resetNavigationParams = () =>
    navigation.setParams({ from: undefined, destination: undefined });

  const partInLink = linkedPart(params, invitation === 'open');
  const openLinkedPart = useEffectEvent((part: 'benefits' | 'vouchers') => {
    if (part === 'benefits') sheet.current?.setModal(true);
    else navigation.navigate('PointPage', { tabScreen: 'Voucher Redeem' });
    resetNavigationParams();
  });
  useEffect(() => {
    if (partInLink) openLinkedPart(partInLink);
  }, [partInLink]);

  const isBusy = isChecking || (cart.fetching && fetchingMember);
  return (
    <>
      {invitation && (
        <Pressable
          role="button"
          aria-label={TITLE}
          aria-busy={isBusy}
          disabled={isChecking || cart.fetching}
          onPress={handleOpenModal}
          style={styles.banner}
        >
          <Image
            source={require('@/assets/images/domvela/keuntungan-member.webp')}
            style={styles.picture}
          />
          {isBusy && (
            <View style={styles.veil}>
              <Lottie buttonBlueLoading style={styles.dots} />
            </View>
          )}
        </Pressable>
      )}
      <EasyModal ref={sheet} fullSize noRadius noSafeView>
        <HeaderComponent back pageName={TITLE} leftAction={close} />
        <MemberBenefitSheet handleModal={close} />
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  banner: {
    marginTop: 10,
    marginHorizontal: space.lg,
    overflow: 'hidden',
    borderRadius: radii.md,
  },
  picture: { width: '100%', height: 'auto', aspectRatio: 720 / 260 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  dots: { width: 90, height: 50 },
});
