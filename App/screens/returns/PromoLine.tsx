import { StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, SecondaryTextMedium, space } from '@/theme';

interface Props {
  buy: number;
  get: number;
}

/** Names the promotion that a product was bought in. */
export default function PromoLine({ buy, get }: Props) {
  return (
    <View style={styles.row}>
      <Icon name="information-outline" size={16} color={colors.secondary} />
      <SecondaryTextMedium style={styles.text}>
        Promo Buy {buy || 1} Get {get || 1}
      </SecondaryTextMedium>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 18 },
});
