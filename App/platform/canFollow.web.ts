/** Whether the app learns where a page that it shows leads: browsers tell only of its own pages. */
export const canFollow = (address: string): boolean =>
  new URL(address, location.href).origin === location.origin;
