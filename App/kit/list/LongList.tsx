import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { dimensions } from '@/theme';
import ListCell from './ListCell';
import { ListScroll } from './ListScroll';

interface Props<Entry> extends FlashListProps<Entry> {
  ref?: Ref<FlashListRef<Entry>>;
}

/**
 * How far above and below the screen rows are drawn. By itself the list draws half of that, on phones a
 * quarter, which a quick finger has passed before the next rows are there.
 */
const AHEAD = dimensions.height;

/** A list of any length: only the rows near the screen are drawn. */
export default function LongList<Entry>(props: Props<Entry>) {
  return (
    <FlashList
      {...props}
      CellRendererComponent={ListCell}
      renderScrollComponent={ListScroll}
      drawDistance={AHEAD}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
    />
  );
}
