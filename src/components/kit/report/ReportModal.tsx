/*
 * Shows the report panel inside a modal and turns its outcomes into app messages. Closing is tied
 * to `onDone`, so a report that could not be sent leaves the modal open for another try.
 */
import { useTranslation } from 'react-i18next';
import { showMessage } from '@/services/dialogs';
import { ReusableModal } from '../ReusableModal';
import { ReportPanel, type ReportPanelProps } from './ReportPanel';

/**
 * The omitted props are set here or, like the title, already covered by the modal.
 */
type Props = Omit<ReportPanelProps, 'onDone' | 'onSuccess' | 'onError' | 'showTitle'> & {
  visible: boolean;
  onClose: () => void;
};

export function ReportModal({ visible, onClose, ...report }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal visible={visible} onClose={onClose} title={t('dropdownMenu.report')} autoHeight maxWidth={480}>
      <ReportPanel
        {...report}
        onDone={onClose}
        onSuccess={message => showMessage(message)}
        onError={message => showMessage(message, 'error')}
      />
    </ReusableModal>
  );
}
