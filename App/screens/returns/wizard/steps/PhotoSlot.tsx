import { Pressable, StyleSheet } from 'react-native';
import Lottie from '@/kit/animation/Lottie';
import Icon from '@/kit/icon/Icon';
import Picture from '@/kit/picture/Picture';
import { fillStyle } from '@/kit/picture/pictureProps';
import { colors, dimensions, PrimaryText, space } from '@/theme';

interface Props {
  /** What the photo has to show. */
  label: string;
  /** The name of the piece that the photo is of. */
  owner: string;
  photo?: string;
  /** A photo is being uploaded. Only one can be at a time. */
  isLoading: boolean;
  onPress: () => void;
}

export default function PhotoSlot({ label, owner, photo, isLoading, onPress }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={`${photo ? 'Ganti ' : ''}${label}, ${owner}`}
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={onPress}
      style={styles.slot}
    >
      {isLoading ? (
        <Lottie customSize={60} />
      ) : photo ? (
        <Picture path={photo} fit="cover" width={dimensions.width / 3} style={fillStyle} />
      ) : (
        <>
          <Icon name="plus" size={28} color={colors.secondary} />
          <PrimaryText style={styles.label}>{label}</PrimaryText>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  slot: {
    flex: 1,
    // Square, unless large text needs more height.
    minHeight: (dimensions.width - 4 * space.lg - 2 * space.sm) / 3,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    overflow: 'hidden',
    padding: space.xs,
    borderWidth: 1,
    borderColor: colors.inactive,
    borderRadius: 5,
  },
  label: { fontSize: 11, lineHeight: 15, textAlign: 'center' },
});
