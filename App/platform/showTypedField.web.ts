/** Browsers scroll to the field by themselves. */
export const showTypedField = undefined;
export const followKeyboard = () => {};
