import { roundTo } from '@/helpers/text/decimal';
import type { MessageChoice } from '@/types/message';

type Translate = (key: string) => string;

const seconds = (ms: number, decimals = 0) => roundTo(ms / 1000, decimals);

export function formatRunningThinkingLabel(elapsedMs: number | undefined, t: Translate) {
  const label = t('chat.thinking').replace(/(?<![.…\s])[.…\s]+$/, '');
  return elapsedMs ? `${label} · ${seconds(elapsedMs)}s` : label;
}

/** Label for one finished step of the model's thinking. */
export const roundLabel = (elapsedMs: number | null, t: Translate) =>
  elapsedMs && elapsedMs > 0 ? took(elapsedMs, 1, '.', t) : `${t('chat.thoughtFor')} ...`;

/** Label for all thinking of a reply that has only one such step. */
export function formatThinkingLabel({ content, reasoning, timing }: MessageChoice, t: Translate) {
  const elapsed = timing?.reasoningElapsed;
  if (!content) return elapsed ? took(elapsed, 1, '...', t) : t('chat.thinking');
  return reasoning && elapsed ? took(elapsed, 2, '.', t) : `${t('chat.thoughtFor')} ...`;
}

const took = (ms: number, decimals: number, end: string, t: Translate) =>
  `${t('chat.thoughtFor')} ${seconds(ms, decimals)} ${t('chat.seconds')}${end}`;

export const getEndOfThinkingText = (text: string) =>
  (text.split(/[\r\n]+/).findLast(line => line.trim()) ?? '').trim().slice(0, 400) || ' ';

/** Whether the model was thinking; some providers don't return the text. */
export const hasModelThinking = ({ reasoning, reasoningRedacted, llmUsages }: MessageChoice) => {
  const usage = llmUsages?.[0];
  return Boolean(reasoning || reasoningRedacted || usage?.reasoningRedacted || (usage?.reasoningTokens ?? 0) > 0);
};
