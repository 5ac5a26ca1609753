/** On phones the system runs the animations, even while the app's code is busy. */
export const movesNatively = true;
