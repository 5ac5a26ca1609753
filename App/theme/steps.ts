/** Distances come in steps of 4. */
export const space = { xs: 4, sm: 8, md: 12, lg: 16, xl: 24, xxl: 32 };

/** Rounded corners: of chips and fields, of cards, of sheets. */
export const radii = { sm: 6, md: 12, lg: 24 };

/** The one shadow, under whatever floats. */
export const shadow = { boxShadow: '0 2px 12px rgba(25, 62, 109, 0.12)' };
