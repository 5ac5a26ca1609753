import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryText, radii, space } from '@/theme';

interface Props {
  /** Shown instead of the icon. */
  picture?: ReactNode;
  /** The text; parts of it may be bold or be links. */
  children: ReactNode;
}

/** A line of help in a tinted box. */
export default function Note({ picture, children }: Props) {
  return (
    <View style={styles.note}>
      {picture ?? <Icon name="information-outline" size={18} color={colors.tertiary} />}
      <PrimaryText style={styles.text}>{children}</PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: colors.notice,
  },
  text: { flex: 1, fontSize: 13, lineHeight: 19, color: colors.secondary },
});
