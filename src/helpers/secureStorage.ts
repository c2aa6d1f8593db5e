/*
 * Gathers the session functions, device identity and network error check behind one import path.
 */
import { deviceSession } from './api';

export { getDeviceId, safeRandomUUID } from './deviceId';
export type { AuthSession } from './deviceSession';
export { isNetworkError } from './networkError';

export const { saveSession, getSession, clearSession } = deviceSession;
