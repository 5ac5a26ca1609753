import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { invalidateTags } from '@/http/tags';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import type { Messages } from '@/kit/page/useMessages';
import { AskToSignIn } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { customerOf } from '@/store/customer';
import { useAppSelector, useRefetchOnAppReturn } from '@/store/hooks';
import type { Callback } from '@/store/storeRecord';
import { useChange } from '@/store/useChange';
import { useCustomerState } from '@/store/useCustomerState';
import UserActions from '@/store/user';
import VoucherActions from '@/store/voucher';
import { dropBreaksIfScaled, SecondaryTextBold } from '@/theme';
import type { DealsType, VoucherDeal } from '@/types/voucher';
import ClaimButtons from './ClaimButtons';

const MEMBERS_ONLY = 1;
const REFUSAL = 'Maaf, Voucher Deals ini hanya untuk member';
const CLAIMED = 'Voucher Berhasil Diklaim';

interface Props {
  deal: VoucherDeal;
  messages: Messages;
}

/** Claims a voucher of a deal, for the app or for the stores. */
export default function ClaimPanel({ deal, messages: { tell, tellIfGone } }: Props) {
  const navigation = useNavigation();
  const customer = useAppSelector(customerOf);
  useRefetchOnAppReturn(UserActions.userRequest);
  const [choice, setChoice] = useCustomerState<DealsType | null>(null);
  const [isClaimed, setIsClaimed] = useCustomerState(false);
  const { voucher_deals_id, title } = deal;
  const { isSending: isClaiming, send } = useChange((type: DealsType, end: Callback) =>
    VoucherActions.claimDealsRequest(voucher_deals_id, type, end),
  );

  const choose = (type: DealsType) => {
    setChoice(type);
    const event =
      type === 'online' ? eventType.CLAIM_VOUCHER_ONLINE : eventType.CLAIM_VOUCHER_STORE;
    trackMixpanel(event, { 'Voucher Name': title });
  };
  const cancel = () => {
    setChoice(null);
    if (!isClaiming) trackMixpanel(eventType.BATALKAN_CLAIM_VOUCHER_DEALS);
  };
  const refuse = (reason: string) => {
    setChoice(null);
    trackMixpanel(eventType.ERROR_CLAIM_VOUCHER_DEALS, { Reason: reason });
    tell(reason, 'error');
  };
  const handleAnswer = (failure: string | null) => {
    if (failure) return refuse(failure);
    setChoice(null);
    setIsClaimed(true);
    tellIfGone(CLAIMED);
  };

  const claim = () => {
    if (!choice) return;
    if (!customer) {
      setChoice(null);
      return AskToSignIn();
    }
    if (deal.user_type === MEMBERS_ONLY && !customer.is_paid_member) {
      // The customer may have paid for the membership in a store by now.
      invalidateTags(['profile']);
      return refuse(REFUSAL);
    }
    trackMixpanel(eventType.LANJUT_CLAIM_VOUCHER_DEALS);
    send(choice, handleAnswer);
  };
  const openWallet = () => {
    setIsClaimed(false);
    trackMixpanel(eventType.LIHAT_VOUCHER_SAYA, { Location: 'Voucher Deals' });
    navigation.navigate('TabViewOnlineVoucher');
  };

  return (
    <>
      <SecondaryTextBold style={styles.title}>Klaim Menjadi</SecondaryTextBold>
      <ClaimButtons deal={deal} disabled={isClaiming} onChoose={choose} />
      <AlertModal
        modalVisible={choice !== null}
        isLoading={isClaiming}
        title={dropBreaksIfScaled('Apakah Anda sudah yakin\ndengan pilihan voucher ini?')}
        onDismiss={cancel}
        buttons={[
          { text: 'Ya', buttonPrimary: true, onPress: claim },
          // Closing doesn't stop the claim: a message tells how it ended.
          { text: isClaiming ? 'Tutup' : 'Batalkan', onPress: cancel },
        ]}
      />
      <AlertModal
        modalVisible={isClaimed}
        imageName={ImageName.SUCCESS_REDEEM_VOUCHER}
        title={CLAIMED}
        onDismiss={() => setIsClaimed(false)}
        buttons={[
          { text: 'Lihat Voucher Wallet', buttonPrimary: true, onPress: openWallet },
          { text: 'Kembali', onPress: () => setIsClaimed(false) },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 14, textAlign: 'center' } });
