import { i18n } from '@/config/i18n';
import { tellRefusal } from '@/services/refusals';
import type { ChatDesk } from '../desk';

interface Circumstances {
  changeModel?: boolean;
  otherwise?: string;
}

/** What a turn or a run that failed leads to, as long as its chat is open: a guest is asked to sign up in the chat itself. */
export function handleTurnError({ chatId, change, isOpen }: ChatDesk, reason: unknown, more: Circumstances = {}) {
  if (!isOpen()) return;
  const askToSignUp = () => change({ prompt: 'link-account' });
  tellRefusal(reason, { chatId, askToSignUp, otherwise: i18n.t('chat.streamError'), ...more });
}
