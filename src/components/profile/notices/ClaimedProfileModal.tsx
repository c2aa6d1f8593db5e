import icon from '@assets/vesk/icon.png';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { useAppSelector } from '@/redux/store';
import { areTermsPending, isImportNoticePending } from '@/services/auth/oneTimeNotices';
import { changeProfile } from '@/services/profile/changeProfile';
import { NoticeCard } from './NoticeCard';

/** Tells users once that their works from the partner platform now belong to their account here. */
export function ClaimedProfileModal() {
  const { t } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  const isDue = useAppSelector(state => isImportNoticePending(state) && !areTermsPending(state));
  const [dismissedBy, setDismissedBy] = useState<string | null>(null);
  if (!user || !isDue || dismissedBy === user._id) return null;

  const dismiss = () => {
    setDismissedBy(user._id);
    // If saving fails, the message is shown again at the next start.
    void changeProfile({ claimNoticeSeen: true }).catch(() => {});
  };
  return (
    <NoticeCard
      picture={icon}
      title={t('claimedProfile.title', { username: user.username })}
      paragraphs={[t('claimedProfile.message'), t('claimedProfile.editNote')]}
    >
      <PillButton label={t('claimedProfile.ok')} onPress={dismiss} />
    </NoticeCard>
  );
}
