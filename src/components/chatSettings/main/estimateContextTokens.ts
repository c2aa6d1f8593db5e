/*
 * Estimates how many tokens the next context takes and compares them with the limit in force,
 * giving the numbers, flag and colour for display.
 */
import { palette } from '@/constants/palette';
import { countContextTokens } from '@/services/chat/memory/summaryRecommendation';
import type { Arc, Chapter } from '@/types/chat';
import type { LlmModel } from '@/types/llm';
import type { Message } from '@/types/message';

interface Story {
  latest: Message | null;
  chapters: readonly Chapter[];
  arcs: readonly Arc[];
  model: LlmModel | null;
  limitText: string;
}

export function estimateContextTokens({ latest, chapters, arcs, model, limitText }: Story) {
  const usage = latest?.choices[latest.choiceIndex ?? 0]?.llmUsages?.[0];
  const max = model?.contextLimit ?? 0;
  // An empty field means no typed limit, unlike "0", which is a limit of zero. "12.7" becomes 12,
  // and text that isn't a number becomes 0.
  const typed = limitText === '' ? null : Math.trunc(Number(limitText)) || 0;
  // A limit above the model's own maximum has no effect.
  const own = typed !== null && (!max || typed < max) ? typed : null;
  const limit = own ?? max;
  const estimate = Math.max(0, countContextTokens(latest, chapters, arcs));
  // Dividing by 1 instead of a zero limit keeps the result finite. The colour uses this raw value,
  // since capping at 100 first would make red unreachable.
  const percent = (estimate / (limit || 1)) * 100;
  return {
    usage,
    /** Tokens of the whole story without summaries. */
    whole: usage?.estimatedFullInputTokens ?? 0,
    isSummarised: chapters.some(({ messagesTokens }) => messagesTokens),
    estimate,
    own,
    most: max,
    isOver: estimate > limit,
    percent: Math.min(100, percent),
    color: colorOf(percent),
  };
}

function colorOf(percent: number) {
  if (percent > 100) return palette.red[375];
  if (percent > 80) return palette.orange[375];
  return percent > 50 ? palette.pink[375] : palette.green[575];
}
