import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { createListeners } from '@/basics/listeners';

const listeners = createListeners();
let isFollowed = false;
let isThere = true;

function hear({ isConnected, isInternetReachable }: NetworkState) {
  const wasThere = isThere;
  isThere = isConnected !== false && isInternetReachable !== false;
  if (isThere && !wasThere) listeners.tell();
}

function follow() {
  if (isFollowed) return;
  isFollowed = true;
  addNetworkStateListener(hear);
  getNetworkStateAsync().then(hear, () => {});
}

export const network = {
  /** False only when the phone says that it has no connection. */
  isThere() {
    follow();
    return isThere;
  },
  /** Tells when the phone has its connection back. */
  onReturn(listener: () => void) {
    follow();
    return listeners.add(listener);
  },
};
