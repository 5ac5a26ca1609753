import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { space } from '@/theme';

const CodepushDev = lazyExtra(() => import('./CodepushDev'));

/** Shows `CodepushDev` on the home tab of builds for developers. */
export default function CodepushDevUpdate() {
  return (
    <View style={styles.section}>
      <Suspense fallback={null}>
        <CodepushDev />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({ section: { margin: space.lg } });
