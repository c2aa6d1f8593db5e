/*
 * Changes a signed-in user's email address by means of a code, the current password and a step-up
 * proof. sendCode asks for a code for the typed address and records that address in codeSentTo,
 * while changeAddress drops both as soon as the address differs. Submitting goes through the
 * switch, then CHECKS, then save, which closes the dialog and signs out. Sending a code and saving
 * are two separate submissions, so each has its own busy state.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { FormField } from '@/components/kit/form/FormField';
import { formNoticeStyles } from '@/components/kit/form/formNoticeStyles';
import { PasswordField } from '@/components/kit/form/PasswordField';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { DialogForm, FormDialog } from '@/components/kit/modal/FormDialog';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import type { FormFieldCheck } from '@/helpers/identity/formChecks';
import { EMAIL_CODE_FORM_CHECKS } from '@/services/auth/accountChecks';
import { changeEmail, sendEmailChangeCode } from '@/services/auth/credentials';
import { showMessage } from '@/services/dialogs';
import { CodeField } from '../twoFactor/CodeField';
import { signOutAndOpenHome } from './signOutAndOpenHome';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** The new address from an email link that also contains the code. */
  initialEmail?: string;
}

/** Signs the user out after the change. */
export function ChangeEmailModal({ visible, onClose, initialEmail = '' }: Props) {
  const { t } = useTranslation();
  return (
    <FormDialog visible={visible} title={t('profile.changeEmail')} onClose={onClose}>
      <ChangeEmailForm initialEmail={initialEmail} onDone={onClose} />
    </FormDialog>
  );
}

type Fields = { email: string; code: string; password: string };
/**
 * Each entry names a field, a test that is true when the value is wrong, and the message key to
 * show. The spread checks are also used alone by the send button, which must work before a code or
 * password is typed.
 */
const CHECKS: readonly FormFieldCheck<Fields>[] = [
  ...EMAIL_CODE_FORM_CHECKS,
  ['code', form => !form.code, 'bindAccount.enterCode'],
  ['password', form => !form.password, 'profile.enterOldPassword'],
];

function ChangeEmailForm({ initialEmail, onDone }: { initialEmail: string; onDone: () => void }) {
  const { t } = useTranslation();
  const { withStepUp, stepUpModal } = useStepUp();
  const { values, set, field, passes } = useFormFields<Fields>({ email: initialEmail, code: '', password: '' });
  // Starts as initialEmail because such a link already brought a code, so the status line and the
  // "resend" label show from the first render. Empty means that no code is known for the typed
  // address.
  const [codeSentTo, setCodeSentTo] = useState(initialEmail);
  const [isUnderstood, setUnderstood] = useState(false);
  const codes = useFormSubmission();
  const { isSending, send } = useFormSubmission(undefined, t('profile.emailChangeError'));

  const sendCode = () =>
    codes.send(async () => {
      await sendEmailChangeCode(values.email);
      // Set only after the request succeeds; a failed request leaves the previous value.
      setCodeSentTo(values.email);
      showMessage(t('profile.verificationCodeSent'));
    });
  const changeAddress = (email: string) => {
    // A code is valid only for the address that it was sent to.
    const isOther = codeSentTo !== '' && email !== codeSentTo;
    // With a code sent to A, typing B clears codeSentTo and the code. Typing A again does not
    // bring them back, so a new code is needed.
    if (isOther) setCodeSentTo('');
    // When isOther is false the spread adds nothing and a code that was already typed stays.
    set({ email, ...(isOther && { code: '' }) });
  };
  const save = () =>
    send(async () => {
      await withStepUp(stepUpToken => changeEmail({ ...values, stepUpToken }));
      showMessage(t('profile.emailChangeSuccess'));
      // The dialog closes before the sign-out starts. A rejected logOut is caught inside
      // signOutAndOpenHome, so it does not turn a completed change into an error message.
      onDone();
      await signOutAndOpenHome();
    });
  // Locks the email field during both requests, so codeSentTo cannot end up naming an address that
  // was edited meanwhile. The code and password fields use isSending alone and stay editable while
  // a code is on its way.
  const isBusy = isSending || codes.isSending;
  return (
    <>
      <DialogForm onSubmit={() => isUnderstood && passes(values, CHECKS) && void save()}>
        <Text style={formNoticeStyles.warning}>{t('profile.emailChangeWarning')}</Text>
        <FormField
          {...field('email')}
          onChangeText={changeAddress}
          kind="email"
          label={t('profile.newEmailAddress')}
          editable={!isBusy}
          autoFocus={!initialEmail}
        />
        <CodeField
          {...field('code')}
          label={t('profile.verificationCode')}
          editable={!isSending}
          sendLabel={t(`profile.${codes.isSending ? 'sending' : codeSentTo ? 'resend' : 'send'}`)}
          canSend={!isBusy && values.email !== ''}
          onSend={() => passes(values, EMAIL_CODE_FORM_CHECKS) && void sendCode()}
        />
        {codeSentTo !== '' && (
          <Text role="status" style={formNoticeStyles.done}>
            {t('authModal.register.codeSentTo', { email: codeSentTo })} ✓
          </Text>
        )}
        <PasswordField
          {...field('password')}
          kind="password"
          label={t('profile.currentPassword')}
          editable={!isSending}
        />
        <EditSwitch
          title={t('profile.emailChangeConfirm')}
          value={isUnderstood}
          onValueChange={setUnderstood}
          disabled={isSending}
        />
        <SubmitButton label={t('common.save')} busy={isSending} disabled={!isUnderstood} />
      </DialogForm>
      {stepUpModal}
    </>
  );
}
