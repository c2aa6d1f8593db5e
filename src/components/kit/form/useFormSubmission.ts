import { useState } from 'react';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';

/** `failure` can rewrite the reason of an error; `otherwise` is shown if the error has no reason. */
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
