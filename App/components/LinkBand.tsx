import { Pressable, StyleSheet, View } from 'react-native';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import Icon from './icon/Icon';
import type { IconName } from './icon/paths';

interface Props {
  icon: IconName;
  title: string;
  text: string;
  onPress: () => void;
}

/** A band across the page that leads out of the app, to a page or a person. */
export default function LinkBand({ icon, title, text, onPress }: Props) {
  return (
    <Pressable role="link" onPress={onPress} style={styles.band}>
      <View style={styles.circle}>
        <Icon name={icon} color={colors.domvelaBlue} />
      </View>
      <View style={styles.texts}>
        <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
        <PrimaryText style={styles.text}>{text}</PrimaryText>
      </View>
      <Icon name="chevron-right" size={20} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.lg,
    backgroundColor: '#E5F7FF',
  },
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'white',
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14 },
  text: { fontSize: 12, lineHeight: 18 },
});
