/** What the button that ends a form has; a phone's keyboard leads nowhere by itself. */
export const mainButton = {};
