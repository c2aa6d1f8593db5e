import { useTranslation } from 'react-i18next';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

export function PresetMessagesModal() {
  const { t } = useTranslation();
  const modal = useNamedModal('preset-messages');
  return modal && <PlainDialog title={t('chatInput.messageEditor')} onClose={() => modal.onClose?.()} />;
}
