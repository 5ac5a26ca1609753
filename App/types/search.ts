/** A hit of the search service with the index that found it; it goes back with a report of a tap. */
export interface TrackedHit {
  objectID?: string;
  index?: string;
  event?: string;
  /** The couriers that bring the product at once, such as "gosend". */
  express_courier_provider?: string[];
  [field: string]: unknown;
}
