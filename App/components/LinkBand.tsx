import { StyleSheet } from 'react-native';
import { PrimaryText, SecondaryTextBold } from '@/theme';
import type { IconName } from './icon/paths';
import MenuRow from './MenuRow';

interface Props {
  icon: IconName;
  title: string;
  text: string;
  onPress: () => void;
}

/** A band across the page that leads out of the app, to a page or a person. */
export default function LinkBand({ icon, title, text, onPress }: Props) {
  return (
    <MenuRow icon={icon} onPress={onPress} style={styles.band}>
      <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
      <PrimaryText style={styles.text}>{text}</PrimaryText>
    </MenuRow>
  );
}

const styles = StyleSheet.create({
  band: { minHeight: 76, paddingHorizontal: 16, backgroundColor: '#F3F9FD' },
  title: { fontSize: 14 },
  text: { fontSize: 12, lineHeight: 18 },
});
