/*
 * Lets the signed-in user edit their bio in a dialog. The form starts from a persisted draft or
 * the stored bio, sends the text through `changeProfile`, and closes the dialog by calling
 * `onDone` after a successful save.
 */
import { useTranslation } from 'react-i18next';
import { EditInput } from '@/components/kit/form/EditInput';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { DialogForm, FormDialog } from '@/components/kit/modal/FormDialog';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { MAX_BIO_LENGTH } from '@/constants/account';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { changeProfile } from '@/services/profile/changeProfile';

interface Props {
  visible: boolean;
  onClose: () => void;
}

export function BioModal({ visible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <FormDialog visible={visible} title={t('profile.editBio')} onClose={onClose}>
      <BioForm onDone={onClose} />
    </FormDialog>
  );
}

function BioForm({ onDone }: { onDone: () => void }) {
  const { t } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  // The user id is part of the key, so drafts of different accounts on one device stay apart.
  const bio = usePersistedText(`bio_${user?._id}`, user?.bio);
  const { isSending, send } = useFormSubmission(error => `${t('profile.bioUpdateError')}: ${error}`);
  const save = () =>
    send(async () => {
      // The steps below run only once the server has accepted the change. If the call rejects, the
      // draft isn't forgotten and the dialog stays open, so the user can try again. Trimming means
      // a bio of nothing but spaces is sent as an empty string.
      await changeProfile({ bio: bio.text.trim() });
      bio.forget();
      showMessage(t('profile.bioUpdateSuccess'));
      onDone();
    });
  // The input is locked while sending, so the text on screen can't drift from the text being
  // saved.
  return (
    <DialogForm onSubmit={save}>
      <EditInput
        title={t('profile.bio')}
        value={bio.text}
        onChangeText={bio.setText}
        minHeight={130}
        inputProps={{
          multiline: true,
          maxLength: MAX_BIO_LENGTH,
          placeholder: t('profile.bioPlaceholder'),
          editable: !isSending,
        }}
      />
      <SubmitButton label={t('common.save')} busy={isSending} />
    </DialogForm>
  );
}
