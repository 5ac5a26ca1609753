import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ProductGridPlaceholder from '@/components/product/ProductGridPlaceholder';

/** How long products that are there already wait for what stands above them. */
const PATIENCE = 800;

interface Props {
  /** How many parts of the list's head are loaded on their own. */
  parts: number;
  /** Draws the list; each part calls `arrived` once it knows what to show. */
  children: (arrived: () => void) => ReactNode;
}

/** Shows a list together with its head, which would push the products from under the finger. */
export default function UnderHead({ parts, children }: Props) {
  const [missing, setMissing] = useState(parts);
  const [arrived] = useState(() => () => setMissing((count) => count - 1));

  useEffect(() => {
    const timer = setTimeout(() => setMissing(0), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.all}>
      {children(arrived)}
      {missing > 0 && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <ProductGridPlaceholder />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 }, cover: { backgroundColor: 'white' } });
