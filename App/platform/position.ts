import * as Location from 'expo-location';
import { deviceDetails } from './deviceDetails';
import type { Position, PositionService } from './deviceServices';

const positionOf = ({ coords }: Location.LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const readLastKnown = async () => {
  const location = await Location.getLastKnownPositionAsync().catch(() => null);
  return location && positionOf(location);
};

/** Phones of this brand have no service that reports changes. */
const reportsChanges = deviceDetails.brand !== 'HUAWEI';

export const position: PositionService = {
  askPermission: () =>
    Location.requestForegroundPermissionsAsync()
      .then(({ granted }) => granted)
      .catch(() => false),

  async current() {
    if (!reportsChanges) return readLastKnown();
    return Location.getCurrentPositionAsync().then(positionOf).catch(readLastKnown);
  },

  watch(listener) {
    let hasEnded = false;
    const report = (newPosition: Position | null) => {
      if (newPosition && !hasEnded) listener(newPosition);
    };
    if (!reportsChanges) readLastKnown().then(report);
    const subscription =
      reportsChanges &&
      Location.watchPositionAsync({ accuracy: Location.Accuracy.High }, (found) =>
        report(positionOf(found)),
      ).catch(() => null);
    return () => {
      hasEnded = true;
      if (subscription) subscription.then((running) => running?.remove());
    };
  },
};
