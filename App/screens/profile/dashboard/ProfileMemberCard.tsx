import { useEffect, useRef, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';
import { pointable } from '@/components/coachMarks/controls';
import IntroTutorial, { type IntroTutorialRef } from '@/components/coachMarks/IntroTutorial';
import HeaderButton from '@/components/header/HeaderButton';
import Icon from '@/components/icon/Icon';
import Lottie from '@/components/Lottie';
import { moveTo } from '@/components/motion/moveTo';
import QrCode from '@/components/QrCode';
import { eventType, trackMixpanel } from '@/library/analytics';
import { Normalize } from '@/library/Normalize';
import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import {
  colors,
  fonts,
  PrimaryTextBold,
  PrimaryTextMedium,
  radii,
  SecondaryTextBold,
  SecondaryTextMedium,
  shadow,
  space,
} from '@/theme';
import { CARD } from './cardSize';

const TOP_TIER = 'Ultimate Member';
const pictures = {
  plain: require('@/assets/images/domvela/card-non-member.png'),
  black: require('@/assets/images/domvela/card-member-black.png'),
  platinum: require('@/assets/images/domvela/card-member-platinum.png'),
};

interface ContactProps {
  contact?: string;
  /** Missing for customers without a member card, whose contacts carry no badge. */
  isVerified?: boolean;
}

function Contact({ contact, isVerified }: ContactProps) {
  return (
    <View style={styles.contact}>
      <PrimaryTextBold numberOfLines={1} style={styles.contactText}>
        {contact}
      </PrimaryTextBold>
      {isVerified !== undefined && (
        <Image
          role="img"
          aria-label={isVerified ? 'Terverifikasi' : 'Belum verifikasi'}
          source={
            isVerified
              ? require('@/assets/images/domvela/verified_result.webp')
              : require('@/assets/images/domvela/unverified_badges.webp')
          }
          style={styles.badge}
        />
      )}
    </View>
  );
}

interface Props {
  /** The customer is a paid member. */
  isMember: boolean;
}

/** The head of the profile page: the member card, which turns into its QR code, and whose it is. */
export default function ProfileMemberCard({ isMember }: Props) {
  const dispatch = useAppDispatch();
  const { user, member, fetchingMember } = useAppSelector((state) => state.user);
  const account = useAppSelector(({ auth }) => auth.user);
  const [isTurned, setIsTurned] = useState(false);
  const [width] = useState(() => new Animated.Value(1));
  const coachMark = useRef<IntroTutorialRef>(null);

  useEffect(() => {
    coachMark.current?.checkFirstOpen();
  }, []);

  const { tier_description: tier, encryptedCard } = member;
  const number = user?.member_detail?.id_card;
  const hasCard = isMember || Boolean(tier);

  const turn = () => {
    if (!isTurned) trackMixpanel(eventType.SHOW_QR_CODE_MEMBER, { 'DR Number': number });
    moveTo(width, 0, 130, () => {
      setIsTurned(!isTurned);
      moveTo(width, 1, 170);
    });
  };

  const face = () => {
    if (fetchingMember)
      return (
        <View style={styles.face}>
          <Image source={pictures.plain} style={styles.picture} />
          <View style={[styles.picture, styles.veil]}>
            <Lottie buttonBlueLoading style={styles.dots} />
          </View>
        </View>
      );
    if (!hasCard)
      return (
        <View style={styles.face}>
          <Image source={pictures.plain} style={styles.picture} />
          <View style={styles.line}>
            <PrimaryTextMedium style={styles.onCard}>Kartu pelanggan</PrimaryTextMedium>
          </View>
        </View>
      );
    if (!isTurned)
      return (
        <Pressable
          role="button"
          aria-label="Kartu member, tampilkan kode QR"
          onPress={turn}
          style={styles.face}
        >
          <Image
            source={tier === TOP_TIER ? pictures.platinum : pictures.black}
            style={styles.picture}
          />
          {!!tier && <PrimaryTextBold style={styles.tier}>{tier}</PrimaryTextBold>}
          <View style={styles.line}>
            <PrimaryTextMedium style={styles.onCard}>{number}</PrimaryTextMedium>
            <View style={styles.hint}>
              <Icon name="qr" size={22} color={colors.secondary} />
            </View>
          </View>
        </Pressable>
      );
    if (encryptedCard)
      return (
        <Pressable
          role="button"
          aria-label="Kode QR, tampilkan kartu member"
          onPress={turn}
          style={[styles.face, styles.back]}
        >
          <QrCode value={encryptedCard} size={CARD.height - 56} label="Kode QR member" />
          <SecondaryTextMedium style={styles.number}>{number}</SecondaryTextMedium>
        </Pressable>
      );
    return (
      <View style={[styles.face, styles.back]}>
        <Pressable
          role="button"
          aria-label="Coba Lagi"
          onPress={() => dispatch(UserActions.userMemberRequest())}
          style={styles.retry}
        >
          <Icon name="refresh" size={26} color="white" />
        </Pressable>
        <PrimaryTextMedium aria-hidden>Coba Lagi</PrimaryTextMedium>
      </View>
    );
  };

  // The sign-in knows whose page it is before the profile has come.
  const owner = user ?? account;
  const verified = (field?: number) => (isMember && user ? field === 1 : undefined);
  return (
    <View>
      <Animated.View
        ref={pointable('member-card')}
        style={[styles.card, { transform: [{ scaleX: width }] }]}
      >
        {face()}
      </Animated.View>
      <View style={styles.owner}>
        <View style={styles.lines}>
          <SecondaryTextBold role="heading" style={styles.name}>
            {[owner?.first_name, owner?.last_name].filter(Boolean).join(' ')}
          </SecondaryTextBold>
          <Contact
            contact={owner?.phone}
            isVerified={verified(user?.member_detail?.is_phone_verified)}
          />
          <Contact
            contact={owner?.email}
            isVerified={verified(user?.member_detail?.is_email_verified)}
          />
        </View>
        <HeaderButton
          icon="pencil"
          label="Ubah profil"
          color={colors.domvelaBlue}
          onPress={() => Navigate('EditProfile')}
        />
      </View>
      <IntroTutorial ref={coachMark} tutorialName="profile" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CARD,
    alignSelf: 'center',
    marginVertical: 20,
    borderRadius: radii.md,
    backgroundColor: 'white',
    ...shadow,
  },
  face: { flex: 1, overflow: 'hidden', borderRadius: radii.md },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  dots: { width: 90, height: 50 },
  tier: {
    position: 'absolute',
    top: space.lg + 2,
    right: space.lg,
    color: 'white',
    fontSize: 12,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 'auto',
    padding: space.lg,
  },
  onCard: { color: 'white', fontSize: 15, letterSpacing: 1.5 },
  hint: { padding: 6, borderRadius: radii.sm, backgroundColor: 'white' },
  back: { alignItems: 'center', justifyContent: 'center', gap: space.xs, backgroundColor: 'white' },
  number: { fontSize: fonts.md, letterSpacing: 1 },
  retry: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '#757885',
  },
  owner: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '95%',
    alignSelf: 'center',
    paddingHorizontal: space.sm,
  },
  lines: { flex: 1, gap: space.xs },
  name: { fontSize: fonts.md },
  contact: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  contactText: { flexShrink: 1, fontSize: Normalize(13) },
  badge: { width: 100, height: 20 },
});
