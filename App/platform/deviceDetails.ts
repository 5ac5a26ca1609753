import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceDetails } from './deviceServices';
import { installId } from './installId';

const system = Platform.OS === 'ios' ? 'ios' : 'android';

export const deviceDetails: DeviceDetails = {
  brand: Device.brand ?? '',
  system,
  uniqueId: async () => {
    const systemId =
      system === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
    return systemId || installId('device');
  },
};
