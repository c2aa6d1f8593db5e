import { i18n } from '@/config/i18n';
import { asApiError } from './apiTypes';

/** What people read when something did not come. It is never empty: `otherwise` is said where the failure says nothing. */
export function errorText(error: unknown, otherwise = i18n.t('common.somethingWentWrong')) {
  const { code, message } = asApiError(error);
  // A fault of our own has no code, and speaks to developers.
  const isSaid = !(error instanceof Error) || code !== undefined;
  return (isSaid && message) || otherwise;
}

/** A failure of our own whose words are for people. */
export class UserFacingError extends Error {
  readonly code = 'told';
}
