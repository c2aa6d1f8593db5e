import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { PlainDialog } from './PlainDialog';

interface Props {
  visible: boolean;
  onUseSummarization: () => void;
  onChangeModel: () => void;
  onClose: () => void;
}

/** Warns that the story will soon no longer fit into the model's memory. */
export function ContextLowModal({ visible, onUseSummarization, onChangeModel, onClose }: Props) {
  const { t } = useTranslation();
  if (!visible) return null;
  return (
    <PlainDialog title={t('contextLowModal.title')} text={t('contextLowModal.description')} onClose={onClose}>
      <PillButton label={t('contextLowModal.useSummarization')} onPress={onUseSummarization} />
      <PillButton label={t('contextLowModal.changeModel')} onPress={onChangeModel} />
    </PlainDialog>
  );
}
