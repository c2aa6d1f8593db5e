/*
 * Keeps the signed-in Firebase user in AsyncStorage between app launches.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getReactNativePersistence } from 'firebase/auth';

export const authPersistence = getReactNativePersistence(AsyncStorage);
