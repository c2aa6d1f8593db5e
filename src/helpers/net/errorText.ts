import { i18n } from '@/config/i18n';
import { asApiError } from './apiTypes';

export function userErrorMessage(error: unknown, otherwise = i18n.t('common.somethingWentWrong')) {
  const { code, message } = asApiError(error);
  // JavaScript errors without a code are bugs, and their messages are for developers.
  const isSaid = !(error instanceof Error) || code !== undefined;
  return (isSaid && message) || otherwise;
}

export class UserFacingError extends Error {
  readonly code = 'told';
}
