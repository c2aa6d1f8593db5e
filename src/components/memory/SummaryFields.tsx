/*
 * Renders the title and summary inputs as a controlled form that holds no text itself. Each input
 * reports just the field that changed, so the parent has to merge the partial into its current
 * words or the other field is lost.
 */
import { useTranslation } from 'react-i18next';
import { EditInput } from '@/components/kit/form/EditInput';
import type { SummaryKind } from '@/services/chat/memory/summaryKinds';

interface Words {
  title: string;
  summary: string;
}

interface Props {
  kind: SummaryKind;
  words: Words;
  onChange: (change: Partial<Words>) => void;
  disabled: boolean;
  /**
   * Null or left out means no problem; an empty string would still reach the input as one.
   */
  problem?: string | null;
}

export function SummaryFields({ kind, words, onChange, disabled, problem = null }: Props) {
  const { t } = useTranslation();
  const text = (key: string) => t(`chatSettings.memory.${key}`);
  return (
    <>
      <EditInput
        title={text('chapterTitle')}
        value={words.title}
        onChangeText={title => onChange({ title })}
        inputProps={{ maxLength: 200, editable: !disabled, placeholder: text(`${kind.name}TitlePlaceholder`) }}
      />
      <EditInput
        title={text('summary')}
        value={words.summary}
        onChangeText={summary => onChange({ summary })}
        inputProps={{ multiline: true, editable: !disabled, placeholder: text('summaryPlaceholder') }}
        minHeight={200}
        problem={problem === null ? null : { message: problem }}
      />
    </>
  );
}
