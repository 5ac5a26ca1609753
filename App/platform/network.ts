import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';
import { createListeners } from '@/basics/listeners';

const listeners = createListeners();
let isFollowed = false;

/** 0: no connection, 1: a network that may not lead to the internet, 2: connected. */
let reach = 2;

function hear({ type, isInternetReachable }: NetworkState) {
  const before = reach;
  reach = type === NetworkStateType.NONE ? 0 : isInternetReachable === false ? 1 : 2;
  if (reach > before) listeners.tell();
}

function follow() {
  if (isFollowed) return;
  isFollowed = true;
  addNetworkStateListener(hear);
  getNetworkStateAsync().then(hear, () => {});
}

export const network = {
  /** False only when the phone says that it has no connection at all. */
  isThere() {
    follow();
    return reach > 0;
  },
  /** Tells when the phone has its connection back, or a better one. */
  onReturn(listener: () => void) {
    follow();
    return listeners.add(listener);
  },
};
