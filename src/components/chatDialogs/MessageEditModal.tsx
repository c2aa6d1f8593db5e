import { useTranslation } from 'react-i18next';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

export function MessageEditModal() {
  const { t } = useTranslation();
  const modal = useNamedModal('message-edit');
  return (
    modal && (
      <PlainDialog
        title={t('messageEdit.title')}
        text={t('messageEdit.description')}
        onClose={() => modal.onClose?.()}
      />
    )
  );
}
