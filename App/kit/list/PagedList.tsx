import { Fragment, type ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Pages, Places } from '@/http/pages';
import { space } from '@/theme';
import CardsLoading from '../loading/CardsLoading';
import { useIsDrawn } from '../loading/useIsDrawn';
import FailureView from '../page/FailureView';
import { useTabBarPlace } from '../page/useTabBarPlace';
import ListFoot from './ListFoot';
import LongList from './LongList';
import { placesOf } from './placesOf';
import { usePull } from './usePull';

interface Props<Entry> {
  /** Mostly what `usePages` gives. */
  pages: Pick<Pages<Entry>, 'entries' | 'isFetching' | 'isComplete' | 'error'> & {
    more: () => void;
    refresh: () => unknown;
    see?: (places: Places | null) => void;
    /** Without a key an entry is known by its place. */
    keyOf?: (entry: Entry) => string | number;
  };
  children: (entry: Entry) => ReactElement | null;
  /** Shaped like what is coming, so that nothing moves when it does; rows of cards without it. */
  loading?: ReactElement;
  /** Mostly an `EmptyView`. */
  empty: ReactElement;
  header?: ReactElement;
  /** The page is a tab: its end stays clear of the floating tab bar. */
  aboveTabBar?: boolean;
}

const cards = <CardsLoading />;

/** A long list of rows that comes page by page, from its first loading to its end. */
export default function PagedList<Entry>({
  pages: { entries, isFetching, isComplete, error, more, refresh, see, keyOf },
  children,
  loading = cards,
  empty,
  header,
  aboveTabBar,
}: Props<Entry>) {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useTabBarPlace();
  const pull = usePull(refresh);
  const nameOf = (entry: Entry, place: number) => String(keyOf?.(entry) || `row ${place}`);
  // Who opens a list is asking again, whatever came of it on the last visit.
  const isAsked = useIsDrawn();
  const nothing = !isAsked ? (
    loading
  ) : error ? (
    <FailureView error={error} onRetry={more} />
  ) : isComplete ? (
    empty
  ) : (
    loading
  );
  const end = aboveTabBar ? tabBar.covered : bottom + space.sm;
  if (!entries.length)
    return (
      <ScrollView
        refreshControl={pull}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingTop: space.sm, paddingBottom: end }}
      >
        {header}
        {nothing}
      </ScrollView>
    );
  return (
    <LongList
      data={entries}
      keyExtractor={nameOf}
      renderItem={({ item, index }) => (
        // Without the key the list would go on with the same row for another entry.
        <Fragment key={nameOf(item, index)}>{children(item)}</Fragment>
      )}
      ListHeaderComponent={header}
      ListFooterComponent={
        <ListFoot isFetching={isFetching} hasFailed={Boolean(error)} onRetry={more} />
      }
      onEndReached={error ? undefined : more}
      onViewableItemsChanged={(info) => see?.(placesOf(info))}
      refreshControl={pull}
      contentContainerStyle={{ paddingTop: space.sm, paddingBottom: end }}
    />
  );
}
