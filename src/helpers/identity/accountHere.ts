import AsyncStorage from '@react-native-async-storage/async-storage';

const KEY = 'hasAccountHere';

/**
 * Whether somebody with an account has signed in on this device, and not out again: a sign-in that is gone then was ended
 * from elsewhere, such as by a new password, and its owner is no visitor.
 */
export const accountHere = {
  isKnown: async () => (await AsyncStorage.getItem(KEY)) !== null,
  remember: () => AsyncStorage.setItem(KEY, 'yes'),
  forget: () => AsyncStorage.removeItem(KEY),
};
