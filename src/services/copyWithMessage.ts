import { i18n } from '@/config/i18n';
import { copyText } from '@/helpers/device/share/copyText';
import { showMessage } from './ask';

/** Copies a text and says so, or that it did not work: nobody is to paste something else in good faith. */
export async function copyWithMessage(text: string, done?: string) {
  const isCopied = await copyText(text);
  if (!isCopied) showMessage(i18n.t('common.somethingWentWrong'), 'error');
  else if (done) showMessage(done);
  return isCopied;
}
