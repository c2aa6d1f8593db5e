import { i18n } from '@/config/i18n';
import { asApiError } from './apiTypes';
import { isNetworkError } from './networkError';

/** What people read when something did not come: the server's own sentence, where it has one. */
export function whatFailed(error: unknown) {
  if (isNetworkError(error)) return i18n.t('common.checkConnection');
  // Whatever else was thrown speaks to developers.
  const sentence = error instanceof Error ? '' : asApiError(error).message;
  return sentence || i18n.t('common.somethingWentWrong');
}
