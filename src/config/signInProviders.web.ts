import { SITE } from './platform';

/** The social accounts that open an account here. */
export const SIGN_IN_PROVIDERS = SITE.signInProviders;
