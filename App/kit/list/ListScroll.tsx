/** What a `LongList` scrolls in; on phones that is its own. */
export const ListScroll = undefined;
