/** Browsers have gestures of their own. */
export {};
