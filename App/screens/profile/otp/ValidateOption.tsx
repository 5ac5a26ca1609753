import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import AccountError from '@/components/account/otp/AccountError';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import Button from '@/kit/controls/Button';
import Loading from '@/kit/loading/Loading';
import Page from '@/kit/page/Page';
import { useInFront } from '@/kit/page/useInFront';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { contactIn } from '@/store/otpFlows';
import { SecondaryTextMedium, space } from '@/theme';
import OtpChannelItem from './OtpChannelItem';

/** Lets the shopper choose how the code is sent. */
export default function ValidateOption({ navigation, route }: ScreenProps<'ValidateOption'>) {
  const dispatch = useAppDispatch();
  const isInFront = useInFront();
  const otp = useAppSelector((state) => state.otp);
  const { dataChoices, fetchingChoices, fetchingGenerate } = otp;
  const channels = typeof dataChoices === 'object' ? dataChoices?.types : undefined;
  const isBusy = fetchingChoices || fetchingGenerate;

  const { data, dataTemp } = route.params?.choicesParam ?? {};
  const contact = contactIn(dataTemp ?? otp.dataTemp);
  const query =
    data ?? (contact && { action: contact.action, verification_input: contact.phone ?? '' });
  const ask = () => {
    if (query) dispatch(OtpActions.otpChoicesRequest(query, dataTemp));
  };

  const error = otp.errGenerate ?? otp.err;
  // The page before this one may have requested the channels already, or an earlier visit left
  // them.
  const hasAsked = fetchingChoices || channels || error;
  const askIfNeeded = useEffectEvent(() => {
    if (data || !hasAsked) ask();
  });
  useEffect(() => {
    askIfNeeded();
    return () => {
      dispatch(OtpActions.otpResetStatus());
    };
  }, [dispatch]);

  const isSent = isInFront && otp.successGenerate;
  useEffect(() => {
    if (!isSent) return;
    dispatch(OtpActions.otpResetStatus());
    navigation.replace('ValidateOtp');
  }, [isSent, dispatch, navigation]);

  return (
    <>
      <Page
        scroll
        hasHelpButton
        header={<HeaderComponent home navigation={navigation} />}
        style={styles.page}
      >
        <SecondaryTextMedium style={styles.prompt}>
          Pilih salah satu metode dibawah ini untuk mendapatkan kode verifikasi
        </SecondaryTextMedium>
        {isBusy ? (
          <View style={styles.wait}>
            <Loading />
          </View>
        ) : (
          channels?.map((channel) => <OtpChannelItem key={channel} item={channel} />)
        )}
        {!isBusy && !!error && (
          <>
            <AccountError>{error}</AccountError>
            {!channels && query && <Button kind="outlined" title="Coba Lagi" onPress={ask} />}
            {/* The contact may have an account already. The header has no way back to its form. */}
            <Button kind="text" title="Kembali" onPress={() => leave(navigation)} />
          </>
        )}
      </Page>
      <FloatingHelpButton />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.md, padding: space.lg },
  prompt: { marginVertical: space.md, fontSize: 15, lineHeight: 22, textAlign: 'center' },
  wait: { height: 120 },
});
