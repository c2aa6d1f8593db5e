import { EDITIONS } from './editions';
import { SITE } from './platform';

/** Options for texts that name both editions, so that the product names are not replaced. */
export const BOTH_EDITIONS_TEXT_OPTIONS = { nuvo: EDITIONS.nuvo.name, site: SITE.name, applyPostProcessor: false };
