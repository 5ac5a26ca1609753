import * as Updates from 'expo-updates';
import type { UpdateService } from './deviceServices';

/** The build names the server and the certificate; an update without its signature is refused. */
export const updates: UpdateService = {
  /** An update is mandatory if its app.config.js had `extra: { mandatoryUpdate: true }`. */
  async isMandatory() {
    if (!Updates.isEnabled) return false;
    try {
      const { manifest } = await Updates.checkForUpdateAsync();
      if (!manifest || !('extra' in manifest)) return false;
      return manifest.extra?.expoClient?.extra?.mandatoryUpdate === true;
    } catch {
      return false;
    }
  },

  async sync({ deploymentKey, confirm, onStatus, onProgress, signal } = {}) {
    if (!Updates.isEnabled) return onStatus?.('upToDate');
    const subscription = Updates.addUpdatesStateChangeListener(({ context }) =>
      onProgress?.(context.downloadProgress || 0),
    );
    let isWanted = false;
    try {
      if (deploymentKey)
        Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey });
      onStatus?.('checking');
      const { isAvailable } = await Updates.checkForUpdateAsync();
      isWanted = isAvailable && (!confirm || (await confirm()));
      if (!isWanted) return onStatus?.(isAvailable ? 'ignored' : 'upToDate');
      onStatus?.('downloading');
      await Updates.fetchUpdateAsync();
      if (signal?.aborted) return;
      onStatus?.('installing');
      await Updates.reloadAsync();
      onStatus?.('installed');
    } catch {
      onStatus?.('error');
    } finally {
      // The phone would keep the channel, and install from it at its next start.
      if (!isWanted && deploymentKey && deploymentKey !== Updates.channel)
        Updates.setUpdateRequestHeadersOverride(null);
      subscription.remove();
    }
  },
};
