/*
 * Creates the shared Firebase app, leaving out the emulator address, which isn't an SDK option.
 */
import { initializeApp } from 'firebase/app';
import envConfig from './env';

const { emulatorUrl: _, ...project } = envConfig.firebase;

export const firebaseApp = initializeApp(project);
