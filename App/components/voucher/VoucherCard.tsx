import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { pictureUrl } from '@/kit/picture/pictures';
import { PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import { voucherSize } from './voucherSize';

/** The radius of the holes at both ends of the line along which a voucher is torn. */
const NOTCH = voucherSize.width * 0.022;

interface Props {
  /** Shown when the back end sends no picture, or one that can't be loaded. */
  picture?: ImageSourcePropType;
  path?: string;
  /** The back end's picture fills the card: only its left half is shown, beside the words. */
  isBanner?: boolean;
  /** What kind of voucher it is. */
  kind: string;
  /** The amount that the voucher is worth, or what it is for. */
  title: string;
  /** All vouchers of this kind are taken. */
  disabled?: boolean;
  onPress: () => void;
  /** The lines below, such as how long the voucher is valid or what it costs. */
  children?: ReactNode;
}

/** A voucher in a list. */
export default function VoucherCard({
  picture,
  path,
  isBanner,
  kind,
  title,
  disabled,
  onPress,
  children,
}: Props) {
  const [failedPath, setFailedPath] = useState<string>();
  const [isTall, setIsTall] = useState(false);
  const hasBackEndPicture = path && path !== failedPath;
  const source = hasBackEndPicture
    ? { uri: pictureUrl(path, { width: voucherSize.width * 2 }) }
    : picture;
  const isHalf = isBanner && hasBackEndPicture;
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setIsTall(nativeEvent.layout.height > voucherSize.height + 1)}
      style={({ pressed }) => [styles.card, disabled && styles.off, pressed && styles.pressed]}
    >
      {Boolean(source) && (
        <View style={[styles.pictures, isHalf && styles.half]}>
          {/* Fills the room above the picture when long texts make the card taller. */}
          {isTall && <Image source={source} style={styles.ground} />}
          <Image source={source} onError={() => setFailedPath(path)} style={styles.picture} />
        </View>
      )}
      {Boolean(source) &&
        (['top', 'bottom'] as const).map((edge) => (
          <View key={edge} style={[styles.notch, { [edge]: -NOTCH }, isHalf && styles.atHalf]} />
        ))}
      <View
        style={[
          styles.texts,
          source ? styles.besidePicture : styles.alone,
          isBanner && styles.besideBanner,
        ]}
      >
        <View style={styles.worth}>
          <PrimaryText numberOfLines={3} style={styles.line}>
            {kind}
          </PrimaryText>
          <SecondaryTextBold numberOfLines={2} style={[styles.title, isBanner && styles.longTitle]}>
            {title}
          </SecondaryTextBold>
        </View>
        {children}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: voucherSize.width,
    // The card grows with large letters.
    minHeight: voucherSize.height,
    alignSelf: 'center',
    overflow: 'hidden',
    marginVertical: space.xs,
    borderRadius: radii.md,
    // The colour on the right of the app's own pictures.
    backgroundColor: '#EFF4FB',
  },
  pressed: { opacity: 0.7 },
  // A dark layer would cover the notches, too.
  off: { opacity: 0.5, filter: 'grayscale(1)' },
  pictures: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  // Stretched so far that only the plain strip at the picture's upper edge is visible.
  ground: {
    position: 'absolute',
    top: '-150%',
    width: voucherSize.width,
    height: '2000%',
    resizeMode: 'stretch',
  },
  picture: { width: voucherSize.width, height: voucherSize.height },
  half: { right: '49%' },
  // The app's own pictures have their holes at the same place.
  notch: {
    position: 'absolute',
    left: '45.8%',
    width: 2 * NOTCH,
    height: 2 * NOTCH,
    marginLeft: -NOTCH,
    borderRadius: NOTCH,
    backgroundColor: 'white',
  },
  atHalf: { left: '51%' },
  texts: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 2,
    paddingVertical: space.xs,
    paddingHorizontal: space.lg,
  },
  alone: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  worth: { flexShrink: 1, gap: 2 },
  besidePicture: { marginLeft: '51%', paddingLeft: 0, paddingRight: space.sm },
  besideBanner: { paddingLeft: space.sm },
  line: { fontSize: Normalize(12), lineHeight: Normalize(16) },
  title: { fontSize: Normalize(16), lineHeight: Normalize(21) },
  // A few words in place of an amount.
  longTitle: { fontSize: Normalize(14), lineHeight: Normalize(18) },
});
