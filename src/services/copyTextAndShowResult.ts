import { i18n } from '@/config/i18n';
import { copyText } from '@/helpers/device/share/copyText';
import { showMessage } from './dialogs';

/** Copies a text to the clipboard and shows whether that worked. */
export async function copyTextAndShowResult(text: string, done?: string) {
  const isCopied = await copyText(text);
  if (!isCopied) showMessage(i18n.t('common.somethingWentWrong'), 'error');
  else if (done) showMessage(done);
  return isCopied;
}
