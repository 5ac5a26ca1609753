let channel: BroadcastChannel | undefined;
let isOver = false;

/** Other tabs of the browser with the app. They keep their records in the same storage. */
export const otherTabs = {
  restart: () => channel?.postMessage(null),
  /** This tab starts anew: what it knows is older than what lies in the storage. */
  isOver: () => isOver,
  /** Starts this tab anew when another one says so. */
  follow() {
    channel = new BroadcastChannel('sign-in');
    channel.onmessage = () => {
      isOver = true;
      location.reload();
    };
  },
};
