import type { UpdateService } from './types';

/** A browser loads the newest version with each visit. */
export const updates: UpdateService = {
  sync: async ({ onStatus } = {}) => onStatus?.('upToDate'),
};
