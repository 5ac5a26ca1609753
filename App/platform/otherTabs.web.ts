let channel: BroadcastChannel | undefined;

/** Other tabs of the browser with the app. They keep their records in the same storage. */
export const otherTabs = {
  restart: () => channel?.postMessage(null),
  /** Starts this tab anew when another one says so. */
  follow() {
    channel = new BroadcastChannel('sign-in');
    channel.onmessage = () => location.reload();
  },
};
