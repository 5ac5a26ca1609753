/** On phones the system moves what is animated, whatever the app's code is busy with. */
export const movesNatively = true;
