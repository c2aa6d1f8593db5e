/*
 * Gives browsers the same exports as the native module, with fixed answers: platform `web`, an
 * empty system version, no application headers, no Android id and no session restore.
 */
import Constants from 'expo-constants';
import { getDeviceType } from '../look/layout';

export const deviceHeaders: Record<string, string> = {
  'X-Device-Platform': 'web',
  'X-Device-Version': '',
  'X-Device-Type': getDeviceType(),
};

export const versionHeader = { 'X-App-Version': Constants.expoConfig?.version ?? '' };

export const applicationHeaders: Record<string, string> = {};

export const readAndroidId = () => null;

export const canRestoreDeviceSession = false;
