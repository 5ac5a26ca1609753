import { createListeners } from '../listeners';

const listeners = createListeners();
let isLost = false;

/** Whether requests get through; tells when the first one does again. */
export const connection = {
  onReturn: listeners.add,
  report(isThere: boolean) {
    const hasReturned = isThere && isLost;
    isLost = !isThere;
    if (hasReturned) listeners.tell();
  },
};
