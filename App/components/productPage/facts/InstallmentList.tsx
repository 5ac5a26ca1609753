import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { rupiah } from '@/basics/format';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MiscActions from '@/store/misc';
import { colors, PrimaryText, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { BankInstallment } from '@/types/credit';
import { getBankLogo } from './bankLogos';
import { termsOf } from './installments';

interface Props {
  amount: number;
  banks: BankInstallment[];
}

/**
 * Each bank with its number of months, and the monthly price of the two lenders that offer a
 * simulation.
 */
export default function InstallmentList({ amount, banks }: Props) {
  const dispatch = useAppDispatch();
  const Kredivo = useAppSelector(({ misc }) => misc.kredivoCalculator);
  const Danakini = useAppSelector(({ misc }) => misc.danakiniSimulation);
  const plans = { Kredivo, Danakini };
  useEffect(() => {
    dispatch(MiscActions.miscKredivoCalculatorRequest({ amount }));
    dispatch(MiscActions.miscDanakiniSimulationRequest(amount));
  }, [dispatch, amount]);

  return (
    <ScrollView contentContainerStyle={styles.list}>
      <PrimaryText style={styles.text}>
        {`Untuk belanja ${rupiah(amount)}. Pilih cicilan saat pembayaran.`}
      </PrimaryText>
      {banks.map((bank) => (
        <View key={bank.bank_name} style={styles.bank}>
          <Image source={getBankLogo(bank.bank_name)} style={styles.logo} />
          <View style={styles.terms}>
            <SecondaryTextBold>{bank.bank_name}</SecondaryTextBold>
            {termsOf(bank, entryOf(plans, bank.bank_name)).map((term) => (
              <SecondaryTextMedium key={term} style={styles.text}>
                {term}
              </SecondaryTextMedium>
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.lg },
  text: { fontSize: 13, lineHeight: 19 },
  bank: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.lg,
    paddingVertical: space.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  logo: { width: 64, height: 32, resizeMode: 'contain' },
  terms: { flex: 1, gap: 2 },
});
