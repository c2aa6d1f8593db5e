import { EDITION_PROFILES } from './editions';
import { SITE } from './platform';

/** Options for texts that name both editions, so that the product names are not replaced. */
export const TRANSLATION_OPTIONS_WITH_EDITION_NAMES = {
  nuvo: EDITION_PROFILES.nuvo.name,
  site: SITE.name,
  applyPostProcessor: false,
};
