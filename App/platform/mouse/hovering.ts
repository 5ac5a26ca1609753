/** Tells when a mouse comes over a view, and when it leaves; phones have none. */
export const hovering = (_tell: (isOver: boolean) => void) => ({});
