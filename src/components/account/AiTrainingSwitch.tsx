import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/redux/store';
import { ProfileSwitch } from './ProfileSwitch';

export function AiTrainingSwitch() {
  const { t } = useTranslation();
  const isAllowed = useAppSelector(state => !state.auth.user?.optOutAITraining);
  return (
    <ProfileSwitch
      title={t('profile.aiTraining')}
      description={t('profile.aiTrainingDescription')}
      value={isAllowed}
      changeTo={isOn => ({ optOutAITraining: !isOn })}
    />
  );
}
