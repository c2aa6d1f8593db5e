/*
 * Saves one boolean profile setting as soon as its switch is flipped. The caller supplies the
 * stored value and a function turning the new position into profile changes, so inverted flags
 * need no special case here.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { changeProfile } from '@/services/profile/changeProfile';
import type { ProfileChanges } from '@/services/profile/profile';

interface Props {
  title: string;
  description: string;
  value: boolean;
  changeTo: (isOn: boolean) => ProfileChanges;
}

export function ProfileSettingSwitch({ title, description, value, changeTo }: Props) {
  const { t } = useTranslation();
  // Optimistic value, shown until the server has answered.
  const [wish, setWish] = useState<boolean | null>(null);
  // Failures are reported here and not thrown on, so the last step is reached either way.
  const change = async (isOn: boolean) => {
    setWish(isOn);
    try {
      await changeProfile(changeTo(isOn));
      showMessage(t('profile.settingsUpdated'));
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    // Hands the display back to `value`: the switch then shows whatever the parent passes, which
    // after a failed save is still the old setting.
    setWish(null);
  };
  // `??` matters because false is a real wish; with `||`, switching off would keep showing a
  // stored true until the save ended. Any wish that isn't null also marks the switch busy.
  return (
    <View style={styles.row}>
      <EditSwitch
        title={title}
        tooltip={description}
        value={wish ?? value}
        onValueChange={change}
        busy={wish !== null}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16, paddingVertical: 12 } });
