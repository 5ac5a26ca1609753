import { StyleSheet } from 'react-native';
import { titleCase } from '@/basics/format';
import { SecondaryTextBold } from '@/theme';

export default function ProductName({ name }: { name?: string }) {
  if (!name) return null;
  return (
    <SecondaryTextBold role="heading" style={styles.name}>
      {titleCase(name)}
    </SecondaryTextBold>
  );
}

const styles = StyleSheet.create({ name: { fontSize: 20, lineHeight: 27 } });
