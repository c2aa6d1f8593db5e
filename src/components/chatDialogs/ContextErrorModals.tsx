import { useTranslation } from 'react-i18next';
import { useNamedModal } from '@/components/kit/modal/useNamedModal';
import { PillButton } from '@/components/kit/PillButton';
import { GuideCard } from './GuideCard';
import { openModelPicker } from './openModelPicker';

/** The storyline alone is larger than the chat's model can take. */
export const ContextLimitErrorModal = () => <ContextError name="context-limit-error" texts="contextLimitError" />;

/** The conversation has outgrown the chat's model. */
export const ContextFullErrorModal = () => <ContextError name="context-full-error" texts="contextFullError" />;

interface Props {
  name: 'context-limit-error' | 'context-full-error';
  texts: 'contextLimitError' | 'contextFullError';
}

function ContextError({ name, texts }: Props) {
  const { t } = useTranslation();
  const modal = useNamedModal(name);
  if (!modal) return null;
  return (
    <GuideCard
      emotion="surprise"
      title={t(`${texts}.title`)}
      description={t(`${texts}.description`)}
      onClose={() => modal.onClose?.()}
    >
      <PillButton label={t(`${texts}.changeModel`)} onPress={() => openModelPicker(modal)} />
    </GuideCard>
  );
}
