import { createContext, type RefObject, useContext } from 'react';
import type { HostInstance } from 'react-native';
import { useInFront } from './useInFront';

interface Places {
  start?: RefObject<HostInstance | null>;
  leaveFrom?: (control: HostInstance) => void;
}

export const ScreenReaderPlacesContext = createContext<Places>({});

/** The `ref` of what a screen reader reads first on a page: its title, or what stands in for it. */
export function useScreenReaderStart() {
  const { start } = useContext(ScreenReaderPlacesContext);
  // Each tab of a page has a start of its own: only that of the tab in front counts.
  return useInFront() ? start : undefined;
}
