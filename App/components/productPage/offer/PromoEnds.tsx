import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, PrimaryTextBold, radii, space } from '@/theme';

interface Props {
  title?: string;
  children: ReactNode;
}

/** A band in the colour of warnings around a countdown. */
export default function PromoEnds({ title = 'Promo berakhir', children }: Props) {
  return (
    <View style={styles.band}>
      <PrimaryTextBold style={styles.text}>{title}</PrimaryTextBold>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: space.sm,
    padding: space.sm,
    borderRadius: radii.sm,
    backgroundColor: colors.error,
  },
  text: { fontSize: 14, color: 'white' },
});
