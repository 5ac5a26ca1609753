import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, dimensions, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';

interface Props {
  number: number;
  title: string;
  /** A locked step waits for the step before it. */
  state: 'active' | 'done' | 'locked';
  hints: [picture: ImageSourcePropType, text: string][];
  /** The width of the pictures divided by their height. */
  aspectRatio: number;
  action: string;
  onPress: () => void;
}

const ORANGE = '#F3591D';
const PICTURE = dimensions.width * 0.3;

/** One step that a shopper has to take before a product that only stores sell is shown. */
export default function GateStep({
  number,
  title,
  state,
  hints,
  aspectRatio,
  action,
  onPress,
}: Props) {
  const isActive = state === 'active';
  return (
    <Pressable
      role="button"
      aria-disabled={!isActive}
      disabled={!isActive}
      onPress={onPress}
      style={[styles.card, state === 'done' && styles.done, state === 'locked' && styles.locked]}
    >
      <View style={styles.head}>
        <View style={[styles.number, isActive && styles.activeNumber]}>
          <SecondaryTextBold style={isActive && styles.white}>{number}</SecondaryTextBold>
        </View>
        <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
        {state === 'done' && <Icon name="check" size={22} color={ORANGE} />}
      </View>
      {isActive && (
        <>
          {hints.map(([picture, text]) => (
            <View key={text} style={styles.hint}>
              <Image source={picture} style={[styles.picture, { height: PICTURE / aspectRatio }]} />
              <PrimaryText style={styles.text}>{text}</PrimaryText>
            </View>
          ))}
          <View style={styles.action}>
            <SecondaryTextBold style={styles.white}>{action}</SecondaryTextBold>
          </View>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  done: { backgroundColor: '#F0F2F8' },
  locked: { backgroundColor: '#F9FAFC' },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md, padding: space.lg },
  number: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#D4DCE6',
  },
  activeNumber: { backgroundColor: ORANGE },
  white: { color: 'white' },
  title: { flex: 1, fontSize: 15, lineHeight: 21 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    marginHorizontal: space.lg,
    marginBottom: space.md,
    padding: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  picture: { width: PICTURE, resizeMode: 'contain' },
  text: { flex: 1, fontSize: 13, lineHeight: 19 },
  action: { alignItems: 'center', padding: space.md, backgroundColor: colors.domvelaBlue },
});
