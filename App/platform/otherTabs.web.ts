let channel: BroadcastChannel | undefined;

/** The tabs that hold the app beside this one, and keep their records in the same place. */
export const otherTabs = {
  restart: () => channel?.postMessage(null),
  /** Starts this tab anew when another one says so. */
  follow() {
    channel = new BroadcastChannel('sign-in');
    channel.onmessage = () => location.reload();
  },
};
