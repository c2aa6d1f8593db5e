import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { PlainDialog } from './PlainDialog';

interface Props {
  visible: boolean;
  onGoToSettings: () => void;
  onClose: () => void;
}

/** Suggests to turn a long chat into chapters. */
export function SummarizationRecommendModal({ visible, onGoToSettings, onClose }: Props) {
  const { t } = useTranslation();
  if (!visible) return null;
  return (
    <PlainDialog title={t('summarizationModal.title')} text={t('summarizationModal.description')} onClose={onClose}>
      <PillButton label={t('summarizationModal.goToSettings')} onPress={onGoToSettings} />
    </PlainDialog>
  );
}
