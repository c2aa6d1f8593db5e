import { useTranslation } from 'react-i18next';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

export function MessageOptionsModal() {
  const { t } = useTranslation();
  const modal = useNamedModal('message-options');
  return modal && <PlainDialog title={t('chatInput.chooseYourDestiny')} onClose={() => modal.onClose?.()} />;
}
