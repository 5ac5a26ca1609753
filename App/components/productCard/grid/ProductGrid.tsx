import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { VisibleRange } from '@/http/pagination';
import LongList from '@/kit/list/LongList';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import { visibleRangeOf } from '@/kit/list/visibleRangeOf';
import { space } from '@/theme';
import { keptLines, type Line, linesOf } from './lines';
import ScrollToTop from './ScrollToTop';

type ListHandle = Pick<FlashListRef<unknown>, 'scrollToOffset'>;

interface Props<Row> {
  ref?: Ref<ListHandle>;
  /**
   * Must stay the same array while nothing has changed. Near the end, a new array calls `onEnd` at
   * once, which would go on forever after a failure.
   */
  rows: Row[];
  columns?: 2 | 4;
  keyOf: (row: Row, index: number) => string;
  /** Renders one cell, which fills the width of its column. */
  children: (row: Row, index: number) => ReactElement | null;
  /** True for a row that spans all columns. */
  isWide?: (row: Row) => boolean;
  header?: ReactElement;
  /** The header is as long as a page, so changing the columns keeps the scroll position. */
  hasLongHeader?: boolean;
  footer?: ReactElement | null;
  /**
   * Content that may load after the products. Each element keeps its index. It is inserted below
   * the rendered lines, so that nothing moves under the shopper's finger.
   */
  late?: (ReactElement | null)[];
  /** Shown between header and footer while there are no rows. */
  empty?: ReactElement;
  /** The shopper is near the end of the list. */
  onEnd?: () => void;
  /** The distance from the end at which `onEnd` runs, in heights of the list. */
  nearEnd?: number;
  /** Called with the range of rows on the screen, whenever it changes. */
  onSight?: (range: VisibleRange) => void;
  /** The shopper pulls the list down. */
  onRefresh?: () => unknown;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

const TOP = 20;

const COLUMNS = [0, 1, 2, 3];

/** The index of late content, and the line where it was inserted. */
interface InsertedPart {
  part: number;
  line: number;
}

/** How many lines count as visible until the list reports them, by number of columns. */
const FIRST_VISIBLE_LINES = { 2: 3, 4: 8 };

const noParts: (ReactElement | null)[] = [];

/** "0,2" → [0, 2] */
const partsIn = (text: string) => (text ? text.split(',').map(Number) : []);

/** Inserts late content at its lines, in the order of arrival. */
function withParts<Row>(lines: Line<Row>[], parts: InsertedPart[]): Line<Row>[] {
  const allLines = [...lines];
  for (const { part, line } of parts)
    allLines.splice(line, 0, { start: part, rows: [], isWide: true, part });
  return allLines;
}

/** A long list of products in columns. Only the cells on the screen and near it are mounted. */
export default function ProductGrid<Row>({
  ref,
  rows,
  columns = 2,
  keyOf,
  children,
  isWide,
  header,
  hasLongHeader,
  footer,
  late = noParts,
  empty,
  onEnd,
  nearEnd = 1,
  onSight,
  onRefresh,
  onScroll,
}: Props<Row>) {
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<Line<Row>>>(null);
  const [isScrolledDown, setIsScrolledDown] = useState(false);
  const refreshControl = useRefreshControl(onRefresh);
  const hasRows = rows.length > 0;
  // Scrolls to the top when the number of columns changes, and when the first products arrive.
  useEffect(() => {
    if (columns && hasRows && !hasLongHeader)
      list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [columns, hasRows, hasLongHeader]);

  const [insertedParts, setInsertedParts] = useState<InsertedPart[]>([]);
  // The indices of the late content that has loaded. A text, because a list would be a new one on
  // each render.
  const loadedPartsText = late.flatMap((element, part) => (element ? part : [])).join();
  useEffect(() => {
    if (!hasRows || !loadedPartsText) return;
    const lastVisible = list.current?.computeVisibleIndices().endIndex ?? 0;
    let line = Math.max(FIRST_VISIBLE_LINES[columns], lastVisible + 1);
    // Lines rendered ahead may be on the screen before the list reports them as visible.
    while (list.current?.getLayout(line)?.isHeightMeasured) line += 1;
    setInsertedParts((knownParts) => [
      ...knownParts,
      ...partsIn(loadedPartsText)
        .filter((part) => knownParts.every((other) => other.part !== part))
        .map((part) => ({ part, line })),
    ]);
  }, [hasRows, loadedPartsText, columns]);
  const [lastLines, setLastLines] = useState<Line<Row>[]>([]);
  const lines = keptLines(lastLines, linesOf(rows, columns, isWide));
  if (lines !== lastLines) setLastLines(lines);
  const shownLines = withParts(
    lines,
    hasRows ? insertedParts.filter(({ part }) => partsIn(loadedPartsText).includes(part)) : [],
  );

  const cell = [{ width: `${100 / columns}%` } as const, columns === 2 && styles.roomy];
  return (
    <View style={styles.place}>
      <LongList
        ref={(handle) => {
          list.current = handle;
          if (typeof ref === 'function') ref(handle);
          else if (ref) ref.current = handle;
        }}
        data={shownLines}
        keyExtractor={({ rows: [firstRow], start, part }) =>
          firstRow ? keyOf(firstRow, start) : `late ${part}`
        }
        renderItem={({ item: { rows: lineRows, start, isWide: isWideLine, part } }) =>
          part === undefined ? (
            <View style={[styles.line, !isWideLine && columns === 2 && styles.inset]}>
              {COLUMNS.slice(0, lineRows.length).map((column) => (
                <View key={column} style={[cell, isWideLine && styles.wide]}>
                  {children(lineRows[column] as Row, start + column)}
                </View>
              ))}
            </View>
          ) : (
            (late[part] ?? null)
          )
        }
        getItemType={({ isWide: isWideLine, part }) => part ?? (isWideLine ? 'wide' : 'cells')}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        ListEmptyComponent={empty}
        onEndReached={onEnd}
        onEndReachedThreshold={nearEnd}
        onViewableItemsChanged={(info) => {
          const range = visibleRangeOf(info);
          const seenLines = range ? shownLines.slice(range.first, range.last + 1) : [];
          const productLines = seenLines.filter((line) => line.rows.length);
          const [firstLine, lastLine] = [productLines[0], productLines.at(-1)];
          if (firstLine && lastLine)
            onSight?.({ first: firstLine.start, last: lastLine.start + lastLine.rows.length - 1 });
        }}
        refreshControl={refreshControl}
        contentContainerStyle={{ paddingBottom: bottom }}
        onScroll={(event) => {
          onScroll?.(event);
          const { y } = event.nativeEvent.contentOffset;
          if (y !== TOP) setIsScrolledDown(y > TOP);
        }}
        scrollEventThrottle={16}
      />
      <ScrollToTop
        isShown={isScrolledDown}
        onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  line: { flexDirection: 'row' },
  inset: { paddingHorizontal: space.md },
  roomy: { padding: space.xs },
  wide: { width: '100%' },
});
