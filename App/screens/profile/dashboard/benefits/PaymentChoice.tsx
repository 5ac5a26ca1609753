import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useTillCode } from '@/components/account/useTillCode';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { colors, PrimaryText, radii, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import { useMembershipPurchase } from './useMembershipPurchase';

const methods: [name: string, picture: ImageSourcePropType, event: string][] = [
  [
    'Pembayaran Via Mobile App',
    require('@/assets/images/domvela/online_result.webp'),
    'Mobile App',
  ],
  ['Pembayaran di Toko', require('@/assets/images/domvela/store_result.webp'), 'Toko'],
];
const IN_STORE = 1;

interface Props {
  /** The code that the customer shows at a store's till. */
  code: string;
  /** Runs when the payment page opens. */
  onPay: () => void;
}

/** Lets the customer pay for the membership in the app or at a store's till. */
export default function PaymentChoice({ code, onPay }: Props) {
  const [method, setMethod] = useState(0);
  const [isCodeShown, setIsCodeShown] = useState(false);
  // The till may make the customer a member.
  useTillCode(isCodeShown);
  const { buy, isBuying } = useMembershipPurchase(onPay);

  const confirmMethod = () => {
    if (method === IN_STORE) setIsCodeShown(true);
    else buy();
    trackMixpanel(eventType.JADI_MEMBER_SEKARANG, {
      'Payment Method': methods[method]?.[2] ?? '',
      'Nomor TDM': code,
    });
  };

  const content = isCodeShown ? (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SecondaryTextBold role="heading" style={styles.title}>
        Pembayaran di Toko
      </SecondaryTextBold>
      <PrimaryText style={styles.text}>
        {code
          ? 'Tunjukkan kode TDM (Temporary Domvela Member) di bawah ini pada kasir dan lakukan pembayaran untuk menyelesaikan proses registrasi member.'
          : 'Nomor Member Anda Tidak Tersedia, Mohon Hubungi Customer Service Domvela.'}
      </PrimaryText>
      {!!code && (
        <View style={styles.code}>
          <PrimaryText>Kode TDM:</PrimaryText>
          <SecondaryTextBold selectable style={styles.number}>
            {code}
          </SecondaryTextBold>
        </View>
      )}
      <Button fullWidth title="Kembali" onPress={() => setIsCodeShown(false)} />
    </ScrollView>
  ) : (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SecondaryTextBold role="heading" style={styles.title}>
        Metode Pembayaran
      </SecondaryTextBold>
      <View role="radiogroup" aria-label="Metode Pembayaran" style={styles.methods}>
        {methods.map(([name, picture], index) => (
          <Pressable
            key={name}
            role="radio"
            aria-checked={index === method}
            onPress={() => setMethod(index)}
            style={styles.method}
          >
            <Icon
              name={index === method ? 'radio-on' : 'radio-off'}
              color={index === method ? colors.domvelaBlue : colors.grey}
            />
            <Image source={picture} style={styles.picture} />
            <SecondaryTextMedium style={styles.name}>{name}</SecondaryTextMedium>
          </Pressable>
        ))}
      </View>
      <Button fullWidth title="Jadi Member Sekarang" busy={isBuying} onPress={confirmMethod} />
    </ScrollView>
  );
  // Both have their button in the same place.
  return <DoubleTapGuard step={isCodeShown}>{content}</DoubleTapGuard>;
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 1, justifyContent: 'space-between', gap: space.sm, padding: space.lg },
  title: { fontSize: 18, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  code: { alignItems: 'center', gap: space.xs },
  number: { fontSize: 24 },
  methods: { gap: space.sm },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  picture: { width: 40, height: 40 },
  name: { flex: 1, fontSize: 14 },
});
