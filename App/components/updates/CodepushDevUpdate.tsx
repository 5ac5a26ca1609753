import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import { lazyExtra } from '../kit/loading/lazyExtra';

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
