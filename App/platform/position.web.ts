import { deviceEvents } from './deviceEvents';
import type { Position, PositionService } from './deviceServices';

const geolocation = globalThis.navigator?.geolocation;

/**
 * Chromium reports the same position again only to callers that accept a cached one. Others never
 * hear from a device that stays still.
 */
const options: PositionOptions = { maximumAge: 60_000, timeout: 10_000 };

/** A browser inside another app may neither ask the shopper nor answer; in milliseconds. */
const LONGEST_WAIT = 30_000;

const positionOf = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const locate = () =>
  new Promise<Position | null>((resolve) => {
    const giveUp = () => resolve(null);
    if (!geolocation) return giveUp();
    setTimeout(giveUp, LONGEST_WAIT);
    geolocation.getCurrentPosition((found) => resolve(positionOf(found)), giveUp, options);
  });

/** The browser's own position, unless the sample device has set another. */
export const position: PositionService = {
  askPermission: async () => (await position.current()) !== null,

  async current() {
    const samplePosition = deviceEvents.last('position');
    return samplePosition === undefined ? locate() : samplePosition;
  },

  watch(listener) {
    const report = (newPosition: Position | null) => {
      if (newPosition) listener(newPosition);
    };
    const unsubscribe = deviceEvents.on('position', report);
    const samplePosition = deviceEvents.last('position');
    if (samplePosition !== undefined) {
      report(samplePosition);
      return unsubscribe;
    }
    const watchId = geolocation?.watchPosition(
      (found) => listener(positionOf(found)),
      undefined,
      options,
    );
    return () => {
      unsubscribe();
      if (watchId !== undefined) geolocation.clearWatch(watchId);
    };
  },
};
