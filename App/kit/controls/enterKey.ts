/** Marks the button that sends a form, for the Enter key: only browsers need this. */
export const mainButton = {};
