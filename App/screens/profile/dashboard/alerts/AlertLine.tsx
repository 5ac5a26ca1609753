import { StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryText, PrimaryTextBold, space } from '@/theme';

interface Props {
  text: string;
  /** Shown before the text, neither bold nor red. */
  lead?: string;
}

/** Something about the account that the customer should look after. */
export default function AlertLine({ text, lead }: Props) {
  return (
    <View style={styles.line}>
      <Icon name="alert-circle-outline" size={18} color={colors.red} />
      <PrimaryTextBold style={styles.text}>
        {lead && <PrimaryText>{lead} </PrimaryText>}
        {text}
      </PrimaryTextBold>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: space.xs,
    marginTop: 10,
    marginHorizontal: space.lg,
  },
  text: { flexShrink: 1, color: colors.red, fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
