import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { asApiError } from '@/helpers/net/apiTypes';
import { account } from '@/services/auth/account';
import { showMessage } from '@/services/dialogs';

export function useEmailVerification(alreadySentTo: string | null = null) {
  const { t } = useTranslation();
  const [codeSentTo, setCodeSentTo] = useState(alreadySentTo);
  const [isSending, setSending] = useState(false);
  return {
    codeSentTo,
    isSending,
    /** Must be called when the address changes, because a code is valid only for the address that it was sent to. */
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
