import { i18n } from '@/config/i18n';
import { asApiError } from '@/helpers/net/apiTypes';
import { store } from '@/redux/store';
import { openModal, say } from '@/services/ask';
import type { ChatDesk } from './desk';

interface Flags {
  insufficientBalance?: boolean;
  signUpRequired?: boolean;
  systemPromptExceedsLimit?: boolean;
  contextLimitExceeded?: boolean;
  llmError?: boolean;
  message?: string;
}

export const isGuest = () => Boolean(store.getState().auth.user?.isAnonymous);

/** What a turn or a run that failed leads to: the dialog that offers a way on, or a message. */
export function handleTurnError({ chatId, change, isOpen }: ChatDesk, reason: unknown, { changeModel = false } = {}) {
  if (!isOpen()) return;
  const error = asApiError(reason);
  const data = (typeof error.data === 'object' && error.data ? error.data : {}) as Flags;
  const dialog = { _chatId: chatId };
  if (data.insufficientBalance || data.signUpRequired) {
    if (isGuest()) change({ prompt: 'link-account' });
    else if (data.insufficientBalance) openModal({ ...dialog, name: 'balance-info', data: { ...data, changeModel } });
  } else if (data.systemPromptExceedsLimit) openModal({ ...dialog, name: 'context-limit-error' });
  else if (data.contextLimitExceeded) openModal({ ...dialog, name: 'context-full-error' });
  else if (data.llmError) openModal({ ...dialog, name: 'llm-error', errorMessage: error.message || data.message });
  else {
    if (!data.message) console.error('Stream error:', reason);
    say(error.message || data.message || i18n.t('chat.streamError'), data.message ? 'warning' : 'error');
  }
}

/** The same for the runs that report a lack of credit at the top of what they send. */
export function handleRunRefusal({ chatId, change, isOpen }: ChatDesk, refusal: object, fallback: string) {
  if (!isOpen()) return;
  const { insufficientBalance, message } = refusal as Flags;
  if (!insufficientBalance) say(message || fallback, 'error');
  else if (isGuest()) change({ prompt: 'link-account' });
  else openModal({ name: 'balance-info', data: refusal, _chatId: chatId });
}
