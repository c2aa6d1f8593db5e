import AsyncStorage from '@react-native-async-storage/async-storage';

const KEY = 'hasAccountHere';

/**
 * Remembers that a user has signed in on this device and not signed out. If the session is missing anyway, it was ended
 * elsewhere, for example by a password change. The user must then sign in again instead of becoming a guest.
 */
export const signedInOnDeviceFlag = {
  isKnown: async () => (await AsyncStorage.getItem(KEY)) !== null,
  remember: () => AsyncStorage.setItem(KEY, 'yes'),
  forget: () => AsyncStorage.removeItem(KEY),
};
