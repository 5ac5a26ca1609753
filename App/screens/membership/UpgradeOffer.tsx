import { StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { rupiah } from '@/basics/format';
import PlainAddToCartButton from '@/components/cart/adding/PlainAddToCartButton';
import HeaderComponent from '@/components/header/HeaderComponent';
import { purchaseLink } from '@/components/membership/purchaseLink';
import AppConfig from '@/config/AppConfig';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { UPGRADE } from '@/shop/memberships';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryText, radii, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';

const benefits: [title: string, isForAll: boolean][] = [
  ['Harga Khusus Member', true],
  ['Gratis Pengiriman', true],
  ['Info Promo & Event Terbaru', true],
  ['Belanja Dapat Point Rewards', false],
  ['Special Promo Poin Rewards', false],
  ['Penawaran Khusus Ulang Tahun', false],
  ['Pay All With Points', false],
  ['Special Merchandise', false],
];

const pages: Record<string, string> = {
  stg: AppConfig.stgApiURL,
  dev: AppConfig.devApiURL,
};

const Mark = ({ isOn }: { isOn: boolean }) => (
  <View role="img" accessible aria-label={isOn ? 'Ya' : 'Tidak'} style={styles.mark}>
    <Icon
      name={isOn ? 'check-circle' : 'close-circle'}
      size={20}
      color={isOn ? colors.green : colors.red}
    />
  </View>
);

/** Offers members of the sister brand the tier that earns points. */
export default function UpgradeOffer({ navigation }: ScreenProps<'MemberUpgrade'>) {
  const { snackbar, tell } = useMessages();
  const user = useAppSelector((state) => state.user.user);
  const newCard = useAppSelector(({ register }) => register.orvSuccess?.groups?.ZBT);
  const link = purchaseLink({
    page: entryOf(pages, AppConfig.developmentENV) ?? AppConfig.baseURL,
    sku: UPGRADE,
    user,
    phone: user?.phone?.replace(/^0/, '+62'),
    // Right after the registration, the profile may still lack the new card.
    card: user?.group?.ZBT || newCard,
  });
  return (
    <Page
      scroll
      snackbar={snackbar}
      header={
        <HeaderComponent
          back
          leftAction={() => navigation.navigate('MembershipPage', { route: 'ZBT' })}
        />
      }
      footer={
        <>
          <PlainAddToCartButton
            page="memberUpgrade"
            quantity={1}
            navigation={navigation}
            activeVariant={{ sku: UPGRADE }}
            utmParameter={link}
            itmData={{ itm_membership: true }}
            callSnackbar={tell}
          />
          <Button
            fullWidth
            kind="text"
            title="Nanti Saja"
            onPress={() => navigation.navigate('Profile')}
            textStyle={{ color: colors.primary }}
          />
        </>
      }
      style={styles.page}
    >
      <View style={styles.notice}>
        <Icon name="information-outline" size={20} color={colors.tertiary} />
        <PrimaryText style={styles.text}>
          Untuk mendapatkan benefit poin belanja dan diskon merchant, silahkan tingkatkan status
          membership dari Orv Access menjadi Orv Rewards. Hanya dengan biaya {rupiah(100_000)}, atau
          lakukan pembelanjaan sebesar {rupiah(2_000_000)} selama 6 bulan untuk mendapat gratis
          peningkatan status member ke Orv Rewards
        </PrimaryText>
      </View>
      <View>
        <View style={styles.row}>
          <View style={styles.benefit} />
          <SecondaryTextBold style={styles.tier}>Orv Access</SecondaryTextBold>
          <SecondaryTextBold style={styles.tier}>Orv Rewards</SecondaryTextBold>
        </View>
        {benefits.map(([title, isForAll], index) => (
          <View key={title} style={[styles.row, index % 2 === 0 && styles.shaded]}>
            <SecondaryTextMedium style={styles.benefit}>{title}</SecondaryTextMedium>
            <Mark isOn={isForAll} />
            <Mark isOn />
          </View>
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.lg, padding: space.lg },
  notice: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: colors.notice,
  },
  text: { flex: 1, fontSize: 13, lineHeight: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: space.xs,
    paddingHorizontal: space.sm,
    borderRadius: radii.sm,
  },
  shaded: { backgroundColor: '#F9FAFC' },
  benefit: { flex: 1, fontSize: 13 },
  tier: { width: 84, fontSize: 12, textAlign: 'center' },
  mark: { width: 84, alignItems: 'center' },
});
