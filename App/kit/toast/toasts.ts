import { createListeners } from '@/basics/listeners';

const listeners = createListeners<string>();

/** A short text at the bottom of the screen that goes by itself. */
export const showToast = listeners.tell;

export const onToast = listeners.add;
