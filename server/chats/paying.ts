import type { LlmModel } from '@/types/llm';
import type { UsageRecord } from '@/types/message';
import type { Store } from '../collections';
import { ApiError } from '../kit/errors';
import { charge, spendable } from '../users/balance';
import type { Branch } from './records';

type Usage = Omit<UsageRecord, '_id'>;

const sourceOf = (model: LlmModel | undefined) => (model?.premium ? 'paid' : 'auto');

function available(store: Store, userId: string, model: LlmModel | undefined) {
  const user = store.users.need(userId);
  const paid = spendable(user, 'paid');
  return model?.premium ? paid : paid + spendable(user, 'free');
}

/** Takes what a reply has cost. It is written already: more than there is cannot be taken any more. */
export function settle(store: Store, { _userId, _chatId }: Branch, model: LlmModel | undefined, usage: Usage): Usage {
  const amount = Math.min(usage.totalCost ?? 0, available(store, _userId, model));
  const from = sourceOf(model);
  const balanceTypes =
    amount > 0 ? charge(store, _userId, { amount, purposeType: 'chat-llm', from, references: { _chatId } }) : [];
  return { ...usage, balanceTypes, paid: balanceTypes.includes('paid') };
}

/** Refuses a turn that costs more than there is, before anything of it is kept. */
export function requireCredit(store: Store, { _userId, messages }: Branch, model: LlmModel | undefined) {
  const last = messages.flatMap(({ choices }) => choices).findLast(({ llmUsages }) => llmUsages?.length);
  const estimated = model?.free ? 0 : (last?.llmUsages?.[0]?.totalCost ?? 0);
  const left = available(store, _userId, model);
  if (left >= estimated) return;
  const balanceType = model?.premium ? 'paid' : 'auto';
  throw new ApiError(402, 'There is not enough credit for this turn.', {
    data: { insufficientBalance: true, balanceType, estimated, available: left },
  });
}
