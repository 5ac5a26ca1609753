/** Whether the app learns where a web page inside it leads: on phones always. */
export const canObserveNavigation = (_address: string): boolean => true;
