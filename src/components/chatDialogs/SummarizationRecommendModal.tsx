/*
 * Shows an advice card with three benefits and a button that leads to the settings. It holds no
 * state: the parent decides through `visible` whether the card exists, and both ways out of it,
 * the button and the close action, are callbacks from the parent.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { AssistantAdviceCard } from './AssistantAdviceCard';

interface Props {
  visible: boolean;
  onGoToSettings: () => void;
  onClose: () => void;
}

export function SummarizationRecommendModal({ visible, onGoToSettings, onClose }: Props) {
  const { t } = useTranslation();
  // React needs the same hooks on every render, so this return has to stay below `useTranslation`.
  if (!visible) return null;
  return (
    <AssistantAdviceCard
      closesBy="cross"
      emotion="excitement"
      title={t('summarizationModal.title')}
      description={t('summarizationModal.description')}
      benefits={[
        { icon: 'flash', text: t('summarizationModal.benefit1') },
        { icon: 'wallet', text: t('summarizationModal.benefit2') },
        { icon: 'book', text: t('summarizationModal.benefit3') },
      ]}
      later={t('summarizationModal.later')}
      onClose={onClose}
    >
      <PillButton
        icon={<Ionicons name="settings-outline" size={20} color={palette.white} />}
        label={t('summarizationModal.goToSettings')}
        onPress={onGoToSettings}
      />
    </AssistantAdviceCard>
  );
}
