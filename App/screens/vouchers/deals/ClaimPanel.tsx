import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import AlertModal, { ImageName } from '@/components/kit/modal/AlertModal';
import { eventType, trackMixpanel } from '@/library/analytics';
import { failureOf } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { useRequest } from '@/library/http/useRequest';
import { AskToSignIn } from '@/navigation/NavigationService';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import { SecondaryTextBold, space } from '@/theme';
import type { DealsType, VoucherDeal } from '@/types/voucher';
import ClaimButton from './ClaimButton';

const MEMBERS_ONLY = 1;
const REFUSAL = 'Maaf, Voucher Deals ini hanya untuk member';

interface Props {
  deal: VoucherDeal;
  /** The deal has a voucher less. */
  onClaimed: () => void;
  onRefused: (reason: string) => void;
}

/** Claims a voucher of a deal, for the app or for the stores. */
export default function ClaimPanel({ deal, onClaimed, onRefused }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const customer = useAppSelector(customerOf);
  const { fetching, ask } = useRequest(requests.claimVoucherDeal);
  const [choice, setChoice] = useState<DealsType | null>(null);
  const [isClaimed, setIsClaimed] = useState(false);
  const { voucher_deals_id, title } = deal;

  const choose = (type: DealsType) => {
    setChoice(type);
    const event =
      type === 'online' ? eventType.CLAIM_VOUCHER_ONLINE : eventType.CLAIM_VOUCHER_STORE;
    trackMixpanel(event, { 'Voucher Name': title });
  };
  const cancel = () => {
    if (fetching) return;
    setChoice(null);
    trackMixpanel(eventType.BATALKAN_CLAIM_VOUCHER_DEALS);
  };
  const refuse = (reason: string) => {
    setChoice(null);
    trackMixpanel(eventType.ERROR_CLAIM_VOUCHER_DEALS, { Reason: reason });
    onRefused(reason);
  };

  const claim = async () => {
    if (!choice) return;
    if (!customer) {
      setChoice(null);
      return AskToSignIn();
    }
    if (deal.user_type === MEMBERS_ONLY && !customer.is_paid_member) return refuse(REFUSAL);
    trackMixpanel(eventType.LANJUT_CLAIM_VOUCHER_DEALS);
    const failure = failureOf(await ask({ voucher_deals_id, type: choice }));
    if (failure) return refuse(failure);
    setChoice(null);
    setIsClaimed(true);
    onClaimed();
    dispatch(
      choice === 'online'
        ? UserActions.userOnlineVoucherRequest()
        : UserActions.userVoucherRequest(),
    );
  };
  const openWallet = () => {
    setIsClaimed(false);
    trackMixpanel(eventType.LIHAT_VOUCHER_SAYA, { Location: 'Voucher Deals' });
    navigation.navigate('TabViewOnlineVoucher');
  };

  return (
    <>
      <SecondaryTextBold style={styles.title}>Klaim Menjadi</SecondaryTextBold>
      <View style={styles.buttons}>
        <ClaimButton deal={deal} type="online" onPress={() => choose('online')} />
        <ClaimButton deal={deal} type="offline" onPress={() => choose('offline')} />
      </View>
      <AlertModal
        modalVisible={choice !== null}
        isLoading={fetching}
        title={'Apakah Anda sudah yakin\ndengan pilihan voucher ini?'}
        onDismiss={cancel}
        buttons={[
          { text: 'Ya', buttonPrimary: true, onPress: claim },
          { text: 'Batalkan', onPress: cancel },
        ]}
      />
      <AlertModal
        modalVisible={isClaimed}
        imageName={ImageName.SUCCESS_REDEEM_VOUCHER}
        title="Voucher Berhasil Diklaim"
        onDismiss={() => setIsClaimed(false)}
        buttons={[
          { text: 'Lihat Voucher Wallet', buttonPrimary: true, onPress: openWallet },
          { text: 'Kembali', onPress: () => setIsClaimed(false) },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: space.md },
});
