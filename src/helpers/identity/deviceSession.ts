/*
 * Keeps the sign-in session on the device as three items that count only together. Reading an
 * expired session clears it, and clearing tells the server first, then deletes the items. Storage
 * errors are caught when reading or clearing, but saving passes them on.
 */
import type { AuthSession } from '@/types/signIn';
import { deleteSecureItem, putSecureItem, readSecureItem } from './secureItems';

export type { AuthSession };

/**
 * `getSession` unpacks the values in this order.
 */
const KEYS = ['session_jwt', 'session_id', 'session_expires'] as const;

export function createDeviceSession(endOnServer: (sessionId: string) => Promise<unknown>) {
  async function clearSession() {
    try {
      const sessionId = await readSecureItem('session_id');
      if (sessionId) {
        // A failed request is only logged, so the session is also removed from the device while
        // offline.
        await endOnServer(sessionId).catch(error =>
          console.warn('Failed to delete session from backend:', (error as Error | undefined)?.message),
        );
        // During the request, the user may have signed in again; the new session must stay.
        if ((await readSecureItem('session_id')) !== sessionId) return;
      }
      // Also reached when no session ID is stored, which removes leftovers of an incomplete
      // session.
      await Promise.all(KEYS.map(deleteSecureItem));
    } catch (error) {
      console.error('❌ Failed to clear session from secure storage:', error);
    }
  }

  return {
    clearSession,

    async saveSession(sessionId: string, jwt: string, expiresAt: string | Date) {
      await Promise.all([
        putSecureItem('session_jwt', jwt),
        putSecureItem('session_id', sessionId),
        putSecureItem('session_expires', expiresAt instanceof Date ? expiresAt.toISOString() : expiresAt),
      ]);
    },

    async getSession(): Promise<AuthSession | null> {
      try {
        const [jwt, sessionId, expiresAt] = await Promise.all(KEYS.map(readSecureItem));
        if (!jwt || !sessionId || !expiresAt) return null;
        if (Date.parse(expiresAt) < Date.now()) {
          await clearSession();
          return null;
        }
        return { sessionId, jwt, expiresAt };
      } catch {
        return null;
      }
    },
  };
}
