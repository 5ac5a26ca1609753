/** Whether the app learns where a web page inside it leads: in browsers only on the app's site. */
export const canObserveNavigation = (address: string): boolean =>
  new URL(address, location.href).origin === location.origin;
