import { createContext, type RefObject, useContext } from 'react';
import type { HostInstance } from 'react-native';
import { useInFront } from './useInFront';

interface Places {
  start?: RefObject<HostInstance | null>;
  leaveFrom?: (control: HostInstance) => void;
}

export const PagePlaces = createContext<Places>({});

/** The `ref` of what who listens hears first of a page: its title, or what stands in its place. */
export function usePageStart() {
  const { start } = useContext(PagePlaces);
  // Each tab has one.
  return useInFront() ? start : undefined;
}
