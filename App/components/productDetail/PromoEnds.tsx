import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, PrimaryTextBold, radii, space } from '@/theme';

/** A band in the colour of warnings around a countdown. */
export default function PromoEnds({ children }: { children: ReactNode }) {
  return (
    <View style={styles.band}>
      <PrimaryTextBold style={styles.text}>Promo berakhir</PrimaryTextBold>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radii.sm,
    backgroundColor: colors.error,
  },
  text: { fontSize: 14, color: 'white' },
});
