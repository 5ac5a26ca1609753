import { Pressable } from 'react-native';
import Icon from '@/kit/icon/Icon';
import type { IconName } from '@/kit/icon/paths';
import { SecondaryText, SecondaryTextBold } from '@/theme';
import { searchResultStyles as styles } from './searchResultStyles';

interface Props {
  icon: IconName;
  text: string;
  /** Follows the text in bold. */
  strong?: string;
  onPress: () => void;
}

export default function SuggestionRow({ icon, text, strong, onPress }: Props) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name={icon} size={18} />
      <SecondaryText numberOfLines={1} style={styles.text}>
        {text}
        {strong && <SecondaryTextBold>{strong}</SecondaryTextBold>}
      </SecondaryText>
    </Pressable>
  );
}
