import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import ListCell from '@/components/kit/list/ListCell';
import { usePull } from '@/components/kit/list/usePull';
import { space } from '@/theme';
import ScrollToTop from './ScrollToTop';

export type ListHandle = Pick<FlashListRef<unknown>, 'scrollToOffset'>;

interface Props<Row> {
  ref?: Ref<ListHandle>;
  /**
   * Made in the body of the component, which keeps the record while nothing changes: near the end a
   * new one asks for more at once, and after a failure that would never stop.
   */
  rows: Row[];
  columns?: 2 | 4;
  keyOf: (row: Row, index: number) => string;
  /** Draws one cell, which fills the width of its column. */
  children: (row: Row, index: number) => ReactElement | null;
  /** Rows that lie across all columns. */
  isWide?: (row: Row) => boolean;
  header?: ReactElement;
  /** The header is a page of its own: other columns leave the shopper below it. */
  hasLongHeader?: boolean;
  footer?: ReactElement | null;
  /**
   * What is known only later, each in its own place of the array: it takes a line below all that is
   * in sight when it comes, so that nothing is pushed from under the finger.
   */
  late?: (ReactElement | null)[];
  /** Stands between the two while there are no rows. */
  empty?: ReactElement;
  /** The shopper is near the end of the list. */
  onEnd?: () => void;
  /** How near, in heights of the list. */
  nearEnd?: number;
  /** The shopper pulls the list down. */
  onRefresh?: () => unknown;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

const TOP = 20;

const PLACES = [0, 1, 2, 3];

/** What lies side by side, and how many rows come before it. */
interface Line<Row> {
  start: number;
  rows: Row[];
  isWide: boolean;
  /** In place of rows: the place of a part in `late`. */
  part?: number;
}

/** A late part, and the line that it has taken. */
interface LatePart {
  part: number;
  line: number;
}

/** So many lines of each width are in sight before the list has told. */
const FIRST_SIGHT = { 2: 3, 4: 8 };

const noParts: (ReactElement | null)[] = [];

/**
 * The list's own columns keep the heights of what stood there before: when a product goes, others
 * are cut off.
 */
function linesOf<Row>(rows: Row[], columns: number, isWide?: (row: Row) => boolean): Line<Row>[] {
  const lines: Line<Row>[] = [];
  for (const [start, row] of rows.entries()) {
    const last = lines.at(-1);
    const wide = Boolean(isWide?.(row));
    if (last && !wide && !last.isWide && last.rows.length < columns) last.rows.push(row);
    else lines.push({ start, rows: [row], isWide: wide });
  }
  return lines;
}

/** "0,2" → [0, 2] */
const partsIn = (arrived: string) => (arrived ? arrived.split(',').map(Number) : []);

/** Puts late parts where they have come, in the order in which they did. */
function withParts<Row>(lines: Line<Row>[], parts: LatePart[]): Line<Row>[] {
  const all = [...lines];
  for (const { part, line } of parts)
    all.splice(line, 0, { start: part, rows: [], isWide: true, part });
  return all;
}

/** A long list of products in columns; it keeps only the cells around what is on the screen. */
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
  onRefresh,
  onScroll,
}: Props<Row>) {
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<Line<Row>>>(null);
  const [isAway, setIsAway] = useState(false);
  const pull = usePull(onRefresh);
  // Other columns begin at the top; the header stays as it is.
  useEffect(() => {
    if (columns && !hasLongHeader) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [columns, hasLongHeader]);

  const [parts, setParts] = useState<LatePart[]>([]);
  const hasRows = rows.length > 0;
  // As a text, which stays the same while the elements themselves are drawn anew.
  const arrived = late.flatMap((element, part) => (element ? part : [])).join();
  useEffect(() => {
    if (!hasRows || !arrived) return;
    const inSight = list.current?.computeVisibleIndices().endIndex ?? 0;
    const line = Math.max(FIRST_SIGHT[columns], inSight + 1);
    setParts((known) => [
      ...known,
      ...partsIn(arrived)
        .filter((part) => known.every((other) => other.part !== part))
        .map((part) => ({ part, line })),
    ]);
  }, [hasRows, arrived, columns]);
  const lines = linesOf(rows, columns, isWide);
  const shown = withParts(
    lines,
    hasRows ? parts.filter(({ part }) => partsIn(arrived).includes(part)) : [],
  );

  const cell = [{ width: `${100 / columns}%` } as const, columns === 2 && styles.roomy];
  return (
    <View style={styles.place}>
      <FlashList
        ref={(handle) => {
          list.current = handle;
          if (typeof ref === 'function') ref(handle);
          else if (ref) ref.current = handle;
        }}
        CellRendererComponent={ListCell}
        data={shown}
        keyExtractor={({ rows: [first], start, part }) =>
          first ? keyOf(first, start) : `late ${part}`
        }
        renderItem={({ item: { rows: beside, start, isWide: wide, part } }) =>
          part === undefined ? (
            <View style={[styles.line, !wide && styles.inset]}>
              {PLACES.slice(0, beside.length).map((place) => (
                <View key={place} style={[cell, wide && styles.wide]}>
                  {children(beside[place] as Row, start + place)}
                </View>
              ))}
            </View>
          ) : (
            (late[part] ?? null)
          )
        }
        keyboardShouldPersistTaps="handled"
        getItemType={({ isWide: wide, part }) => part ?? (wide ? 'wide' : 'cells')}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        ListEmptyComponent={empty}
        onEndReached={onEnd}
        onEndReachedThreshold={nearEnd}
        refreshControl={pull}
        contentContainerStyle={{ paddingBottom: bottom }}
        maintainVisibleContentPosition={{ disabled: true }}
        onScroll={(event) => {
          onScroll?.(event);
          const { y } = event.nativeEvent.contentOffset;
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
  line: { flexDirection: 'row' },
  inset: { paddingHorizontal: space.md },
  roomy: { padding: space.xs },
  wide: { width: '100%' },
});
