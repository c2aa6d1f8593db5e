/*
 * Presents the stored opt-out as a permission, so the flag is inverted on reading and on saving:
 * switching on sends `optOutAITraining: false`, and a missing flag shows as allowed.
 */
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/redux/store';
import { ProfileSettingSwitch } from './ProfileSettingSwitch';

export function AiTrainingSwitch() {
  const { t } = useTranslation();
  const isAllowed = useAppSelector(state => !state.auth.user?.optOutAITraining);
  return (
    <ProfileSettingSwitch
      title={t('profile.aiTraining')}
      description={t('profile.aiTrainingDescription')}
      value={isAllowed}
      changeTo={isOn => ({ optOutAITraining: !isOn })}
    />
  );
}
