import icon from '@assets/vesk/icon.png';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { useAppSelector } from '@/redux/store';
import { areTermsPending, isClaimPending } from '@/services/auth/oneTimeNotices';
import { changeProfile } from '@/services/profile/changeProfile';
import { NoticeCard } from './NoticeCard';

/** Tells somebody once that what they have published on the partner platform is theirs here. */
export function ClaimedProfileModal() {
  const { t } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  const isDue = useAppSelector(state => isClaimPending(state) && !areTermsPending(state));
  const [dismissedBy, setDismissedBy] = useState<string | null>(null);
  if (!user || !isDue || dismissedBy === user._id) return null;

  const dismiss = () => {
    setDismissedBy(user._id);
    // Not kept, it is told again another time.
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
