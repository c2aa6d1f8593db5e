import { browserLocalPersistence } from 'firebase/auth';

/**
 * The signed-in user is stored in localStorage, because IndexedDB takes a third of a second to open, and every request
 * waits for it.
 */
export const authPersistence = browserLocalPersistence;
