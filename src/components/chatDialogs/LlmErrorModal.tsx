import { useTranslation } from 'react-i18next';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

export function LlmErrorModal() {
  const { t } = useTranslation();
  const modal = useNamedModal('llm-error');
  return (
    modal && (
      <PlainDialog title={t('llmError.title')} text={t('llmError.description')} onClose={() => modal.onClose?.()} />
    )
  );
}
