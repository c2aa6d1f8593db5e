import { EDITIONS } from './editions';
import { SITE } from './platform';

/** For texts that name both editions: they are shown as they are written, the sister's words included. */
export const SISTER_WORDS = { nuvo: EDITIONS.nuvo.name, site: SITE.name, applyPostProcessor: false };
