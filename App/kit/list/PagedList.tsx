import { Fragment, type ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Pages, VisibleRange } from '@/http/pagination';
import { space } from '@/theme';
import CardsLoading from '../loading/CardsLoading';
import { useHasMounted } from '../loading/useHasMounted';
import FailureView from '../page/FailureView';
import { useTabBarPlace } from '../page/useTabBarPlace';
import ListFoot from './ListFoot';
import LongList from './LongList';
import { useRefreshControl } from './useRefreshControl';
import { visibleRangeOf } from './visibleRangeOf';

interface Props<Entry> {
  /** Mostly what `usePages` gives. */
  pages: Pick<Pages<Entry>, 'entries' | 'fetching' | 'isComplete' | 'error'> & {
    more: () => void;
    refresh: () => unknown;
    reportVisible?: (range: VisibleRange | null) => void;
    /** Without this, the key of an entry is its index. */
    keyOf?: (entry: Entry) => string | number;
  };
  children: (entry: Entry) => ReactElement | null;
  /** Shaped like the content, so that nothing moves when it appears; `CardsLoading` by default. */
  loading?: ReactElement;
  /** Mostly an `EmptyView`. */
  empty: ReactElement;
  header?: ReactElement;
  /** The page is a tab: its end stays clear of the floating tab bar. */
  aboveTabBar?: boolean;
}

const cards = <CardsLoading />;

/** A long list of rows that loads page by page, from its first loading to its end. */
export default function PagedList<Entry>({
  pages: { entries, fetching, isComplete, error, more, refresh, reportVisible, keyOf },
  children,
  loading = cards,
  empty,
  header,
  aboveTabBar,
}: Props<Entry>) {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useTabBarPlace();
  const refreshControl = useRefreshControl(refresh);
  const rowKeyOf = (entry: Entry, index: number) => String(keyOf?.(entry) || `row ${index}`);
  // A list is loaded again when it opens: its first render must not show an earlier failure.
  const isRequested = useHasMounted();
  const placeholder = !isRequested ? (
    loading
  ) : error ? (
    <FailureView error={error} onRetry={more} />
  ) : isComplete ? (
    empty
  ) : (
    loading
  );
  const end = aboveTabBar ? tabBar.covered : bottom + space.sm;
  // A list with a header stays mounted: otherwise a dialog that the header has opened would close
  // when the first entries arrive.
  if (!entries.length && !header)
    return (
      <ScrollView
        refreshControl={refreshControl}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingTop: space.sm, paddingBottom: end }}
      >
        {placeholder}
      </ScrollView>
    );
  return (
    <LongList
      data={entries}
      keyExtractor={rowKeyOf}
      renderItem={({ item, index }) => (
        // Without the key, the list would reuse the row and its state for another entry.
        <Fragment key={rowKeyOf(item, index)}>{children(item)}</Fragment>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={placeholder}
      ListFooterComponent={
        entries.length ? (
          <ListFoot fetching={fetching} hasFailed={Boolean(error)} onRetry={more} />
        ) : undefined
      }
      onEndReached={error ? undefined : more}
      onViewableItemsChanged={(info) => reportVisible?.(visibleRangeOf(info))}
      refreshControl={refreshControl}
      contentContainerStyle={{ flexGrow: 1, paddingTop: space.sm, paddingBottom: end }}
    />
  );
}
