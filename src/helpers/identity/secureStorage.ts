/*
 * Gathers the device ID, session and network error helpers for import from one place.
 */
import { deviceSession } from '../net/api';

export { isNetworkError } from '../net/networkError';
export { getDeviceId, safeRandomUUID } from './deviceId';
export type { AuthSession } from './deviceSession';

export const { saveSession, getSession, clearSession } = deviceSession;
