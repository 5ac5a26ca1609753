import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type PanesProps, useSeen } from './panesProps';

export default function Panes<Key extends string>({
  keys,
  selected,
  onSelect,
  children,
}: PanesProps<Key>) {
  const [width, setWidth] = useState(0);
  const pages = useRef<ScrollView>(null);
  const seen = useSeen(selected);
  const index = keys.indexOf(selected);

  useEffect(() => {
    pages.current?.scrollTo({ x: index * width });
  }, [index, width]);

  return (
    <ScrollView
      ref={pages}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.pages}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onMomentumScrollEnd={({ nativeEvent }) => {
        const key = keys[Math.round(nativeEvent.contentOffset.x / width)];
        if (key && key !== selected) onSelect(key);
      }}
    >
      {keys.map((key) => (
        <View key={key} style={{ width }} aria-hidden={key !== selected}>
          {seen.includes(key) && children(key)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
