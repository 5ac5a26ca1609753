import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { pictureUrl } from '@/library/pictures';
import { dimensions, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';

const WIDTH = dimensions.width * 0.95;
/** The pictures are drawn for texts over their right half. */
const SHAPE = 24 / 7;

interface Props {
  /** Shown without a picture of the back end's, or when that one can't be had. */
  picture: ImageSourcePropType;
  path?: string;
  /** What kind of voucher it is. */
  kind: string;
  /** What it is worth, or for what. */
  title: string;
  onPress: () => void;
  /** The lines below: until when it holds, what it costs. */
  children?: ReactNode;
}

/** A voucher in a list. */
export default function VoucherCard({ picture, path, kind, title, onPress, children }: Props) {
  const [failed, setFailed] = useState<string>();
  const isOwn = path && path !== failed;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Image
        source={isOwn ? { uri: pictureUrl(path, { width: WIDTH * 2 }) } : picture}
        onError={() => setFailed(path)}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <PrimaryText numberOfLines={1} style={styles.line}>
          {kind}
        </PrimaryText>
        <SecondaryTextBold numberOfLines={1} style={styles.title}>
          {title}
        </SecondaryTextBold>
        {children}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    aspectRatio: SHAPE,
    alignSelf: 'center',
    overflow: 'hidden',
    marginVertical: space.xs,
    borderRadius: radii.md,
  },
  pressed: { opacity: 0.7 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: {
    flex: 1,
    justifyContent: 'center',
    gap: 3,
    marginLeft: '51%',
    paddingRight: space.md,
  },
  line: { fontSize: 12 },
  title: { fontSize: 16 },
});
