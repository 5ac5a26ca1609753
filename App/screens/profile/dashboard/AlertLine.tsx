import { StyleSheet, View } from 'react-native';
import Icon from '@/components/icon/Icon';
import { colors, PrimaryTextBold, radii, space } from '@/theme';

interface Props {
  text: string;
  /** Stands before the text, in a quiet colour. */
  lead?: string;
}

/** Something about the account that the customer should look after. */
export default function AlertLine({ text, lead }: Props) {
  return (
    <View style={styles.line}>
      <Icon name="alert-circle-outline" size={20} color={colors.red} />
      <PrimaryTextBold style={styles.text}>
        {lead && <PrimaryTextBold>{lead} </PrimaryTextBold>}
        {text}
      </PrimaryTextBold>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    width: '95%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: space.sm,
    marginTop: 10,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: '#FDEFEC',
  },
  text: { flex: 1, color: colors.red, fontSize: 13, lineHeight: 18 },
});
