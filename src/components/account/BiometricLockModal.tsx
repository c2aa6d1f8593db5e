import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Linking, Text } from 'react-native';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { notices } from '@/components/kit/form/notices';
import { FormDialog } from '@/components/kit/modal/FormDialog';
import { Press } from '@/components/kit/Press';
import { errorText } from '@/helpers/net/errorText';
import { showMessage } from '@/services/ask';
import { changeBiometricLock, getBiometricCapability, getBiometricLock } from '@/services/biometricLock';
import type { BiometricScope } from '@/types/biometrics';

interface Props {
  visible: boolean;
  onClose: () => void;
  method: string;
}

/** Chooses which parts of the application need a biometric check. */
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
  const [device, setDevice] = useState({ supported: false, enrolled: false, label: 'Biometrics' });
  const [isBusy, setBusy] = useState(false);
  useEffect(() => {
    void Promise.all([getBiometricLock(), getBiometricCapability()]).then(([known, capability]) => {
      setPrefs(known);
      setDevice(capability);
    });
  }, []);

  const { supported, enrolled, label: method } = device;
  const toggle = async (scope: BiometricScope, isOn: boolean) => {
    setBusy(true);
    try {
      setPrefs(await changeBiometricLock(scope, isOn, t('biometricLock.unlockPrompt')));
    } catch (error) {
      showMessage(errorText(error), 'error');
    }
    setBusy(false);
  };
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
  return (
    <>
      <Text style={notices.hint}>{t('biometricLock.subtitle', { method })}</Text>
      {!supported && <Text style={notices.warning}>{t('biometricLock.notSupported')}</Text>}
      {supported && !enrolled && (
        <Press onPress={() => void Linking.openSettings()} style={notices.link}>
          <Text style={[notices.warning, notices.underlined]}>{t('biometricLock.notEnrolled', { method })}</Text>
        </Press>
      )}
      {lock('app', 'appLock')}
      {lock('chats', 'chatLock')}
    </>
  );
}
