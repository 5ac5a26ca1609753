import { useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import { usePull } from '../list/usePull';
import FailureLine from '../page/FailureLine';
import { SectionPageContext } from './sectionPlace';
import { useSectionPage } from './useSectionPage';

interface Props extends Omit<ScrollViewProps, 'refreshControl'> {
  /** May give why something could not be loaded anew. */
  onPull: () => unknown;
}

/**
 * A long page of `LaterSection`s, each built when it comes near the screen. Those that have failed take no
 * room: the end of the page tells of them.
 */
export default function SectionScroll({ onPull, onScroll, children, ...props }: Props) {
  const { page, look, follow } = useSectionPage();
  const [missing, setMissing] = useState(0);
  useEffect(() => page.missing.add((change) => setMissing((count) => count + change)), [page]);
  const refresh = () => {
    const loaded = onPull();
    page.pulls.tell();
    return loaded;
  };
  const pull = usePull(refresh, { isBrief: true });
  return (
    <SectionPageContext value={page}>
      <ScrollView
        {...props}
        scrollEventThrottle={16}
        onScroll={(event) => {
          onScroll?.(event);
          follow(event);
        }}
        onContentSizeChange={look}
        refreshControl={pull}
        // What the shopper looks at stays where it is while sections above it grow.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      >
        {children}
        {missing > 0 && (
          <View style={styles.missing}>
            <FailureLine text="Sebagian halaman ini belum dapat dimuat" onRetry={refresh} />
          </View>
        )}
      </ScrollView>
    </SectionPageContext>
  );
}

const styles = StyleSheet.create({ missing: { margin: space.lg } });
