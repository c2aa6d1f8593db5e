import { i18n } from '@/config/i18n';
import { asStreamError } from '@/helpers/net/streamError';
import { showAuthModal, showBindAccountModal } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { openModal, showMessage } from './dialogs';

interface Flags {
  insufficientBalance?: boolean;
  signUpRequired?: boolean;
  systemPromptExceedsLimit?: boolean;
  contextLimitExceeded?: boolean;
  llmError?: boolean;
  message?: string;
}

interface Circumstances {
  chatId?: string;
  /** The error dialog also offers to choose a cheaper model. */
  changeModel?: boolean;
  /** The message that is shown if the error has none. */
  otherwise?: string;
  /** Replaces the usual sign-up dialog for guests. */
  askToSignUp?: () => unknown;
}

export const isGuest = () => Boolean(store.getState().auth.user?.isAnonymous);

/**
 * Shows the error of a request or stream: a dialog that helps (to get credit, sign up or choose another model), or else
 * the message. `reason` is the error as it was caught.
 */
export function showRequestError(reason: unknown, { chatId, changeModel, otherwise, askToSignUp }: Circumstances = {}) {
  const error = asStreamError(reason);
  const details = (typeof error.data === 'object' && error.data ? error.data : {}) as Flags;
  // Errors of requests have their flags in `data`; errors within a stream have them at the top level.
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
