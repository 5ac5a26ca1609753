/** The scroll view of a `LongList`; on phones the list has its own. */
export const ListScroll = undefined;
