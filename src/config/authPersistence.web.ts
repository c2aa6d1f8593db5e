import { browserLocalPersistence } from 'firebase/auth';

/**
 * The session is stored in localStorage, because IndexedDB takes a third of a second to open, and every request waits
 * for the session.
 */
export const authPersistence = browserLocalPersistence;
