/** Phones take styles as they are. */
export {};
