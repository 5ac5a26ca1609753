import { StyleSheet, View } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import type { IconName } from '@/kit/icon/paths';
import { colors, SecondaryTextMedium, shadow, space } from '@/theme';

interface Props {
  /** Which of the pictures shows: "2/3". */
  title: string;
  /** Missing where the row ends. */
  onPrevious?: () => void;
  onNext?: () => void;
  /** Zooms the picture by this factor. */
  zoomBy: (by: number) => void;
}

const STEP = 2;

interface ControlProps {
  icon: IconName;
  label: string;
  onPress?: () => void;
}

function Control({ icon, label, onPress }: ControlProps) {
  return (
    <IconButton
      icon={icon}
      label={label}
      size={22}
      color={colors.secondary}
      disabled={!onPress}
      hitSlop={2}
      onPress={onPress}
      style={[styles.button, shadow, !onPress && styles.off]}
    />
  );
}

/** Buttons to zoom the picture and to turn to the next one. */
export default function ZoomControls({ title, onPrevious, onNext, zoomBy }: Props) {
  return (
    <View style={styles.bar}>
      <Control icon="minus" label="Perkecil" onPress={() => zoomBy(1 / STEP)} />
      {(onPrevious || onNext) && (
        <>
          <Control icon="chevron-left" label="Foto sebelumnya" onPress={onPrevious} />
          <SecondaryTextMedium role="status">{title}</SecondaryTextMedium>
          <Control icon="chevron-right" label="Foto berikutnya" onPress={onNext} />
        </>
      )}
      <Control icon="plus" label="Perbesar" onPress={() => zoomBy(STEP)} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: space.xl,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.lg,
  },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: 'white',
  },
  off: { opacity: 0.4 },
});
