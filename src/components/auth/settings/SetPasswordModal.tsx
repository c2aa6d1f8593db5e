/*
 * Sets a first password, either for a registered user without one or for a guest who becomes
 * registered this way. A guest also has to enter an email address and a code sent to it; a
 * registered user sees only the password pair and keeps the stored address. Both paths meet in
 * save, which calls linkEmail under a step-up and then reports to onSuccess. Unlike a password
 * change, it does not sign the user out.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { FormField } from '@/components/kit/form/FormField';
import { formNoticeStyles } from '@/components/kit/form/formNoticeStyles';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { DialogForm, FormDialog } from '@/components/kit/modal/FormDialog';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { useAppSelector } from '@/redux/store';
import { account } from '@/services/auth/account';
import { EMAIL_CODE_FORM_CHECKS } from '@/services/auth/accountChecks';
import { handleSignInRequiredError } from '@/services/auth/linkProviders';
import { showMessage } from '@/services/dialogs';
import { CodeField } from '../twoFactor/CodeField';
import { useEmailVerification } from '../useEmailVerification';
import { NewPasswordFields } from './NewPasswordFields';
import { EMAIL_CODE_PASSWORD_CHECKS, NEW_PASSWORD_CHECKS } from './passwordChecks';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** The dialog was opened because changing the email address needs a password. */
  fromEmail?: boolean;
  /** Called instead of `onClose` once the password is set; `wasGuest` tells whether the user was a guest before. */
  onSuccess?: (wasGuest: boolean) => void;
}

/** For a guest this also creates the account. */
export function SetPasswordModal({ visible, onClose, fromEmail = false, onSuccess = onClose }: Props) {
  const { t } = useTranslation();
  const isGuest = useAppSelector(state => Boolean(state.auth.user?.isAnonymous));
  // Being a guest wins over fromEmail: a guest with fromEmail set still sees "upgradeAccount".
  const title = isGuest ? 'profile.upgradeAccount' : fromEmail ? 'profile.setEmail' : 'profile.setPassword';
  return (
    <FormDialog visible={visible} title={t(title)} onClose={onClose}>
      <SetPasswordForm fromEmail={fromEmail} onSuccess={onSuccess} onClose={onClose} />
    </FormDialog>
  );
}

/**
 * Holds the guest's fields too, since one form serves both cases; for a registered user email and
 * code simply stay empty and are not sent.
 */
const EMPTY = { email: '', code: '', password: '', confirmation: '' };

function SetPasswordForm({ fromEmail, onSuccess, onClose }: Required<Omit<Props, 'visible'>>) {
  const { t } = useTranslation();
  const own = useAppSelector(state => state.auth.user?.email);
  // Read only when the form opens, because the guest becomes a registered user while the form is still open.
  const [wasGuest] = useState(useAppSelector(state => Boolean(state.auth.user?.isAnonymous)));
  // The shorter check set is given here; onSubmit picks the longer one for a guest, which also
  // demands an email and a code.
  const { values, field, passes } = useFormFields(EMPTY, NEW_PASSWORD_CHECKS);
  // Has its own isSending, which locks the email field and the send button but leaves the code and
  // password fields editable.
  const verification = useEmailVerification();
  const { withStepUp, stepUpModal } = useStepUp();
  const { isSending, send } = useFormSubmission(error => t('profile.setPasswordError', { error }));

  const save = () =>
    send(async () => {
      const { email, code, password } = values;
      // A registered user has no email field in this form, so the address comes from the store.
      const address = wasGuest ? email : (own ?? '');
      try {
        // For a guest the body holds password, stepUpToken, email and code. Otherwise the spread
        // of false adds nothing and only the first two are sent.
        await withStepUp(stepUpToken =>
          account.linkEmail(address, { password, stepUpToken, ...(wasGuest && { email, code }) }),
        );
      } catch (error) {
        // The handler gets showMessage so that it can inform the user itself. When it returns
        // false the error is rethrown, and send reports it with the text built above.
        if (!handleSignInRequiredError(error, address, showMessage)) throw error;
        // Closes without the success message and without onSuccess, because no password was set.
        return onClose();
      }
      showMessage(t('profile.setPasswordSuccess'));
      // Without an onSuccess prop this is onClose, so the dialog closes. A caller that passes its
      // own onSuccess has to close the dialog itself.
      onSuccess(wasGuest);
    });
  const canEdit = !isSending;
  return (
    <>
      <DialogForm
        onSubmit={() => passes(values, wasGuest ? EMAIL_CODE_PASSWORD_CHECKS : NEW_PASSWORD_CHECKS) && void save()}
      >
        {fromEmail && !wasGuest && (
          <Text style={formNoticeStyles.warning}>
            {own
              ? t('profile.setPasswordBeforeEmailChange', { email: own })
              : t('profile.setPasswordBeforeEmailChangeGeneric')}
          </Text>
        )}
        {wasGuest && (
          <>
            <FormField
              {...field('email')}
              kind="email"
              label={t('profile.emailAddress')}
              editable={canEdit && !verification.isSending}
              autoFocus
            />
            <CodeField
              {...field('code')}
              label={t('profile.verificationCode')}
              editable={canEdit}
              sendLabel={t(
                `profile.${verification.isSending ? 'sending' : verification.codeSentTo ? 'resend' : 'send'}`,
              )}
              canSend={canEdit && !verification.isSending && values.email !== ''}
              onSend={() =>
                passes(values, EMAIL_CODE_FORM_CHECKS) && void verification.sendVerificationCode(values.email)
              }
            />
          </>
        )}
        <NewPasswordFields field={field} editable={canEdit} />
        <SubmitButton label={t('common.save')} busy={isSending} />
      </DialogForm>
      {stepUpModal}
    </>
  );
}
