/*
 * Builds the text to read aloud for a reply from the tool results, its content, a rejection notice
 * and the story's ending.
 */
import { i18n } from '@/config/i18n';
import { getEndingFromChoice } from '@/helpers/story/storyEnding';
import { messagePreviewText } from '@/helpers/text/markdownToPlainText';
import type { MessageChoice } from '@/types/message';
import { parseDmResults } from '../results/resultCards';

export function getReplyTextToReadAloud(choice: MessageChoice) {
  // Returns before any content is touched, so a flagged reply yields just the notice.
  if (choice.flagged) return `${i18n.t('chat.flaggedTitle')}. ${i18n.t('chat.flaggedMessage')}`;
  const { message } = parseDmResults(choice.toolCalls ?? [], () => null);
  const ending = getEndingFromChoice(choice);
  const isRejected = choice.llmUsages?.[0]?.finishReason === 'content_filter';
  // Empty parts are filtered after conversion, so they leave no blank lines.
  return [
    message?.text,
    choice.content,
    isRejected && i18n.t('chat.responseRejected'),
    ending && [i18n.t('chat.storyEndedTitle'), ending.title, ending.epilogue].filter(Boolean).join('. '),
  ]
    .map(part => messagePreviewText(part || ''))
    .filter(Boolean)
    .join('\n');
}
