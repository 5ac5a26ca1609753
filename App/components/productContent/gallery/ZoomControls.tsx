import { Pressable, StyleSheet, View } from 'react-native';
import { colors, radii, SecondaryTextMedium, shadow, space } from '@/theme';
import Icon from '../../icon/Icon';

interface Props {
  index: number;
  count: number;
  goTo: (index: number) => void;
}

export default function ZoomControls({ index, count, goTo }: Props) {
  if (count < 2) return null;
  const step = (name: 'chevron-left' | 'chevron-right', label: string, to: number) => {
    const isEnd = to < 0 || to >= count;
    return (
      <Pressable
        role="button"
        aria-label={label}
        aria-disabled={isEnd}
        disabled={isEnd}
        onPress={() => goTo(to)}
        style={[styles.button, shadow, isEnd && styles.end]}
      >
        <Icon name={name} size={22} color={colors.secondary} />
      </Pressable>
    );
  };
  return (
    <View style={styles.bar}>
      {step('chevron-left', 'Foto sebelumnya', index - 1)}
      <SecondaryTextMedium role="status">{`${index + 1}/${count}`}</SecondaryTextMedium>
      {step('chevron-right', 'Foto berikutnya', index + 1)}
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
    gap: space.xl,
  },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.lg,
    backgroundColor: 'white',
  },
  end: { opacity: 0.4 },
});
