import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, PrimaryText, radii, space } from '@/theme';
import Icon from '../icon/Icon';
import type { IconName } from '../icon/paths';

interface Props {
  icon: IconName;
  /** Words, some of which may be bold or lead on. */
  children: ReactNode;
}

export default function Note({ icon, children }: Props) {
  return (
    <View style={styles.note}>
      <Icon name={icon} size={18} color={colors.tertiary} />
      <PrimaryText style={styles.text}>{children}</PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  text: { flex: 1, fontSize: 13, lineHeight: 19, color: colors.secondary },
});
