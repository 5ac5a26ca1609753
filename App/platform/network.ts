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

function update({ type, isInternetReachable }: NetworkState) {
  const before = reach;
  reach = type === NetworkStateType.NONE ? 0 : isInternetReachable === false ? 1 : 2;
  if (reach > before) listeners.notify();
}

function follow() {
  if (isFollowed) return;
  isFollowed = true;
  addNetworkStateListener(update);
  getNetworkStateAsync().then(update, () => {});
}

export const network = {
  /** False only when the phone says that it has no connection at all. */
  isOnline() {
    follow();
    return reach > 0;
  },
  /** Calls the listener when the phone is online again, or has a better connection. */
  onReturn(listener: () => void) {
    follow();
    return listeners.add(listener);
  },
};
