import { MANA_MULTIPLIER } from '@/constants/money';
import { type AdapterKey, chosenAdapter } from '@/helpers/story/adapters';
import { priceOf } from '@/helpers/text/prices';
import type { LlmModel } from '@/types/llm';
import type { GenerationModel } from '@/types/media';
import type { MessageChoice } from '@/types/message';
import { ApiError } from '../../kit/errors';
import type { ChatSettings } from '../../src/types/chatSettings';
import { imageModels, musicModels, speechModels, videoModels } from '../../world/generators';
import type { Store } from '../collections';
import { available, type Cost } from '../users/balance';
import type { Price } from '../users/paidWork';
import { findLastMessage } from './records';
import type { Branch } from './types';

/** What a first turn is taken to need, before there is one to go by. */
const FIRST_TURN = { kind: 'text', input: 2000, output: 300 } as const;

const isPaid = ({ llmUsages }: MessageChoice) => Boolean(llmUsages?.length);
/** Stands in the messages of which that is true. */
const PAID = '"llmUsages":[{';

export const payerOf = (model: { premium?: boolean } | undefined) => (model?.premium ? 'paid' : 'auto');

/** What a text by the chat's model is expected to cost: as much as the last one. What it did cost is taken in the end. */
export function textCost(store: Store, branch: Branch, purposeType: string): Cost {
  const model = store.llms.get(branch.play._llmId);
  const last = () =>
    findLastMessage(store, branch, ({ choices }) => choices.some(isPaid), PAID)?.choices.findLast(isPaid)
      ?.llmUsages?.[0];
  const amount = model?.free ? 0 : last()?.totalCost || priceOf(model, FIRST_TURN);
  const references = { _chatId: branch._chatId };
  return { amount, purposeType, from: payerOf(model), references, modelName: model?.name };
}

/** Whether somebody has what the first turn of a story needs. */
export const canBegin = (store: Store, userId: string, model: LlmModel | undefined) =>
  Boolean(model?.free) || available(store, userId, payerOf(model)) >= priceOf(model, FIRST_TURN);

/** Refuses a turn that costs more than there is, before anything of it is kept. */
export function requireCredit(store: Store, branch: Branch) {
  const { amount, from } = textCost(store, branch, 'chat-llm');
  const left = available(store, branch._userId, from);
  if (left >= amount) return;
  throw new ApiError(402, 'There is not enough credit for this turn.', {
    data: { insufficientBalance: true, balanceType: from, estimated: amount, available: left },
  });
}

const makers = {
  picture: imageModels,
  manga: imageModels,
  song: musicModels,
  speech: speechModels,
  film: videoModels,
} satisfies Partial<Record<AdapterKey, GenerationModel[]>>;

/**
 * What the model that a chat has chosen takes for something, by the credits that the chat's settings quote for it. This
 * server does the work of all models itself.
 */
export function priceIn(
  settings: ChatSettings,
  maker: keyof typeof makers,
  creditsFor: (model: GenerationModel) => number,
): Omit<Price, 'purposeType'> {
  const model = chosenAdapter(makers[maker], maker, settings)!;
  return priceBy(model, toBaseUnits(creditsFor(model)));
}

/** What a model takes, in base units, and who it is for those who look at the price. */
export const priceBy = (model: GenerationModel | undefined, amount: number): Omit<Price, 'purposeType'> => ({
  amount,
  from: payerOf(model),
  ...(model && {
    madeBy: {
      provider: 'hearth',
      ...(imageModels.includes(model) ? { imageGenModelSnapshot: { name: model.name } } : { model: model.name }),
    },
  }),
});

export const toBaseUnits = (credits: number) => Number((credits / MANA_MULTIPLIER).toPrecision(15));

/** The price of a text with what it was made of, as its record keeps it. */
export const usageOfText = (model: LlmModel | undefined, { input, output }: { input: number; output: number }) => ({
  llmSnapshot: { name: model?.name, model: model?.model },
  promptTokens: input,
  completionTokens: output,
  totalCost: priceOf(model, { kind: 'text', input, output }),
});
