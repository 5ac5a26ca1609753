/** Whether the app learns where a page that it shows leads: phones tell of each. */
export const canFollow = (_address: string): boolean => true;
