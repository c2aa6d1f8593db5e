/*
 * Asks for the password in a modal and hands it to the parent through onSubmit. The parent reports
 * progress through busy and error; the question itself keeps only the typed text and a count of
 * finished checks. When busy falls back to false while the modal is open, the field is emptied and
 * mounted anew, ready for another try.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { Form } from '../form/Form';
import { PasswordField } from '../form/PasswordField';
import { ReusableModal } from '../ReusableModal';
import { SubmitButton } from '../SubmitButton';
import { SheetBody } from '../sheet/SheetBody';

interface Props {
  visible: boolean;
  busy: boolean;
  /**
   * Hidden while busy, so an old error doesn't stand beside a running check.
   */
  error: string | null;
  onClose: () => void;
  /**
   * Gets the password as typed, including outer spaces; not called while busy or for a blank
   * field.
   */
  onSubmit: (password: string) => void;
}

export function ReauthPasswordModal({ visible, onClose, ...rest }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal
      visible={visible}
      autoHeight
      zIndex={LAYER_Z_INDEXES.auth}
      maxWidth={440}
      title={t('twoFactor.confirmPassword')}
      onClose={onClose}
    >
      <SheetBody>
        <PasswordQuestion {...rest} />
      </SheetBody>
    </ReusableModal>
  );
}

function PasswordQuestion({ busy, error, onSubmit }: Omit<Props, 'visible' | 'onClose'>) {
  const { t } = useTranslation();
  const [password, setPassword] = useState('');
  const [attempt, setAttempt] = useState({ busy, count: 0 });
  // The dialog is still open after the check, so the password was wrong: clear the field.
  if (busy !== attempt.busy) {
    // Storing busy here keeps this branch from running again on the next render. A check takes
    // busy from false to true with count 0, then back to false with count 1, and the new key gives
    // the field its autofocus again.
    setAttempt({ busy, count: attempt.count + (busy ? 0 : 1) });
    if (!busy) setPassword('');
  }
  const isEmpty = !password.trim();
  return (
    <Form onSubmit={() => !busy && !isEmpty && onSubmit(password)} style={styles.form}>
      <Text style={styles.hint}>{t('twoFactor.reauthPasswordHint')}</Text>
      <PasswordField
        key={attempt.count}
        autoFocus
        kind="password"
        label={t('authModal.login.placeholderPassword')}
        accessibilityLabel={t('twoFactor.confirmPassword')}
        value={password}
        onChangeText={setPassword}
        editable={!busy}
      />
      {error && !busy && (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      )}
      <SubmitButton label={t('common.confirm', 'Confirm')} busy={busy} disabled={isEmpty} />
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  hint: { ...TEXT_SIZES[15], color: palette.blueGray[200], textAlign: 'center' },
  error: { ...TEXT_SIZES[14], marginLeft: 16, color: palette.red[275] },
});
