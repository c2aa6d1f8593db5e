import { initializeFirestore } from 'firebase/firestore';
import envConfig from './env';
import { firebaseApp } from './firebaseApp';

export { collection, doc, limit, onSnapshot, orderBy, query, setDoc, where } from 'firebase/firestore';

const server = envConfig.firebase.emulatorUrl && new URL(envConfig.firebase.emulatorUrl);

/** The document database's code is large, so `@/helpers/documents` loads this module on first use. */
export const firestore = initializeFirestore(
  firebaseApp,
  server ? { host: server.host, ssl: server.protocol === 'https:' } : {},
);
