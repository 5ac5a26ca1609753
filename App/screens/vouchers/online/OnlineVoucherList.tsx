import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { compareTexts } from '@/basics/lists';
import { copyVoucher } from '@/components/voucher/copyVoucher';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import type { SnackbarType } from '@/kit/page/Snackbar';
import { PrimaryText, space } from '@/theme';
import type { OnlineVoucher } from '@/types/voucher';
import type { useOnlineVouchers } from '../useWallet';
import VoucherList from '../VoucherList';
import OwnVoucherCard from './OwnVoucherCard';
import PromoCode from './PromoCode';

interface Props {
  /** The customer's own vouchers, or the codes of promotions. */
  type: 'mine' | 'promo';
  wallet: ReturnType<typeof useOnlineVouchers>;
  /** Shows a text in the page's message bar. */
  onMessage: (message: string, type?: SnackbarType) => void;
}

const isMine = ({ voucher_category }: OnlineVoucher) => voucher_category === 'mine';

/** Vouchers for the app, the next to expire first. */
export default function OnlineVoucherList({ type, wallet, onMessage }: Props) {
  const navigation = useNavigation();
  const sheet = useRef<EasyModalRef>(null);
  const [terms, setTerms] = useState('');
  const vouchers = wallet.vouchers
    ?.filter((voucher) => isMine(voucher) === (type === 'mine'))
    .sort((one, other) => compareTexts(one.expired_date, other.expired_date));

  const showTerms = ({ snk = '' }: OnlineVoucher) => {
    setTerms(snk);
    sheet.current?.setModal(true);
  };
  return (
    <>
      <VoucherList {...wallet} vouchers={vouchers ?? null}>
        {(voucher) =>
          isMine(voucher) ? (
            <OwnVoucherCard
              voucher={voucher}
              onPress={() => navigation.navigate('OnlineVoucherDetailPage', { voucher })}
            />
          ) : (
            <PromoCode
              voucher={voucher}
              onTerms={() => showTerms(voucher)}
              onCopy={() => copyVoucher(voucher.voucher_code, onMessage, 'Kode Tersalin')}
            />
          )
        }
      </VoucherList>
      <EasyModal ref={sheet} close withPadding title="Syarat dan Ketentuan" size={60}>
        <ScrollView contentContainerStyle={{ padding: space.lg }}>
          <PrimaryText style={{ fontSize: 14, lineHeight: 21 }}>{terms}</PrimaryText>
        </ScrollView>
      </EasyModal>
    </>
  );
}
