export const movesNatively = false;
