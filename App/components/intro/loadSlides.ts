import type { ComponentType } from 'react';
import { isIntroDue } from './introSeen';

export type Slides = ComponentType<{ action: () => void }>;

/** The component that welcomes the shopper on the first launch; null if nothing is shown. */
export async function loadSlides(): Promise<Slides | null> {
  try {
    return (await isIntroDue()) ? (await import('./IntroSlides')).default : null;
  } catch {
    return null;
  }
}
