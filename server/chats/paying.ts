/*
 * Works out what a chat's text turns and generated media cost, and which balance pays for them.
 * Text is estimated before a turn from an earlier charge or an assumed usage, and
 * requireCreditForTurn compares that estimate with the user's balance. Media prices come from the
 * model chosen in the chat settings and are converted from credits to base units.
 */
import { MANA_MULTIPLIER } from '@/constants/money';
import { type AdaptationModelKey, findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import { priceOfModelUse } from '@/helpers/text/prices';
import type { LlmModel } from '@/types/llm';
import type { GenerationModel } from '@/types/media';
import type { MessageChoice } from '@/types/message';
import { ApiError } from '../../kit/errors';
import type { ChatSettings } from '../../src/types/chatSettings';
import { imageModels, musicModels, speechModels, videoModels } from '../../world/generators';
import type { Store } from '../collections';
import { available, type CreditCost } from '../users/balance';
import type { PaidOperationPrice } from '../users/paidWork';
import { findLastMessage } from './records';
import type { Branch } from './types';

const ESTIMATED_FIRST_TURN_USAGE = { kind: 'text', input: 2000, output: 300 } as const;

const isPaid = ({ llmUsages }: MessageChoice) => Boolean(llmUsages?.length);
/**
 * Has to agree with isPaid: it is how compact JSON begins a usage list that isn't empty.
 */
const CHARGED_MESSAGE_MARKER = '"llmUsages":[{';

/**
 * An unknown model counts as not premium, so it gives "auto".
 */
export const getBalanceTypeForModel = (model: { premium?: boolean } | undefined) => (model?.premium ? 'paid' : 'auto');

/**
 * The expected price of a text by the chat's model: the price of the previous one. The real price is charged at the
 * end.
 */
export function estimateTextCost(store: Store, branch: Branch, purposeType: string): CreditCost {
  const model = store.llms.get(branch.play._llmId);
  // A function, so that a free model needs no search through the messages.
  const last = () =>
    findLastMessage(store, branch, ({ choices }) => choices.some(isPaid), CHARGED_MESSAGE_MARKER)?.choices.findLast(
      isPaid,
    )?.llmUsages?.[0];
  // With || a recorded cost of 0 also falls back to the assumed 2000 input and 300 output tokens;
  // ?? would estimate such a turn at nothing.
  const amount = model?.free ? 0 : last()?.totalCost || priceOfModelUse(model, ESTIMATED_FIRST_TURN_USAGE);
  const references = { _chatId: branch._chatId };
  return { amount, purposeType, from: getBalanceTypeForModel(model), references, modelName: model?.name };
}

export const canAffordFirstTurn = (store: Store, userId: string, model: LlmModel | undefined) =>
  Boolean(model?.free) ||
  available(store, userId, getBalanceTypeForModel(model)) >= priceOfModelUse(model, ESTIMATED_FIRST_TURN_USAGE);

/**
 * Throws a 402 error if the balance is too low and otherwise returns nothing. A balance equal to
 * the estimate is enough, so a free model passes with 0.
 */
export function requireCreditForTurn(store: Store, branch: Branch) {
  const { amount, from } = estimateTextCost(store, branch, 'chat-llm');
  const left = available(store, branch._userId, from);
  if (left >= amount) return;
  throw new ApiError(402, 'You don’t have enough credits for this turn.', {
    data: { insufficientBalance: true, balanceType: from, estimated: amount, available: left },
  });
}

/**
 * Using satisfies keeps the exact keys, so getPriceForChatModel accepts these five makers and no
 * other key.
 */
const makers = {
  picture: imageModels,
  manga: imageModels,
  song: musicModels,
  speech: speechModels,
  film: videoModels,
} satisfies Partial<Record<AdaptationModelKey, GenerationModel[]>>;

export function getPriceForChatModel(
  settings: ChatSettings,
  maker: keyof typeof makers,
  creditsFor: (model: GenerationModel) => number,
): Omit<PaidOperationPrice, 'purposeType'> {
  const model = findChosenAdaptationModel(makers[maker], maker, settings)!;
  // Pass on the model as it was found: createGenerationPrice recognises image models by identity
  // with the entries of imageModels, which a copy would fail.
  return createGenerationPrice(model, convertCreditsToBaseUnits(creditsFor(model)));
}

/** The price is in units of 100 credits. */
export const createGenerationPrice = (
  model: GenerationModel | undefined,
  amount: number,
): Omit<PaidOperationPrice, 'purposeType'> => ({
  amount,
  from: getBalanceTypeForModel(model),
  ...(model && {
    madeBy: {
      provider: 'hearth',
      ...(imageModels.includes(model) ? { imageGenModelSnapshot: { name: model.name } } : { model: model.name }),
    },
  }),
});

/**
 * Rounding to 15 digits removes the tail of binary division: 0.30000000000000004 becomes 0.3.
 */
export const convertCreditsToBaseUnits = (credits: number) => Number((credits / MANA_MULTIPLIER).toPrecision(15));

export const createTextUsageRecord = (
  model: LlmModel | undefined,
  { input, output }: { input: number; output: number },
) => ({
  llmSnapshot: { name: model?.name, model: model?.model },
  promptTokens: input,
  completionTokens: output,
  totalCost: priceOfModelUse(model, { kind: 'text', input, output }),
});
