import AsyncStorage from '@react-native-async-storage/async-storage';
import { PARTNERS, type Wall } from './partners';

const ACCEPTED = '1';

/** Whether somebody has agreed on this device to what a wall asks for. What cannot be read has to be asked again. */
export const hasAcceptedDisclaimer = async (wall: Wall) =>
  (await AsyncStorage.getItem(PARTNERS[wall].storageKey).catch(() => null)) === ACCEPTED;

export const acceptDisclaimer = (wall: Wall) =>
  AsyncStorage.setItem(PARTNERS[wall].storageKey, ACCEPTED).catch(() => {});
