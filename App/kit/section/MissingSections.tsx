import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import FailureLine from '../page/FailureLine';
import { SectionPageContext } from './sectionPlace';

/** Tells at the end of a page of its sections that have failed: they take no room themselves. */
export default function MissingSections({ onRetry }: { onRetry: () => void }) {
  const page = useContext(SectionPageContext);
  const [count, setCount] = useState(0);
  useEffect(() => page?.missing.add((change) => setCount((before) => before + change)), [page]);
  if (!count) return null;
  return (
    <View style={styles.place}>
      <FailureLine text="Sebagian halaman ini belum dapat dimuat" onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { margin: space.lg } });
