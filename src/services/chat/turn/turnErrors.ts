import { i18n } from '@/config/i18n';
import { showRefusal } from '@/services/refusals';
import type { ChatSession } from '../chatSession';

interface Circumstances {
  changeModel?: boolean;
  otherwise?: string;
}

/** What a turn or a run that failed leads to, as long as its chat is open: a guest is asked to sign up in the chat itself. */
export function handleTurnError({ chatId, change, isOpen }: ChatSession, reason: unknown, more: Circumstances = {}) {
  if (!isOpen()) return;
  const askToSignUp = () => change({ prompt: 'link-account' });
  showRefusal(reason, { chatId, askToSignUp, otherwise: i18n.t('chat.streamError'), ...more });
}
