/*
 * Hands a failed turn to the shared request-error handling along with the chat's own sign-up
 * prompt, and stays silent once the session is closed.
 */
import { i18n } from '@/config/i18n';
import { showRequestError } from '@/services/requestErrors';
import type { ChatSession } from '../chatSession';

interface Circumstances {
  changeModel?: boolean;
  otherwise?: string;
}

export function handleTurnError({ chatId, change, isOpen }: ChatSession, reason: unknown, more: Circumstances = {}) {
  if (!isOpen()) return;
  const askToSignUp = () => change({ prompt: 'link-account' });
  // Spreading the caller's circumstances last lets them replace the default fallback text.
  showRequestError(reason, { chatId, askToSignUp, otherwise: i18n.t('chat.streamError'), ...more });
}
