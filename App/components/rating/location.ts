/** Where the app asks shoppers for a rating. */
export const location = { HOMEPAGE: 'Homepage', THANKYOUPAGE: 'Thank You Page' } as const;

export type RatingLocation = (typeof location)[keyof typeof location];
