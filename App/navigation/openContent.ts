import { openExternal } from '@/platform/openExternal';
import { PushNamed } from './NavigationService';

interface Target {
  /** A route, or "Browser"; nothing opens without it. */
  dir?: string;
  /** Opened outside the app. */
  address?: string;
  params: object;
  /** Routes under a key of their own stand beside each other. */
  key?: string;
}

/** Follows a tap on what editors have put on a page. */
export function openContent({ dir, address, params, key }: Target) {
  if (dir === 'Browser') openExternal(address);
  else if (dir) PushNamed(dir, params, key);
}
