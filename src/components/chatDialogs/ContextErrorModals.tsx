import { useTranslation } from 'react-i18next';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { PillButton } from '@/components/kit/PillButton';
import { AssistantAdviceCard } from './AssistantAdviceCard';
import { openModelPicker } from './openModelPicker';

/** The story's own description is already too long for the model's context window. */
export const ContextLimitErrorModal = () => <ContextError name="context-limit-error" texts="contextLimitError" />;

/** The chat's messages no longer fit into the model's context window. */
export const ContextFullErrorModal = () => <ContextError name="context-full-error" texts="contextFullError" />;

interface Props {
  name: 'context-limit-error' | 'context-full-error';
  texts: 'contextLimitError' | 'contextFullError';
}

function ContextError({ name, texts }: Props) {
  const { t } = useTranslation();
  const modal = useOpenModalRequest(name);
  if (!modal) return null;
  return (
    <AssistantAdviceCard
      emotion="surprise"
      title={t(`${texts}.title`)}
      description={t(`${texts}.description`)}
      onClose={() => modal.onClose?.()}
    >
      <PillButton label={t(`${texts}.changeModel`)} onPress={() => openModelPicker(modal)} />
    </AssistantAdviceCard>
  );
}
