/*
 * Works out how many tokens a reply used and what it costs. `usageOf` takes the counts it is given
 * or falls back on estimates from text length, with `promptTokens` adding up the input side. Both
 * counts then go through `costsOf`, which picks a price tier and applies markup and discount;
 * `costOf` is the short way to the total alone.
 */
import type { LlmModel } from '@/types/llm';
import type { UsageRecord } from '@/types/message';
import { type Turn, textOf } from './turn';

/** Close enough to what a model would count, and quick. */
export const tokensIn = (text: string | undefined) => Math.ceil((text?.length ?? 0) / 4);

/** What a call costs in base units of credit. */
export const costOf = (model: LlmModel | undefined, input: number, output: number) =>
  costsOf(model, input, output).totalCost;

/** The same, with what it is made of. */
function costsOf(model: LlmModel | undefined, input: number, output: number) {
  // The input size alone picks the tier. The lower end is included and the upper is not, so where
  // one tier ends and the next begins at 8000, an input of 8000 falls in the second. If no range
  // fits, the first tier is used.
  const tier =
    model?.prices?.find(
      ({ contextFrom = 0, contextTo = Number.POSITIVE_INFINITY }) => input >= contextFrom && input < contextTo,
    ) ?? model?.prices?.[0];
  // No prices, no model or a free model all cost nothing, and the parts are returned as zeros so
  // that callers can spread them regardless.
  if (!tier || model?.free) return { inputCost: 0, outputCost: 0, markupCost: 0, totalCost: 0 };
  // A tier markup of 0 counts as not set and gives way to the model's own.
  const markup = 1 + (tier.markupPercent || model?.markupPercent || 0) / 100;
  const discount = 1 - (model?.discountPercent ?? 0) / 100;
  const inputCost = (input * (tier.inputCostPerMToken ?? 0)) / 1_000_000;
  const outputCost = (output * (tier.outputCostPerMToken ?? 0)) / 1_000_000;
  // Costs of 10 and 30 with 20% markup and 25% discount come to 40 * 1.2 * 0.75 = 36.
  const totalCost = (inputCost + outputCost) * markup * discount;
  // `markupCost` is what remains after both percentages, so the three parts add up to the total.
  // It goes below zero when the discount outweighs the markup: -4 for 40 turned into 36.
  return { inputCost, outputCost, markupCost: totalCost - inputCost - outputCost, totalCost };
}

/**
 * An estimate for when no real count is at hand, made from the story's texts, the player, the cast
 * and all messages of the turn.
 */
export function promptTokens({ storyline, messages, player }: Turn): number {
  // An empty prompt description falls back to the ordinary one, whereas an empty `promptPlot`
  // below is kept and counts as 0.
  const cast = (storyline.characterSnapshots ?? []).map(
    ({ promptDescription, description }) => promptDescription || description,
  );
  const texts = [
    storyline.promptPlot ?? storyline.plot,
    storyline.promptGuideline,
    storyline.reminder,
    player.description,
    ...cast,
    ...messages.map(textOf),
  ];
  // Each text is rounded up by itself, so 5 and 6 characters make 2 + 2 tokens; missing texts add
  // 0. With no text at all the answer is still 700.
  return 700 + texts.reduce((sum, text) => sum + tokensIn(text), 0);
}

/**
 * Given counts win over estimates, input and output together. Without a model the record is still
 * complete, at no cost.
 */
export function usageOf(
  turn: Turn,
  told: string,
  thought = '',
  counted?: { input: number; output: number; cached?: number },
): Omit<UsageRecord, '_id'> {
  const { model } = turn;
  const input = counted?.input ?? promptTokens(turn);
  const reasoningTokens = tokensIn(thought);
  // The estimate adds the thinking to the told text: 400 and 100 characters make 100 + 25. A given
  // output is taken as it is, with `reasoningTokens` reported beside it and not added on top.
  const output = counted?.output ?? tokensIn(told) + reasoningTokens;
  return {
    type: 'message',
    ...costsOf(model, input, output),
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
