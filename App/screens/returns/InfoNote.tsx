import { StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryText, PrimaryTextBold, radii, space } from '@/theme';

interface Props {
  text?: string;
  /** The end of the text, in bold. */
  strong?: string;
}

/** A grey box with a remark. */
export default function InfoNote({ text, strong }: Props) {
  return (
    <View style={styles.box}>
      <Icon name="information-outline" size={20} color={colors.domvelaBlue} />
      <PrimaryText style={styles.text}>
        {text}
        {!!strong && <PrimaryTextBold>{strong}</PrimaryTextBold>}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
    borderRadius: radii.sm,
    backgroundColor: '#F4F4F4',
  },
  text: { flex: 1, fontSize: 13, lineHeight: 20 },
});
