import { StyleSheet } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import { colors, shadow } from '@/theme';

interface Props {
  /** How high the slider is; the arrows stand in its middle. */
  height: number;
  onTurn: (by: 1 | -1) => void;
}

const SIDE = 25;

export default function SliderArrows({ height, onTurn }: Props) {
  const arrows = [
    { icon: 'chevron-left', label: 'Sebelumnya', by: -1, place: { left: 5 } },
    { icon: 'chevron-right', label: 'Selanjutnya', by: 1, place: { right: 5 } },
  ] as const;
  return (
    <>
      {arrows.map(({ icon, label, by, place }) => (
        <IconButton
          key={icon}
          icon={icon}
          label={label}
          size={20}
          color={colors.primary}
          hitSlop={10}
          onPress={() => onTurn(by)}
          style={[styles.arrow, shadow, { top: (height - SIDE) / 2 }, place]}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    backgroundColor: 'white',
  },
});
