import { i18n } from '@/config/i18n';
import { asStreamError } from '@/helpers/net/streamError';
import { showAuthModal, showBindAccountModal } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { openModal, showMessage } from './ask';

interface Flags {
  insufficientBalance?: boolean;
  signUpRequired?: boolean;
  systemPromptExceedsLimit?: boolean;
  contextLimitExceeded?: boolean;
  llmError?: boolean;
  message?: string;
}

interface Circumstances {
  /** The chat that the refused work was for: its dialogs lead on to its models and its memory. */
  chatId?: string;
  /** Another model may do the same for less. */
  changeModel?: boolean;
  /** What is said when nobody has given a reason. */
  otherwise?: string;
  /** How a guest is asked to sign up, where a page has words of its own for it. */
  askToSignUp?: () => unknown;
}

export const isGuest = () => Boolean(store.getState().auth.user?.isAnonymous);

/**
 * What a refused call, a failed stream or a frame that reports an error leads to: the dialog that offers a way on, or
 * the reason in words. It takes the reason as it was caught.
 */
export function showRefusal(reason: unknown, { chatId, changeModel, otherwise, askToSignUp }: Circumstances = {}) {
  const error = asStreamError(reason);
  const details = (typeof error.data === 'object' && error.data ? error.data : {}) as Flags;
  // Calls carry the flags in their data, the frames of a stream beside it.
  const flags: Flags = { ...(error as Flags), ...details };
  const message = error.message || details.message;

  if (flags.insufficientBalance || flags.signUpRequired) {
    if (isGuest()) return askToSignUp ? askToSignUp() : store.dispatch(showBindAccountModal());
    if (flags.insufficientBalance) {
      const data = { ...flags, message, ...(changeModel && { changeModel }) };
      return openModal({ name: 'balance-info', data, _chatId: chatId });
    }
    if (!store.getState().auth.user) return store.dispatch(showAuthModal());
  }
  if (chatId) {
    const dialog = { _chatId: chatId };
    if (flags.systemPromptExceedsLimit) return openModal({ ...dialog, name: 'context-limit-error' });
    if (flags.contextLimitExceeded) return openModal({ ...dialog, name: 'context-full-error' });
    if (flags.llmError) return openModal({ ...dialog, name: 'llm-error', errorMessage: message });
  }
  if (!message) console.error('Failed without a word:', reason);
  showMessage(message || otherwise || i18n.t('common.somethingWentWrong'), details.message ? 'warning' : 'error');
}
