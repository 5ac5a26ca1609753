import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { setItmOrigin } from '@/shop/analytics';
import { dimensions, SecondaryTextBold, space } from '@/theme';

const ORIGIN = 'profile-page';
const PROMOTION = 'promopartner';

const partners = {
  KLOM: require('@/assets/images/domvela/klom-profile.webp'),
  Veranto: require('@/assets/images/domvela/home-veranto.webp'),
  'Domvela Custom': require('@/assets/images/domvela/domvela-custom.webp'),
  'Domvela Electronic': require('@/assets/images/domvela/domvela-electronic-big.webp'),
  lendora: require('@/assets/images/domvela/lendora.webp'),
  Optiqua: require('@/assets/images/domvela/optiqua.webp'),
};

/** The partner shops where points are earned and spent. */
export default function Partners() {
  const navigation = useNavigation();
  const openPromotion = () => {
    setItmOrigin(ORIGIN);
    navigation.navigate('PromoPage', {
      itemDetail: { data: { url_key: PROMOTION, company_code: 'NWK' } },
      itmData: { itm_source: ORIGIN, itm_campaign: PROMOTION },
    });
  };
  return (
    <View style={styles.section}>
      <SecondaryTextBold role="heading" style={styles.heading}>
        Dapatkan & Gunakan Poin Anda
      </SecondaryTextBold>
      <View style={styles.logos}>
        {Object.entries(partners).map(([name, picture]) => (
          <Image key={name} accessible aria-label={name} source={picture} style={styles.logo} />
        ))}
      </View>
      <Button title="Lihat Promo" onPress={openPromotion} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: space.md, marginTop: space.xl },
  heading: { paddingHorizontal: space.lg, fontSize: 16, textAlign: 'center' },
  logos: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.sm,
    width: dimensions.width * 0.9,
  },
  logo: {
    width: dimensions.width * 0.26,
    height: (dimensions.width * 0.26) / 3.0227,
    resizeMode: 'contain',
  },
});
