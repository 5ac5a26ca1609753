/**
 * The style of each page in a `ScrollView` with `pagingEnabled`. Without it, a fast swipe in a
 * browser skips a page.
 */
export const oneAtATime = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as const;
