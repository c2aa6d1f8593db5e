/*
 * Offers two switches, one locking the whole app and one locking the chats, behind the device's
 * biometric check. When the form mounts it loads the saved locks and the device's capability
 * together. Each toggle goes through `changeBiometricLock`, whose result replaces the displayed
 * preferences. Notices explain why the switches are disabled.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Linking, Text } from 'react-native';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { formNoticeStyles } from '@/components/kit/form/formNoticeStyles';
import { FormDialog } from '@/components/kit/modal/FormDialog';
import { PressableElement } from '@/components/kit/PressableElement';
import { userErrorMessage } from '@/helpers/net/errorText';
import { changeBiometricLock, getBiometricCapability, getBiometricLock } from '@/services/biometricLock';
import { showMessage } from '@/services/dialogs';
import type { BiometricScope } from '@/types/biometrics';

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * Used for the dialog title only; the form inside takes its label from the capability it loads
   * itself.
   */
  method: string;
}

export function BiometricLockModal({ visible, onClose, method }: Props) {
  const { t } = useTranslation();
  return (
    <FormDialog visible={visible} title={t('biometricLock.title', { method })} onClose={onClose}>
      <BiometricLocks />
    </FormDialog>
  );
}

function BiometricLocks() {
  const { t } = useTranslation();
  const [prefs, setPrefs] = useState({ app: false, chats: false });
  // Starts as unsupported, which keeps the switches disabled until the real preferences and
  // capability have arrived, so nobody can toggle the initial values.
  const [device, setDevice] = useState({ supported: false, enrolled: false, label: 'Biometrics' });
  const [isBusy, setBusy] = useState(false);
  useEffect(() => {
    void Promise.all([getBiometricLock(), getBiometricCapability()]).then(([known, capability]) => {
      setPrefs(known);
      setDevice(capability);
    });
  }, []);

  const { supported, enrolled, label: method } = device;
  // The switch shows what the service returned, not what was asked for. If the change fails,
  // `prefs` is left alone and the switch stays at its earlier position.
  const toggle = async (scope: BiometricScope, isOn: boolean) => {
    setBusy(true);
    try {
      setPrefs(await changeBiometricLock(scope, isOn, t('biometricLock.unlockPrompt')));
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    // Reached after success and failure alike, because the catch above doesn't rethrow.
    setBusy(false);
  };
  // `title` is the stem of two translation keys: `appLock` gives `biometricLock.appLock` for the
  // title and `biometricLock.appLockHint` for the tooltip. Both switches share `isBusy`, so
  // changing one marks the other busy too.
  const lock = (scope: BiometricScope, title: string) => (
    <EditSwitch
      title={t(`biometricLock.${title}`, { method })}
      tooltip={t(`biometricLock.${title}Hint`)}
      value={prefs[scope]}
      onValueChange={isOn => toggle(scope, isOn)}
      disabled={!supported || !enrolled}
      busy={isBusy}
    />
  );
  // The two notices exclude each other. Only a device that supports biometrics but has none
  // enrolled gets the link to the system settings, where the user can set them up.
  return (
    <>
      <Text style={formNoticeStyles.hint}>{t('biometricLock.subtitle', { method })}</Text>
      {!supported && <Text style={formNoticeStyles.warning}>{t('biometricLock.notSupported')}</Text>}
      {supported && !enrolled && (
        <PressableElement onPress={() => void Linking.openSettings()} style={formNoticeStyles.link}>
          <Text style={[formNoticeStyles.warning, formNoticeStyles.underlined]}>
            {t('biometricLock.notEnrolled', { method })}
          </Text>
        </PressableElement>
      )}
      {lock('app', 'appLock')}
      {lock('chats', 'chatLock')}
    </>
  );
}
