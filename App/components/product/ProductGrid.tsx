import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import RefreshControl from '../RefreshControl';
import ScrollToTop from './ScrollToTop';

interface Props<Row> {
  ref?: Ref<FlashListRef<Row>>;
  /**
   * Made in the body of the component, which keeps the record while nothing changes: near the end a
   * new one asks for more at once, and after a failure that would never stop.
   */
  rows: Row[];
  columns?: 2 | 4;
  keyOf: (row: Row, at: number) => string;
  /** Draws one cell, which fills the width of its column. */
  children: (row: Row, at: number) => ReactElement | null;
  /** Rows that lie across all columns. */
  isWide?: (row: Row) => boolean;
  header?: ReactElement;
  footer?: ReactElement | null;
  /** Stands between the two while there are no rows. */
  empty?: ReactElement;
  /** The shopper is near the end of the list. */
  onEnd?: () => void;
  /** How near, in heights of the list. */
  nearEnd?: number;
  /** The shopper pulls the list down. */
  onRefresh?: () => unknown;
}

const TOP = 20;

/** A long list of products in columns; it keeps only the cells around what is on the screen. */
export default function ProductGrid<Row>({
  ref,
  rows,
  columns = 2,
  keyOf,
  children,
  isWide,
  header,
  footer,
  empty,
  onEnd,
  nearEnd = 1,
  onRefresh,
}: Props<Row>) {
  const list = useRef<FlashListRef<Row>>(null);
  const [isAway, setIsAway] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await onRefresh?.();
    setIsRefreshing(false);
  };
  // Other columns begin at the top; the header stays as it is.
  useEffect(() => {
    if (columns) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [columns]);
  const gap = columns === 2 && styles.roomy;
  return (
    <View style={styles.place}>
      <FlashList
        ref={(handle) => {
          list.current = handle;
          if (typeof ref === 'function') ref(handle);
          else if (ref) ref.current = handle;
        }}
        data={rows}
        numColumns={columns}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => <View style={gap}>{children(item, index)}</View>}
        getItemType={(row) => (isWide?.(row) ? 'wide' : 'cell')}
        overrideItemLayout={(layout, row) => {
          if (isWide?.(row)) layout.span = columns;
        }}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        ListEmptyComponent={empty}
        onEndReached={onEnd}
        onEndReachedThreshold={nearEnd}
        refreshControl={
          onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />
        }
        maintainVisibleContentPosition={{ disabled: true }}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          if (y !== TOP) setIsAway(y > TOP);
        }}
        scrollEventThrottle={16}
      />
      <ScrollToTop
        isShown={isAway}
        onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  roomy: { flexGrow: 1, padding: space.xs },
});
