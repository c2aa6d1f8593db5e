/*
 * Changes the password of a user who knows the old one. The form checks its three fields, sends
 * them with a step-up token, then closes the dialog, signs out and goes home. While the request
 * runs, the fields are locked and the button shows that it is busy.
 */
import { useTranslation } from 'react-i18next';
import { PasswordField } from '@/components/kit/form/PasswordField';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { DialogForm, FormDialog } from '@/components/kit/modal/FormDialog';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { changePassword } from '@/services/auth/credentials';
import { showMessage } from '@/services/dialogs';
import { NewPasswordFields } from './NewPasswordFields';
import { CHANGE_PASSWORD_CHECKS } from './passwordChecks';
import { signOutAndOpenHome } from './signOutAndOpenHome';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** Signs the user out after the change. */
export function SetChangePasswordModal({ visible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <FormDialog visible={visible} title={t('profile.changePassword')} onClose={onClose}>
      <ChangePasswordForm onDone={onClose} />
    </FormDialog>
  );
}

/**
 * The keys define the form's fields and must match the names used in CHANGE_PASSWORD_CHECKS.
 */
const EMPTY = { old: '', password: '', confirmation: '' };

function ChangePasswordForm({ onDone }: { onDone: () => void }) {
  const { t } = useTranslation();
  const { withStepUp, stepUpModal } = useStepUp();
  const { values, field, passes } = useFormFields(EMPTY, CHANGE_PASSWORD_CHECKS);
  // Wraps the error text in a translated sentence.
  const { isSending, send } = useFormSubmission(error => t('profile.passwordUpdateError', { error }));
  const save = () =>
    send(async () => {
      // The spread passes old, password and confirmation along with the token. If this rejects,
      // the lines below are skipped, so the dialog stays open and the user stays signed in.
      await withStepUp(stepUpToken => changePassword({ ...values, stepUpToken }));
      showMessage(t('profile.passwordUpdateSuccess'));
      // Closes the dialog first, because signing out also leaves the current screen.
      onDone();
      await signOutAndOpenHome();
    });
  return (
    <>
      <DialogForm onSubmit={() => passes(values, CHANGE_PASSWORD_CHECKS) && void save()}>
        <PasswordField
          {...field('old')}
          kind="password"
          label={t('profile.oldPassword')}
          editable={!isSending}
          autoFocus
        />
        <NewPasswordFields field={field} editable={!isSending} />
        <SubmitButton label={t('common.save')} busy={isSending} />
      </DialogForm>
      {stepUpModal}
    </>
  );
}
