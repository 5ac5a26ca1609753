import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { rupiah } from '@/basics/format';
import { useTillCode } from '@/components/account/useTillCode';
import Button from '@/kit/controls/Button';
import QrCode from '@/kit/qr/QrCode';
import { PrimaryText, PrimaryTextBold, SecondaryTextBold } from '@/theme';
import type { MemberVoucher } from '@/types/voucher';

interface Props {
  voucher: MemberVoucher;
  isDirect: boolean;
  onClose: () => void;
}

/** First what the voucher is worth, then its code for the till. */
export default function CashierCode({ voucher, isDirect, onClose }: Props) {
  const [isAtTill, setIsAtTill] = useState(isDirect);
  useTillCode(isAtTill);
  const { vouchercode, amount } = voucher;
  return (
    <>
      {!isAtTill && (
        <Image
          source={require('@/assets/images/domvela/redeem-voucher-pop-up.webp')}
          style={styles.picture}
        />
      )}
      {(!isAtTill || isDirect) && (
        <>
          <PrimaryText style={styles.text}>Jumlah Voucher Anda</PrimaryText>
          <SecondaryTextBold style={styles.amount}>{rupiah(Number(amount))}</SecondaryTextBold>
        </>
      )}
      {isAtTill && (
        <>
          <PrimaryText style={styles.text}>Berikan QR code ini ke kasir</PrimaryText>
          <QrCode value={vouchercode} size={160} label={`Kode QR voucher ${vouchercode}`} />
        </>
      )}
      <PrimaryTextBold selectable style={styles.text}>
        {isAtTill ? `Kode: ${vouchercode}` : vouchercode}
      </PrimaryTextBold>
      {!isAtTill && <Button fullWidth title="Offline (Toko)" onPress={() => setIsAtTill(true)} />}
      <Button fullWidth kind="outlined" title="Kembali" onPress={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: '80%', height: 'auto', aspectRatio: 559 / 318 },
  text: { fontSize: 14, textAlign: 'center' },
  amount: { fontSize: 20 },
});
