import { useState } from 'react';
import { asApiError } from '@/helpers/net/apiTypes';
import { errorText } from '@/helpers/net/errorText';
import { showMessage } from '@/services/ask';

/**
 * Sends a form, once at a time. A failure is told by its reason, or as `failure` puts it, unless somebody has called the whole thing off;
 * `otherwise` is the reason of one that names none.
 */
export function useSending(failure = (reason: string) => reason, otherwise?: string) {
  const [isSending, setSending] = useState(false);
  const send = async (work: () => Promise<unknown>) => {
    if (isSending) return;
    setSending(true);
    try {
      await work();
    } catch (error) {
      if (!asApiError(error).cancelled) showMessage(failure(errorText(error, otherwise)), 'error');
    }
    setSending(false);
  };
  return { isSending, send };
}
