import { useTranslation } from 'react-i18next';
import { PlainDialog } from '@/components/chatDialogs/PlainDialog';

export interface AiContentReportModalProps {
  visible: boolean;
  onClose: () => void;
  chatId: string;
  messageId?: string;
  choiceId?: string;
  /** Takes the reported reply away; absent where nothing may be removed. */
  onRemove?: () => Promise<void>;
}

/** Reports what the storyteller has written, drawn or composed. */
export function AiContentReportModal({ visible, onClose }: AiContentReportModalProps) {
  const { t } = useTranslation();
  return visible && <PlainDialog title={t('dropdownMenu.report')} onClose={onClose} />;
}
