import { deviceEvents } from './deviceEvents';

export const backKey = {
  onPress: (handler: () => boolean) => deviceEvents.on('back', handler),
  closeApp: () => globalThis.close?.(),
};
