import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import Answer from '@/kit/page/Answer';
import Page from '@/kit/page/Page';
import { AskToSignIn } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import DigitalStampActions from '@/store/digistamp';
import { useAppDispatch, useAppSelector, useRefetchOnAppReturn } from '@/store/hooks';
import UserActions from '@/store/user';
import { PrimaryText, space, TertiaryTextBold } from '@/theme';
import ProgramRules from './ProgramRules';
import ProgramTerms, { TERMS_TITLE } from './ProgramTerms';
import StampBanner from './StampBanner';
import StampCard from './StampCard';
import StampProducts from './StampProducts';
import StampsLoading from './StampsLoading';
import { isPageFull } from './stampPages';
import { useStamps } from './useStamps';

/** The stamp programme: its rules, the products it makes cheaper, and the customer's stamps. */
export default function DigitalStamps({ navigation }: ScreenProps<'DigitalStamps'>) {
  const dispatch = useAppDispatch();
  const terms = useRef<EasyModalRef>(null);
  const customer = useAppSelector(({ user }) => user.user);
  useRefetchOnAppReturn(UserActions.userRequest);
  const { isSignedIn, program, balance } = useStamps();
  const stamp = balance.data;
  // Until the profile has loaded, a signed-in customer counts as a member.
  const isMember = customer ? Boolean(customer.is_member) : isSignedIn;

  const reportOpening = useEffectEvent(() => {
    trackMixpanel(eventType.DS_SCREEN, { 'Membership Status': isMember });
  });
  useEffect(() => reportOpening(), []);
  useEffect(() => {
    // A sign-out empties the whole record, so the programme is loaded again, too.
    dispatch(DigitalStampActions.detailRequest());
    if (isSignedIn) dispatch(DigitalStampActions.totalStampRequest());
  }, [isSignedIn, dispatch]);

  const showTerms = () => terms.current?.setModal(true);
  const openTerms = () => {
    showTerms();
    trackMixpanel(eventType.DS_SNK, { location: 'Digital Stamps Domvela' });
  };
  const exchange = () => {
    trackMixpanel(eventType.DS_EXCHANGE_STAMP);
    navigation.navigate('DigiStampExchange');
  };
  return (
    <Page
      scroll
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        !isMember && (
          <PrimaryText style={styles.notice}>
            Anda belum terdaftar menjadi member Domvela, lihat{' '}
            <TertiaryTextBold role="link" onPress={showTerms} style={styles.notice}>
              Syarat Dan Ketentuan
            </TertiaryTextBold>
          </PrimaryText>
        )
      }
      style={styles.page}
    >
      <StampBanner />
      <Answer {...program}>
        {(rules) => (
          <>
            <ProgramRules program={rules} />
            {rules.items && (
              <StampProducts title="Tukarkan dengan produk berikut" products={rules.items} />
            )}
            <Button
              small
              kind="text"
              title="Lihat Syarat & Ketentuan"
              onPress={openTerms}
              textStyle={styles.link}
            />
            <View style={styles.own}>
              {isSignedIn ? (
                <>
                  <Answer {...balance} loading={<StampsLoading />}>
                    {(loadedBalance) => <StampCard balance={loadedBalance} />}
                  </Answer>
                  <Button
                    fullWidth
                    title="Tukar Stamp Sekarang"
                    disabled={customer?.is_member === 0 || !stamp || !isPageFull(stamp)}
                    onPress={exchange}
                  />
                </>
              ) : (
                <Button fullWidth title="Masuk untuk melihat stamp Anda" onPress={AskToSignIn} />
              )}
            </View>
          </>
        )}
      </Answer>
      <EasyModal ref={terms} close withPadding title={TERMS_TITLE} size={70}>
        <ProgramTerms />
      </EasyModal>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.lg, paddingBottom: space.lg },
  own: { gap: space.lg, paddingHorizontal: space.lg },
  link: { textDecorationLine: 'underline' },
  notice: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
