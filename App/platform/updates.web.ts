import type { UpdateService } from './deviceServices';

/** A browser loads the newest version with each visit. */
export const updates: UpdateService = {
  isMandatory: async () => false,
  sync: async ({ onStatus } = {}) => onStatus?.('upToDate'),
};
