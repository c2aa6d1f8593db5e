import { Platform } from 'react-native';
import envConfig from './env';
import { SITE } from './platform';

const { ios, web } = envConfig.googleClientIds;
const googleId = Platform.OS === 'ios' ? ios : web;

/** The social accounts that open an account here. Google knows phones only under an id of this deployment. */
export const SIGN_IN_PROVIDERS = SITE.signInProviders.filter(provider => provider !== 'google' || googleId);
