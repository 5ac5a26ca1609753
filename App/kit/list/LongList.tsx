import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { dimensions } from '@/theme';
import ListCell from './ListCell';
import { ListScroll } from './ListScroll';

interface Props<Entry> extends FlashListProps<Entry> {
  ref?: Ref<FlashListRef<Entry>>;
}

/**
 * How far above and below the screen rows are rendered. The list's own default is 500 in browsers
 * and 250 on phones: a quick finger scrolls past these rows before the next ones are rendered.
 */
const AHEAD = dimensions.height;

/** A list of any length: only the rows near the screen are rendered. */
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
