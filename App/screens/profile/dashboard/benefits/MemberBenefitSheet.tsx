import { useRef, useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Button from '@/kit/controls/Button';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import {
  colors,
  dropBreaksIfScaled,
  PrimaryText,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import PaymentChoice from './PaymentChoice';

const benefits: [picture: ImageSourcePropType, title: string, text: string][] = [
  [
    require('@/assets/images/domvela/disc_result.webp'),
    'Harga khusus member',
    'Dapatkan promo spesial khusus Member DOMVELA Rewards yang berjalan pada periode tertentu.',
  ],
  [
    require('@/assets/images/domvela/free_result.webp'),
    'Gratis biaya pengiriman',
    'Anda bisa mendapatkan layanan gratis biaya pengiriman dengan minimum pembelanjaan tertentu.',
  ],
  [
    require('@/assets/images/domvela/pts_result.webp'),
    'Belanja dapet reward',
    'Dapatkan 1 Point Reward setiap pembelanjaan min Rp\u00a0100 Ribu di Domvela, Home Veranto & Pravo atau min Rp\u00a01 Juta di DOMVELA Electronics.',
  ],
  [
    require('@/assets/images/domvela/birthday_result.webp'),
    'Hadiah ulang tahun',
    'Spesial untuk Anda yang berulang tahun, dapatkan Bonus Poin dengan min. transaksi tertentu.',
  ],
  [
    require('@/assets/images/domvela/buy_get_pts_result.webp'),
    'Belanja dengan poin',
    'Gunakan poin sebagai pengganti alat pembayaran di toko DOMVELA, DOMVELA Electronics, Pravo dan HOME Veranto. Poin juga dapat ditukarkan menjadi e-voucher.',
  ],
];

/** Cards of the sister brand, whose holders can't buy the membership. */
const isSisterCard = (card?: string) => /OR|TOM/.test(card ?? '');

interface Props {
  /** Closes the sheet around this content. */
  handleModal: () => void;
}

/** The benefits of a membership, and the button to buy one. */
export default function MemberBenefitSheet({ handleModal }: Props) {
  const { bottom } = useSafeAreaInsets();
  const payment = useRef<EasyModalRef>(null);
  const user = useAppSelector((state) => state.user.user);
  const status = useAppSelector(({ membership }) => membership.memberStatus);
  // Read only once, so that the sheet doesn't change while the customer's data is refetched.
  const [{ code, isBlocked }] = useState(() => {
    const card = status?.check_result?.card_id ?? '';
    const cards = [card, status?.new_member?.[0]?.Card, user?.member_detail?.id_card];
    return { code: card, isBlocked: cards.some(isSisterCard) };
  });

  const choosePayment = () => {
    payment.current?.setModal(true);
    trackMixpanel(eventType.VIEW_MENJADI_MEMBER);
  };
  return (
    <>
      <ScrollView style={styles.all}>
        <Image source={require('@/assets/images/domvela/member_result.webp')} style={styles.head} />
        <SecondaryTextBold role="heading" style={styles.heading}>
          {dropBreaksIfScaled('Keuntungan Menjadi\nMember Domvela')}
        </SecondaryTextBold>
        {benefits.map(([picture, title, text]) => (
          <View key={title} style={styles.row}>
            <Image source={picture} style={styles.picture} />
            <View style={styles.texts}>
              <SecondaryTextMedium style={styles.title}>{title}</SecondaryTextMedium>
              <PrimaryText style={styles.text}>{text}</PrimaryText>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: space.lg + bottom }]}>
        {isBlocked && (
          <PrimaryText style={styles.blocked}>
            Nomor Member Anda Tidak Tersedia, Mohon Hubungi Customer Service Domvela.
          </PrimaryText>
        )}
        <Button
          fullWidth
          title="Jadi Member Sekarang"
          disabled={!user?.is_allow_upgrade_member || isBlocked}
          onPress={choosePayment}
        />
      </View>
      <EasyModal ref={payment} noRadius size={40} label="Metode Pembayaran">
        <PaymentChoice
          code={code}
          onPay={() => {
            payment.current?.setModal(false);
            handleModal();
          }}
        />
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  head: { width: '100%', height: 'auto', aspectRatio: 80 / 29 },
  heading: {
    marginVertical: space.xl,
    paddingHorizontal: space.lg,
    color: '#0A416C',
    fontSize: 25,
    lineHeight: 32,
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    gap: space.lg,
    paddingHorizontal: space.lg,
    paddingBottom: space.xl,
  },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, gap: space.xs },
  title: { fontSize: 16 },
  text: { fontSize: 16, lineHeight: 24 },
  bar: {
    gap: space.sm,
    padding: space.lg,
    borderTopWidth: 1,
    borderTopColor: colors.lightGrey,
    backgroundColor: 'white',
  },
  blocked: { fontSize: 12, textAlign: 'center' },
});
