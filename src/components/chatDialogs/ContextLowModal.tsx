/*
 * Offers two ways out when a chat's context runs low: summarization as the prominent button and
 * another model as the quiet one. Visibility and all actions belong to the parent.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { AssistantAdviceCard } from './AssistantAdviceCard';

interface Props {
  visible: boolean;
  /**
   * Neither action calls `onClose`, so the parent must hide the card itself if it should disappear
   * after a choice.
   */
  onUseSummarization: () => void;
  onChangeModel: () => void;
  onClose: () => void;
}

export function ContextLowModal({ visible, onUseSummarization, onChangeModel, onClose }: Props) {
  const { t } = useTranslation();
  // Returning nothing unmounts the card, so its entrance animation plays anew each time it is
  // shown.
  if (!visible) return null;
  return (
    <AssistantAdviceCard
      emotion="surprise"
      title={t('contextLowModal.title')}
      description={t('contextLowModal.description')}
      later={t('summarizationModal.later')}
      onClose={onClose}
    >
      <PillButton
        icon={<MaterialCommunityIcons name="text-box-check-outline" size={20} color={palette.white} />}
        label={t('contextLowModal.useSummarization')}
        onPress={onUseSummarization}
      />
      <PillButton
        quiet
        icon={<Ionicons name="swap-horizontal" size={20} color={palette.white} />}
        label={t('contextLowModal.changeModel')}
        onPress={onChangeModel}
      />
    </AssistantAdviceCard>
  );
}
