import * as Location from 'expo-location';
import { deviceDetails } from './deviceDetails';
import type { Position, PositionService } from './deviceServices';

const positionOf = ({ coords }: Location.LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const lastKnown = async () => {
  const found = await Location.getLastKnownPositionAsync().catch(() => null);
  return found && positionOf(found);
};

/** Phones of this brand have no service that reports changes. */
const reportsChanges = deviceDetails.brand !== 'HUAWEI';

export const position: PositionService = {
  askPermission: () =>
    Location.requestForegroundPermissionsAsync()
      .then(({ granted }) => granted)
      .catch(() => false),

  async current() {
    if (!reportsChanges) return lastKnown();
    return Location.getCurrentPositionAsync().then(positionOf).catch(lastKnown);
  },

  watch(listener) {
    let hasEnded = false;
    const report = (found: Position | null) => {
      if (found && !hasEnded) listener(found);
    };
    if (!reportsChanges) lastKnown().then(report);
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
