import { i18n } from '@/config/i18n';
import { asApiError } from './apiTypes';

/** What people read when something did not come. */
export function whatFailed(error: unknown) {
  const { code, message } = asApiError(error);
  // A fault of our own has no code, and speaks to developers.
  const isSaid = !(error instanceof Error) || code !== undefined;
  return (isSaid && message) || i18n.t('common.somethingWentWrong');
}

/** A failure of our own whose words are for people. */
export class Told extends Error {
  readonly code = 'told';
}
