/*
 * Works out what a turn costs, with token counts estimated from text length where no counted ones
 * are given. minimumTurnPrice prices the prompt alone, while createUsageRecord prices prompt and
 * reply together and returns the record without an id.
 */
import { priceOfGeneratedText } from '@/helpers/text/prices';
import type { UsageRecord } from '@/types/message';
import { type Turn, textOfMessage } from './turn';

/** Long runs of spaces or symbols, which a model reads as few tokens; players must not pay for each character. */
const STRETCHES = /([\s*=_.~#-])\1{7,}/g;
/** In characters: shorter texts can't contain runs that matter. */
const LONG = 2000;

/**
 * Takes four characters as one token, rounded up: 10 characters give 3. In long texts, 3,000
 * asterisks in a row shrink to 4 and give 1.
 */
export function estimateTokens(text = '') {
  const read = text.length < LONG ? text : text.replace(STRETCHES, stretch => stretch.slice(0, 4));
  return Math.ceil(read.length / 4);
}

function promptTokens({ storyline, messages, player }: Turn): number {
  const cast = (storyline.characterSnapshots ?? []).map(
    ({ promptDescription, description }) => promptDescription || description,
  );
  const texts = [
    storyline.promptPlot || storyline.plot,
    storyline.promptGuideline,
    storyline.reminder,
    player.description,
    ...cast,
    ...messages.map(textOfMessage),
  ];
  return 700 + texts.reduce((sum, text) => sum + estimateTokens(text), 0);
}

/**
 * The estimate is capped at the context limit; a limit that is missing or 0 means no cap.
 */
export const minimumTurnPrice = (turn: Turn): number =>
  priceOfGeneratedText(turn.model, {
    input: Math.min(promptTokens(turn), turn.model?.contextLimit || Number.POSITIVE_INFINITY),
    output: 0,
  }).totalCost;

export function createUsageRecord(
  turn: Turn,
  replyText: string,
  thought = '',
  counted?: { input: number; output?: number; cached?: number },
): Omit<UsageRecord, '_id'> {
  const { model } = turn;
  const input = counted?.input ?? promptTokens(turn);
  const reasoningTokens = estimateTokens(thought);
  // A counted output is used as it is, even 0; only an estimated one has the thought added.
  const output = counted?.output ?? estimateTokens(replyText) + reasoningTokens;
  return {
    type: 'message',
    ...priceOfGeneratedText(model, { input, output }),
    llmSnapshot: {
      name: model?.name ?? 'Storyteller',
      model: model?.model,
      apiProvider: model?.apiProvider,
      modelProvider: model?.modelProvider,
    },
    promptTokens: input,
    completionTokens: output,
    totalTokens: input + output,
    cachedTokens: counted?.cached ?? 0,
    reasoningTokens,
    estimatedFullInputTokens: input,
    trimmedMessages: 0,
    trimmedChapters: 0,
  };
}
