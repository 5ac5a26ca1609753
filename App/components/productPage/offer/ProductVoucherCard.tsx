import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { copyVoucher } from '@/components/voucher/copyVoucher';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import ProgressBar from '@/kit/progress/ProgressBar';
import { colors, PrimaryText, PrimaryTextBold, radii, SecondaryTextBold, space } from '@/theme';
import type { VoucherInformation } from '@/types/product';
import { useProductDetail } from '../page/ProductDetailContext';
import { percentUsed, quotaColour, timeOfDay } from './voucherQuota';

interface Props {
  voucherInformation: VoucherInformation;
}

/** The voucher that belongs to a product, with its code and how much of it is left. */
export default function ProductVoucherCard({ voucherInformation }: Props) {
  const { actions, remainingVoucher, callSnackbar, navigation } = useProductDetail();
  const { header, voucher_code, start_date, end_date, sku = '' } = voucherInformation;

  useEffect(() => {
    actions.getVoucherRemaining(voucher_code);
  }, [actions, voucher_code]);

  const showTnc = () =>
    navigation.navigate('ZimoStatic', {
      itemDetail: { data: { url_key: 'voucher-pdp' } },
      itmData: { itm_source: 'pdp', itm_campaign: `voucher-pdp-${sku}` },
    });

  const percent = percentUsed(voucherInformation, remainingVoucher?.remaining);
  return (
    <LinearGradient colors={[colors.domvelaBlue, '#2F6FB0']} style={styles.card}>
      <PrimaryTextBold style={styles.title}>{header}</PrimaryTextBold>
      <Pressable role="link" hitSlop={16} onPress={showTnc} style={styles.terms}>
        <PrimaryText style={styles.white}>Syarat & Ketentuan</PrimaryText>
        <Icon name="help-circle" size={14} color="white" />
      </Pressable>
      <PrimaryTextBold style={[styles.white, styles.centred]}>
        {`Berlaku pukul ${timeOfDay(start_date)} - ${timeOfDay(end_date)} WIB`}
      </PrimaryTextBold>
      <View style={styles.strip}>
        <Icon name="tag" size={18} color={colors.domvelaBlue} />
        <PrimaryText style={styles.code}>
          {'Kode Promo '}
          <SecondaryTextBold>{voucher_code}</SecondaryTextBold>
        </PrimaryText>
        <Button
          small
          title="Salin"
          label="Salin kode voucher"
          onPress={() => copyVoucher(voucher_code, callSnackbar)}
        />
      </View>
      <View style={styles.quota}>
        <PrimaryText style={styles.white}>Tersedia</PrimaryText>
        {percent !== null && (
          <ProgressBar
            label="Voucher terpakai"
            percent={percent}
            color={quotaColour(percent)}
            style={styles.track}
          />
        )}
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm, padding: space.md, borderRadius: radii.md },
  title: { fontSize: 18, textAlign: 'center', color: 'white' },
  terms: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
  white: { fontSize: 12, color: 'white' },
  centred: { textAlign: 'center' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.xs,
    paddingLeft: space.md,
    borderRadius: radii.sm,
    backgroundColor: 'white',
  },
  code: { flex: 1, fontSize: 13 },
  quota: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  track: { flex: 1, backgroundColor: '#f0f2f7' },
});
