import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, space } from '@/theme';
import Icon from '../icon/Icon';
import type { IconName } from '../icon/paths';

interface Props {
  icon: IconName | ImageSourcePropType;
  onPress: () => void;
  /** One or two lines of text. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One row of a menu: an icon in a circle, texts, and an arrow. */
export default function MenuRow({ icon, onPress, children, style }: Props) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        {typeof icon === 'string' ? (
          <Icon name={icon} size={22} color={colors.domvelaBlue} />
        ) : (
          <Image source={icon} style={styles.picture} />
        )}
      </View>
      <View style={styles.texts}>{children}</View>
      <Icon name="chevron-right" size={18} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 64,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
  },
  pressed: { backgroundColor: colors.lightBlue },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.lightBlue,
  },
  picture: { width: 22, height: 22 },
  texts: { flex: 1, gap: 2 },
});
