/*
 * Lets the user change their username in a dialog, unless the last change is too recent. The
 * remaining days decide everything in the form: above zero, the field, the submit handler and the
 * button are all blocked and a warning gives the number. Otherwise a submit checks the field,
 * saves the name and closes the dialog.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { FormField } from '@/components/kit/form/FormField';
import { formNoticeStyles } from '@/components/kit/form/formNoticeStyles';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { DialogForm, FormDialog } from '@/components/kit/modal/FormDialog';
import { SubmitButton } from '@/components/kit/SubmitButton';
import type { FormFieldCheck } from '@/helpers/identity/formChecks';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { changeProfile } from '@/services/profile/changeProfile';
import { countDaysUntilUsernameChange } from './countDaysUntilUsernameChange';

interface Props {
  visible: boolean;
  onClose: () => void;
}

export function UsernameModal({ visible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <FormDialog visible={visible} title={t('profile.editUsername')} onClose={onClose}>
      <UsernameForm onDone={onClose} />
    </FormDialog>
  );
}

/**
 * Each entry names a field, a test that is true when the value is bad, and the translation key of
 * the message.
 */
const CHECKS: readonly FormFieldCheck<{ username: string }>[] = [
  ['username', ({ username }) => !username, 'profile.enterUsername'],
];

function UsernameForm({ onDone }: { onDone: () => void }) {
  const { t } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  const { values, field, passes } = useFormFields({ username: user?.username ?? '' }, CHECKS);
  const { isSending, send } = useFormSubmission(error => t('profile.userNameUpdateError', { error }));
  // Worked out anew on each render. A name changed exactly 10 days ago gives 20, which locks the
  // form; one that was never changed gives 0.
  const days = countDaysUntilUsernameChange(user?.usernameChangedAt, Date.now());

  const save = () =>
    send(async () => {
      // Lowercased here because the field's `textTransform` style changes only how the text looks,
      // not the value. If the call rejects, the success message and the closing are skipped.
      await changeProfile({ username: values.username.toLowerCase() });
      showMessage(t('profile.userNameUpdateSuccess'));
      onDone();
    });
  // The handler tests `days` itself, so a submit that doesn't come from the disabled button is
  // held back too. That test comes first, so a locked form doesn't run its checks.
  return (
    <DialogForm onSubmit={() => days === 0 && passes(values, CHECKS) && void save()}>
      <FormField
        {...field('username')}
        label={t('profile.username')}
        autoCapitalize="none"
        autoFocus={days === 0}
        editable={!isSending && days === 0}
        style={styles.small}
      />
      <Text style={days > 0 ? formNoticeStyles.warning : formNoticeStyles.hint}>
        {days > 0 ? t('profile.usernameChangeLocked', { days, count: days }) : t('profile.usernameChangeHint')}
      </Text>
      <SubmitButton label={t('common.save')} busy={isSending} disabled={days > 0} />
    </DialogForm>
  );
}

const styles = StyleSheet.create({
  small: { textTransform: 'lowercase' },
});
