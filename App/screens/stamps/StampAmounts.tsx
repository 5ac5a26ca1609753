import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { space } from '@/theme';

interface Props {
  amounts: number[];
  /** How many stamps the customer has. */
  balance: number;
  chosen: number | null;
  onChoose: (amount: number) => void;
}

/** Buttons that choose how many stamps to exchange. */
export default function StampAmounts({ amounts, balance, chosen, onChoose }: Props) {
  return (
    <View style={styles.row}>
      {amounts.map((amount) => (
        <Button
          key={amount}
          fullWidth
          kind={amount === chosen ? 'filled' : 'outlined'}
          isChosen={amount === chosen}
          title={`${amount} Stamp`}
          disabled={balance < amount}
          onPress={() => onChoose(amount)}
          style={styles.amount}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm, paddingHorizontal: space.lg },
  amount: { flexGrow: 1, flexBasis: '28%', paddingHorizontal: space.sm },
});
