import { useTranslation } from 'react-i18next';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

export function UsageInfoModal() {
  const { t } = useTranslation();
  const modal = useNamedModal('usage-info');
  return modal && <PlainDialog title={t('usageInfo.title')} onClose={() => modal.onClose?.()} />;
}
