/*
 * Offers the edition's sign-in providers unfiltered, so Google needs no client ID here.
 */
import { SITE } from './platform';

export const SIGN_IN_PROVIDERS = SITE.signInProviders;
