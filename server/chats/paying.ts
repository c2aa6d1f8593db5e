import { priceOf } from '@/helpers/text/prices';
import type { LlmModel } from '@/types/llm';
import type { MessageChoice, UsageRecord } from '@/types/message';
import type { Store } from '../collections';
import { ApiError } from '../kit/errors';
import { charge, spendable } from '../users/balance';
import { type Branch, findLastMessage } from './records';

type Usage = Omit<UsageRecord, '_id'>;

/** What a first turn is taken to need, before there is one to go by. */
const FIRST_TURN = { input: 2000, output: 300 };

function available(store: Store, userId: string, model: LlmModel | undefined) {
  const user = store.users.need(userId);
  const paid = spendable(user, 'paid');
  return model?.premium ? paid : paid + spendable(user, 'free');
}

/** Takes the price of something that is written already: more than there is cannot be taken any more. */
export function pay(
  store: Store,
  { _userId, _chatId }: Branch,
  model: LlmModel | undefined,
  price: number,
  purposeType: string,
) {
  const amount = Math.min(price, available(store, _userId, model));
  const from = model?.premium ? 'paid' : 'auto';
  return amount > 0 ? charge(store, _userId, { amount, purposeType, from, references: { _chatId } }) : [];
}

/** The usage of a reply with the balances that it was paid from. */
export function settle(store: Store, branch: Branch, model: LlmModel | undefined, usage: Usage): Usage {
  const balanceTypes = pay(store, branch, model, usage.totalCost ?? 0, 'chat-llm');
  return { ...usage, balanceTypes, paid: balanceTypes.includes('paid') };
}

const isPaid = ({ llmUsages }: MessageChoice) => Boolean(llmUsages?.length);

/** Refuses a turn that costs more than there is, before anything of it is kept. */
export function requireCredit(store: Store, branch: Branch, model: LlmModel | undefined) {
  const last = findLastMessage(store, branch, ({ choices }) => choices.some(isPaid))?.choices.findLast(isPaid);
  const estimated = last?.llmUsages?.[0]?.totalCost ?? priceOf(model, { kind: 'text', ...FIRST_TURN });
  const left = available(store, branch._userId, model);
  if (model?.free || left >= estimated) return;
  throw new ApiError(402, 'There is not enough credit for this turn.', {
    data: {
      insufficientBalance: true,
      balanceType: model?.premium ? 'paid' : 'auto',
      estimated,
      available: left,
    },
  });
}
