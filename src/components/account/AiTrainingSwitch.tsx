import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { whatFailed } from '@/helpers/net/whatFailed';
import { useAppSelector } from '@/redux/store';
import { say } from '@/services/ask';
import { changeProfile } from '@/services/changeProfile';

/** Whether models may learn from what somebody writes. */
export function AiTrainingSwitch() {
  const { t } = useTranslation();
  const isAllowed = useAppSelector(state => !state.auth.user?.optOutAITraining);
  // The wish shows at once, and goes when the server has answered.
  const [wish, setWish] = useState<boolean | null>(null);
  const change = async (isOn: boolean) => {
    setWish(isOn);
    try {
      await changeProfile({ optOutAITraining: !isOn });
      say(t('profile.settingsUpdated'));
    } catch (error) {
      say(whatFailed(error), 'error');
    }
    setWish(null);
  };
  return (
    <View style={styles.row}>
      <EditSwitch
        title={t('profile.aiTraining')}
        tooltip={t('profile.aiTrainingDescription')}
        value={wish ?? isAllowed}
        onValueChange={change}
        busy={wish !== null}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16, paddingVertical: 12 } });
