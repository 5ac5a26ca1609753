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

/** Whether the shopper has refused to turn the phone's location on since the start of the app. */
let hasRefused = false;

/** Whether the phone's location is on; Android asks to turn it on. */
async function isLocationOn(mayRepeat: boolean) {
  if (!hasRefused || mayRepeat)
    hasRefused = await Location.enableNetworkProviderAsync().then(
      () => false,
      () => true,
    );
  return !hasRefused || Location.hasServicesEnabledAsync();
}

/** `askPermission` has asked that already. */
const withoutQuestion = { mayShowUserSettingsDialog: false };

/** Phones of this brand have no service that reports changes. */
const reportsChanges = deviceDetails.brand !== 'HUAWEI';

export const position: PositionService = {
  askPermission: (mayRepeat = false) =>
    Location.requestForegroundPermissionsAsync()
      .then(({ granted }) => granted && isLocationOn(mayRepeat))
      .catch(() => false),

  async current() {
    if (!reportsChanges) return readLastKnown();
    return Location.getCurrentPositionAsync(withoutQuestion).then(positionOf).catch(readLastKnown);
  },

  watch(listener) {
    let hasEnded = false;
    const report = (newPosition: Position | null) => {
      if (newPosition && !hasEnded) listener(newPosition);
    };
    if (!reportsChanges) readLastKnown().then(report);
    const subscription =
      reportsChanges &&
      Location.watchPositionAsync(
        { ...withoutQuestion, accuracy: Location.Accuracy.High },
        (found) => report(positionOf(found)),
      ).catch(() => null);
    return () => {
      hasEnded = true;
      if (subscription) subscription.then((running) => running?.remove());
    };
  },
};
