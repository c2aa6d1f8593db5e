/*
 * Shows a plain dialog while the 'context-full-error' modal is requested; closing it calls the
 * request's own `onClose`, if it has one.
 */
import { useTranslation } from 'react-i18next';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

export function ContextFullErrorModal() {
  const { t } = useTranslation();
  const modal = useNamedModal('context-full-error');
  return (
    modal && (
      <PlainDialog
        title={t('contextFullError.title')}
        text={t('contextFullError.description')}
        onClose={() => modal.onClose?.()}
      />
    )
  );
}
