/*
 * Asks the user to link an account, listing three benefits whose texts come from numbered
 * translation keys. The card can't be dismissed by a press outside and has no close button, so the
 * user must choose between linking and `later`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { AssistantAdviceCard } from './AssistantAdviceCard';

interface Props {
  visible: boolean;
  /**
   * Doesn't close the card by itself; the parent decides when `visible` changes.
   */
  onBindAccount: () => void;
  onClose: () => void;
}

export function LinkAccountModal({ visible, onBindAccount, onClose }: Props) {
  const { t } = useTranslation();
  if (!visible) return null;
  return (
    <AssistantAdviceCard
      closesBy="buttons"
      emotion="admiration"
      title={t('linkAccountModal.title')}
      description={t('linkAccountModal.description')}
      benefits={([1, 2, 3] as const).map(n => ({ icon: 'checkmark-circle', text: t(`linkAccountModal.benefit${n}`) }))}
      later={t('linkAccountModal.later')}
      onClose={onClose}
    >
      <PillButton
        icon={<Ionicons name="mail-outline" size={20} color={palette.white} />}
        label={t('linkAccountModal.linkEmail')}
        onPress={onBindAccount}
      />
    </AssistantAdviceCard>
  );
}
