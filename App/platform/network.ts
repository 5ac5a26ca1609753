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

/** Tells when the phone has its connection back. */
export const network = {
  onReturn(listener: () => void) {
    if (!isFollowed) {
      isFollowed = true;
      addNetworkStateListener(hear);
      getNetworkStateAsync().then(hear, () => {});
    }
    return listeners.add(listener);
  },
};
