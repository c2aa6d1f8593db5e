/*
 * Finds the translated name of a credit purpose, however its slug is spaced or cased.
 */
import { i18n } from '@/config/i18n';
import { startCase } from '@/helpers/text/words';

export function getCreditPurposeName(purpose: string) {
  // " Chat_Message " becomes "chat-message". The two keys are tried in order, and the slug in
  // start case is the last resort.
  const slug = purpose
    .trim()
    .toLowerCase()
    .replace(/[\s_]+/g, '-');
  return i18n.t([`credit.types.${slug}`, `transaction.purposes.${slug}`], { defaultValue: startCase(slug) });
}
