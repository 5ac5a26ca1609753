import { useEffect, useRef, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';
import { useTillCode } from '@/components/account/useTillCode';
import { pointable } from '@/components/coachMarks/controls';
import IntroTutorial, { type IntroTutorialRef } from '@/components/coachMarks/IntroTutorial';
import Lottie from '@/kit/animation/Lottie';
import IconButton from '@/kit/controls/IconButton';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import { moveTo } from '@/kit/motion/moveTo';
import QrCode from '@/kit/qr/QrCode';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import { fonts, PrimaryTextMedium, SecondaryTextMedium, shadow, space } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import CardOwner from './CardOwner';

const TOP_TIER = 'Ultimate Member';
/** The height of the card, which is one and a half times as wide. */
const HEIGHT = Normalize(160);
const RADIUS = 10;
const pictures = {
  plain: require('@/assets/images/domvela/card-non-member.png'),
  black: require('@/assets/images/domvela/card-member-black.png'),
  platinum: require('@/assets/images/domvela/card-member-platinum.png'),
};

interface Props {
  /** The customer is a paid member. */
  isMember: boolean;
  /** Called when the coach mark of the card is closed, or isn't due. */
  onExplained: () => void;
}

/**
 * The head of the profile page: the member card, which turns into its QR code, and the customer's
 * contacts.
 */
export default function ProfileMemberCard({ isMember, onExplained }: Props) {
  const dispatch = useAppDispatch();
  const { user, member, fetchingMember } = useAppSelector((state) => state.user);
  const [isTurned, setIsTurned] = useState(false);
  useTillCode(isTurned);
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
    // A known code stays while it is renewed: the signal at the till may be weak.
    if (fetchingMember && !encryptedCard && (isTurned || !tier))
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
          <Image
            accessible
            aria-label="Kartu pelanggan"
            source={pictures.plain}
            style={styles.picture}
          />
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
          <QrCode value={encryptedCard} size={Normalize(120)} label="Kode QR member" />
          <SecondaryTextMedium style={styles.number}>{number}</SecondaryTextMedium>
        </Pressable>
      );
    return (
      <View style={[styles.face, styles.back]}>
        <IconButton
          icon="refresh"
          label="Coba Lagi"
          size={26}
          color="white"
          onPress={() => dispatch(UserActions.userMemberRequest())}
          style={styles.retry}
        />
        <PrimaryTextMedium aria-hidden>Coba Lagi</PrimaryTextMedium>
      </View>
    );
  };

  return (
    <View>
      <Animated.View
        ref={pointable('member-card')}
        style={[styles.card, { transform: [{ scaleX: width }] }]}
      >
        <DoubleTapGuard step={isTurned}>{face()}</DoubleTapGuard>
      </Animated.View>
      <CardOwner isMember={isMember} />
      <IntroTutorial
        ref={coachMark}
        tutorialName="profile"
        handleCloseTutorial={(report) => report === 'close_intro_tutorial' && onExplained()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: HEIGHT * 1.5,
    height: HEIGHT,
    alignSelf: 'center',
    marginVertical: 20,
    borderRadius: RADIUS,
    backgroundColor: 'white',
    ...shadow,
  },
  face: { flex: 1, overflow: 'hidden', borderRadius: RADIUS },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  dots: { width: 90, height: 50 },
  back: { alignItems: 'center', justifyContent: 'center', gap: space.xs, backgroundColor: 'white' },
  number: { fontSize: fonts.md },
  retry: {
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: '#757885',
  },
});
