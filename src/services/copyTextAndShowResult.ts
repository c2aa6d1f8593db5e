/*
 * Copies a text, reports a failure always but a success only if `done` is given, and returns the
 * outcome.
 */
import { i18n } from '@/config/i18n';
import { copyText } from '@/helpers/device/share/copyText';
import { showMessage } from './dialogs';

export async function copyTextAndShowResult(text: string, done?: string) {
  const isCopied = await copyText(text);
  if (!isCopied) showMessage(i18n.t('common.somethingWentWrong'), 'error');
  else if (done) showMessage(done);
  return isCopied;
}
