/*
 * Fills the general report dialog with the request and texts for AI content.
 */
import { useTranslation } from 'react-i18next';
import { ReportModal } from '@/components/kit/report/ReportModal';
import { createReportRequest, type ReportedContentIds } from '@/services/message/contentReport';

interface AiContentReportModalProps extends ReportedContentIds {
  visible: boolean;
  onClose: () => void;
  /** Deletes the reported content; undefined if it can't be deleted. */
  onRemove?: () => Promise<unknown> | undefined;
}

/**
 * The props that aren't named here are the ids of the reported content. They are collected in one
 * object for createReportRequest, so a new id field needs no change in this component.
 */
export function AiContentReportModal({ visible, onClose, onRemove, ...reported }: AiContentReportModalProps) {
  const { t } = useTranslation();
  return (
    <ReportModal
      {...createReportRequest(reported)}
      visible={visible}
      onClose={onClose}
      onRemove={onRemove}
      subtitle={t('report.contentSubtitle')}
      successMessage={t('report.contentSuccess')}
    />
  );
}
