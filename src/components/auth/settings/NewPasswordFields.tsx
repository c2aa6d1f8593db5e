/*
 * Renders the new password and its confirmation as a pair, with state and checks left to the form
 * that uses it.
 */
import { useTranslation } from 'react-i18next';
import { PasswordField } from '@/components/kit/form/PasswordField';
import type { useFormFields } from '@/components/kit/form/useFormFields';
import type { NewPassword } from './passwordChecks';

interface Props {
  /**
   * Accepts the field function of a form with more fields, as long as it covers these two names.
   */
  field: (name: keyof NewPassword) => ReturnType<ReturnType<typeof useFormFields<NewPassword>>['field']>;
  editable: boolean;
}

export function NewPasswordFields({ field, editable }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <PasswordField {...field('password')} label={t('profile.newPassword')} editable={editable} />
      <PasswordField {...field('confirmation')} label={t('profile.confirmNewPassword')} editable={editable} />
    </>
  );
}
