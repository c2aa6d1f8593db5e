import { useTranslation } from 'react-i18next';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

export function RecapModal() {
  const { t } = useTranslation();
  const modal = useNamedModal('chat-recap');
  return modal && <PlainDialog title={t('chatCommands.recap.title')} onClose={() => modal.onClose?.()} />;
}
