import type { Destinations } from './params';

/** A route with parameters of its own type, as the tables of notifications and links name it. */
export type Destination = {
  [Name in keyof Destinations]: { route: Name; params?: Destinations[Name]; signedIn?: boolean };
}[keyof Destinations];
