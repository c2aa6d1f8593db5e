import { browserLocalPersistence } from 'firebase/auth';

/** The browser's plain storage answers at once; its database takes a third of a second, and every request waits. */
export const authPersistence = browserLocalPersistence;
