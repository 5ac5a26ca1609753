import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { StampProgramDetail } from '@/types/membership';

/** How stamps are earned, and when they can be exchanged. */
export default function ProgramRules({ program }: { program: StampProgramDetail }) {
  const rules = {
    'Pengumpulan Stamp': program.collection_period,
    'Penukaran Stamp': program.exchange_period,
    'Berlaku Untuk': program.valid_for_transaction_translate,
  };
  return (
    <View style={styles.rules}>
      <SecondaryTextBold style={styles.title}>
        Belanja {rupiah(program.collection_factor)} untuk mendapatkan 1 stamp
      </SecondaryTextBold>
      {Object.entries(rules).map(([name, value]) => (
        <View key={name} accessible style={styles.row}>
          <PrimaryText style={styles.text}>{name}</PrimaryText>
          <SecondaryTextBold style={[styles.text, styles.value]}>{value}</SecondaryTextBold>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rules: { paddingHorizontal: space.lg },
  title: { marginBottom: space.sm, fontSize: 15, lineHeight: 22, textAlign: 'center' },
  // If a rule's name and value don't fit side by side, the value moves below the name.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.sm,
    paddingVertical: space.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  text: { fontSize: 12, lineHeight: 18 },
  value: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
});
