import * as Updates from 'expo-updates';
import type { UpdateService } from './types';

/** The build names the server and the certificate; an update without its signature is refused. */
export const updates: UpdateService = {
  async sync({ deploymentKey, confirm, onStatus, onProgress } = {}) {
    if (!Updates.isEnabled) return onStatus?.('upToDate');
    const following = Updates.addUpdatesStateChangeListener(({ context }) =>
      onProgress?.(context.downloadProgress || 0),
    );
    try {
      if (deploymentKey)
        Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey });
      onStatus?.('checking');
      const { isAvailable } = await Updates.checkForUpdateAsync();
      if (!isAvailable) return onStatus?.('upToDate');
      if (confirm && !(await confirm())) return onStatus?.('ignored');
      onStatus?.('downloading');
      await Updates.fetchUpdateAsync();
      onStatus?.('installing');
      await Updates.reloadAsync();
      onStatus?.('installed');
    } catch {
      onStatus?.('error');
    } finally {
      following.remove();
    }
  },
};
