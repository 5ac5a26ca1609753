import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import { colors } from '@/theme';
import type { HeaderButton } from '@/types/content';

interface Props {
  button?: HeaderButton;
  onPress: (button: HeaderButton) => void;
}

const blues = { primary: colors.secondary, secondary: '#008CCF' };

/**
 * A button whose look the content platform names: "primary" or "secondary", followed by "-flat",
 * "-ghost" or "-border".
 */
export default function ContentButton({ button, onPress }: Props) {
  if (!button?.buttonText) return null;
  const [name, look = 'flat'] = (button.buttonColor || 'primary-flat').split('-');
  const blue = name === 'secondary' ? blues.secondary : blues.primary;
  const isFlat = look === 'flat';
  return (
    <Button
      small
      title={button.buttonText}
      onPress={() => onPress(button)}
      style={[
        styles.button,
        { borderColor: blue, backgroundColor: isFlat ? blue : 'white' },
        look === 'ghost' && styles.ghost,
      ]}
      textStyle={{ color: isFlat ? 'white' : blue }}
    />
  );
}

const styles = StyleSheet.create({
  button: { borderWidth: 1 },
  ghost: { backgroundColor: 'rgba(255, 255, 255, 0.1)' },
});
