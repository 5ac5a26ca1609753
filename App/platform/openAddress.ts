import * as Linking from 'expo-linking';

export const openAddress = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};
