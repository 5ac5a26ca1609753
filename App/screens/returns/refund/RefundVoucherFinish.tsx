import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { rupiah, UpperCase } from '@/basics/format';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import FactRow from '@/kit/text/FactRow';
import { ReturnTo } from '@/navigation/NavigationService';
import type { AppNavigationObject } from '@/navigation/params';
import { backKey } from '@/platform/backKey';
import { PAID_OUT } from '@/shop/refund';
import { space } from '@/theme';
import type { BankAccount } from '@/types/voucher';
import InfoNote from '../InfoNote';

interface Props {
  /** Undefined if the answer was lost: the wallet doesn't say which account gets the money. */
  account?: BankAccount;
  amount: number;
  navigation: AppNavigationObject;
}

const openWallet = () => ReturnTo('VoucherPage');

/** Confirms a cash-out. The button and the back key both open the voucher wallet. */
export default function RefundVoucherFinish({ account, amount, navigation }: Props) {
  useEffect(
    () =>
      backKey.onPress(() => {
        if (!navigation.isFocused()) return false;
        openWallet();
        return true;
      }),
    [navigation],
  );
  return (
    <Page
      scroll
      style={styles.body}
      header={<HeaderComponent back navigation={navigation} leftAction={openWallet} />}
      footer={<Button fullWidth title="Selesai" onPress={openWallet} />}
    >
      <InfoNote
        text={
          account
            ? 'Dana Anda akan kami transfer ke rekening yang telah dipilih selambat-lambatnya 5 hari kerja. Kami akan mengirimkan email konfirmasi setelah dana berhasil dikembalikan'
            : PAID_OUT
        }
      />
      {account && (
        <>
          <FactRow isTotal label="Nama pemilik rekening" value={UpperCase(account.account_name)} />
          <FactRow isTotal label="Nomor rekening" value={account.account_number} />
        </>
      )}
      <FactRow isTotal label="Total pengembalian" value={rupiah(amount)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
});
