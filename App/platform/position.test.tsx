import * as Location from 'expo-location';
import { position } from './position';

jest.mock('expo-location');

test('a phone whose location is off doesn’t ask at each visit to turn it on', async () => {
  jest
    .mocked(Location.requestForegroundPermissionsAsync)
    .mockResolvedValue({ granted: true } as Location.LocationPermissionResponse);
  jest.mocked(Location.hasServicesEnabledAsync).mockResolvedValue(false);
  const question = jest.mocked(Location.enableNetworkProviderAsync);
  question.mockRejectedValue(new Error('Refused'));
  expect([await position.askPermission(), await position.askPermission()]).toEqual([false, false]);
  expect(question).toHaveBeenCalledTimes(1);

  question.mockResolvedValue();
  expect(await position.askPermission(true)).toBe(true);
});
