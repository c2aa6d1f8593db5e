import { useState } from 'react';
import { asApiError } from '@/helpers/net/apiTypes';
import { whatFailed } from '@/helpers/net/whatFailed';
import { say } from '@/services/ask';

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
      if (!asApiError(error).cancelled) say(failure(whatFailed(error, otherwise)), 'error');
    }
    setSending(false);
  };
  return { isSending, send };
}
