import { StyleSheet, View } from 'react-native';
import IconButton from '@/components/kit/controls/IconButton';
import type { IconName } from '@/components/kit/icon/paths';
import { colors, SecondaryTextMedium, shadow, space } from '@/theme';

interface Props {
  index: number;
  count: number;
  goTo: (index: number) => void;
  /** Makes the picture so many times as large. */
  zoomBy: (by: number) => void;
}

const STEP = 2;

interface ControlProps {
  icon: IconName;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

function Control({ icon, label, disabled, onPress }: ControlProps) {
  return (
    <IconButton
      icon={icon}
      label={label}
      size={22}
      color={colors.secondary}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, shadow, disabled && styles.off]}
    />
  );
}

/** Does with buttons what fingers do on the pictures. */
export default function ZoomControls({ index, count, goTo, zoomBy }: Props) {
  return (
    <View style={styles.bar}>
      <Control icon="minus" label="Perkecil" onPress={() => zoomBy(1 / STEP)} />
      {count > 1 && (
        <>
          <Control
            icon="chevron-left"
            label="Foto sebelumnya"
            disabled={index === 0}
            onPress={() => goTo(index - 1)}
          />
          <SecondaryTextMedium role="status">{`${index + 1}/${count}`}</SecondaryTextMedium>
          <Control
            icon="chevron-right"
            label="Foto berikutnya"
            disabled={index === count - 1}
            onPress={() => goTo(index + 1)}
          />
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
