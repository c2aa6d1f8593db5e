/*
 * Shows a plain dialog while the 'context-limit-error' modal is requested, and hands closing over
 * to the request's `onClose`, which may be absent.
 */
import { useTranslation } from 'react-i18next';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

export function ContextLimitErrorModal() {
  const { t } = useTranslation();
  const modal = useNamedModal('context-limit-error');
  return (
    modal && (
      <PlainDialog
        title={t('contextLimitError.title')}
        text={t('contextLimitError.description')}
        onClose={() => modal.onClose?.()}
      />
    )
  );
}
