import AsyncStorage from '@react-native-async-storage/async-storage';
import { OFFER_WALL_PARTNERS, type OfferWall } from './offerWallPartners';

const ACCEPTED = '1';

/** If the device's storage can't be read, the user is asked again. */
export const hasAcceptedDisclaimer = async (wall: OfferWall) =>
  (await AsyncStorage.getItem(OFFER_WALL_PARTNERS[wall].storageKey).catch(() => null)) === ACCEPTED;

export const acceptDisclaimer = (wall: OfferWall) =>
  AsyncStorage.setItem(OFFER_WALL_PARTNERS[wall].storageKey, ACCEPTED).catch(() => {});
