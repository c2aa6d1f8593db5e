import { browserLocalPersistence, indexedDBLocalPersistence } from 'firebase/auth';

/** A browser without a usable database still has its plain storage. */
export const authPersistence = [indexedDBLocalPersistence, browserLocalPersistence];
