/** Of a page in a `ScrollView` with `pagingEnabled`: in browsers a fast swipe would skip the next one. */
export const oneAtATime = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as const;
