import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { asApiError } from '@/helpers/net/apiTypes';
import { showMessage } from '@/services/ask';
import { account } from '@/services/auth/account';

/** Has a code sent to an address, and knows where the newest one went. */
export function useEmailVerification(alreadySentTo: string | null = null) {
  const { t } = useTranslation();
  const [codeSentTo, setCodeSentTo] = useState(alreadySentTo);
  const [isSending, setSending] = useState(false);
  return {
    codeSentTo,
    isSending,
    /** The address has changed: its code proves nothing any more. */
    reset: () => setCodeSentTo(null),

    async sendVerificationCode(email: string) {
      setSending(true);
      try {
        await account.sendCode(email);
        setCodeSentTo(email);
        showMessage(t('bindAccount.codeSent'));
      } catch (error) {
        showMessage(asApiError(error).message || t('bindAccount.sendCodeError'), 'error');
      }
      setSending(false);
    },
  };
}
