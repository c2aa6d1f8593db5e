import { useState } from 'react';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';

/**
 * Submits a form, one request at a time. An error is shown with its reason, which `failure` can rewrite; `otherwise` is
 * used if the error has no reason. Nothing is shown if the request was cancelled.
 */
export function useFormSubmission(failure = (reason: string) => reason, otherwise?: string) {
  const [isSending, setSending] = useState(false);
  const send = async (work: () => Promise<unknown>) => {
    if (isSending) return;
    setSending(true);
    try {
      await work();
    } catch (error) {
      if (!asApiError(error).cancelled) showMessage(failure(userErrorMessage(error, otherwise)), 'error');
    }
    setSending(false);
  };
  return { isSending, send };
}
