import { Platform } from 'react-native';
import envConfig from './env';
import { SITE } from './platform';

const { ios, web } = envConfig.googleClientIds;
const googleId = Platform.OS === 'ios' ? ios : web;

/** On phones, Google sign-in is offered only if this deployment has a client ID for it. */
export const SIGN_IN_PROVIDERS = SITE.signInProviders.filter(provider => provider !== 'google' || googleId);
