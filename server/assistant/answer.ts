/*
 * Prices one message to the assistant, runs it as a paid operation and streams the events to the
 * client. The price is an estimate made before the work starts. While the helper's events are
 * forwarded, the shared `heard` object collects the text and notes whether an action went out, so
 * a turn that breaks off can still be charged for its changes. A finished turn books its cost
 * together with the new conversation, then reads the transactions back for the `done` frame.
 */
import type { AgentEvent } from '@/types/agent';
import type { Call } from '../../kit/area';
import type { StreamWriter } from '../../kit/stream';
import type { AssistantMemory, AssistantResult, PersonaAssistant } from '../../models/assistant/assistantTypes';
import { parsePersonaForm } from '../../models/assistant/form';
import { createRemoteAssistant } from '../../models/assistant/remote';
import { createPersonaFormTools } from '../../models/assistant/tools';
import { estimateTokens } from '../../models/storyteller/usage';
import { createTextUsageRecord, getBalanceTypeForModel } from '../chats/paying';
import { getDefaultLanguageModel } from '../chats/startChat';
import { type PaidOperationPrice, runPaidOperation } from '../users/paidWork';

/**
 * Loaded only when needed: the built-in assistant needs the large word lists of the storyteller, and few users ask for
 * it.
 */
const builtInHelper = () => require('../../models/assistant/house') as typeof import('../../models/assistant/house');

type Caller = Pick<Call, 'store' | 'user' | 'pace' | 'teller'>;

export interface AssistantQuestion {
  chat: AssistantMemory & { _id: string };
  message: string;
  /** Data of the form on the user's screen. */
  context: Record<string, unknown>;
  /** Generates a portrait and charges for it. */
  draw: (looks: string) => Promise<{ _id: string; url?: string; _imageGenUsageId?: string }>;
}

/** `USUAL_TOKENS` is the estimate for a typical answer. */
const ESTIMATED_INSTRUCTION_TOKENS = 600;
const USUAL_TOKENS = 400;
/**
 * Counts single messages, and a turn adds two, so this keeps the last 20 turns.
 */
const KEPT_WORDS = 40;

/**
 * Answers one message and charges for it, unless the answer changed nothing. If the client disconnects, the work stops,
 * and only changes that were already made are charged.
 */
export async function answerAssistantMessage(
  call: Caller,
  { chat, message, context, draw }: AssistantQuestion,
  out: StreamWriter,
) {
  const { store, teller } = call;
  const model = getDefaultLanguageModel(store);
  // The whole form, the earlier messages and the new one count as input, so a long conversation
  // raises the price.
  const input = ESTIMATED_INSTRUCTION_TOKENS + estimateTokens(JSON.stringify([context, chat.said, message]));
  const amount = createTextUsageRecord(model, { input, output: USUAL_TOKENS }).totalCost;
  const price: PaidOperationPrice = { amount, purposeType: 'service-agent', from: getBalanceTypeForModel(model) };
  const helper = teller.model ? createRemoteAssistant(teller.model, model?.model) : builtInHelper().builtInAssistant;

  // Sent before the paid work, so the client knows its conversation even if the turn fails.
  out.frame({ type: 'session', sessionId: chat._id });
  try {
    await runPaidOperation(call, price, async ({ usage, book }) => {
      // Usage ids whose transactions make up the reported cost: this turn's own and one for each
      // portrait, which `draw` charges separately.
      const paid = [usage._id];
      const paint = async (looks: string) => {
        const picture = await draw(looks);
        paid.push(picture._imageGenUsageId ?? '');
        return picture;
      };
      const form = parsePersonaForm(context);
      const schema = getStatSchema(call, form.chatId);
      const ask = {
        id: chat._id,
        message,
        form,
        schema,
        tools: createPersonaFormTools(form, { schema, paint }),
        memory: chat,
      };
      // `forwardEvents` writes into this object instead of returning it, because a return value
      // would be lost when it throws.
      const heard = { said: '', isChanged: false };
      const { memory, emotion, tokens, isFree } = await forwardEvents(call, helper, ask, out, heard).catch(error => {
        // With no action sent, a failed turn books nothing here. Otherwise the text heard so far
        // is charged as output, and the empty callback leaves the stored conversation as it was.
        if (heard.isChanged)
          book(() => {}, createTextUsageRecord(model, { input, output: estimateTokens(heard.said) }).totalCost);
        throw error;
      });

      const { said } = heard;
      // Token counts reported by the helper take precedence over the estimate.
      const { totalCost } = createTextUsageRecord(model, tokens ?? { input, output: estimateTokens(said) });
      const words = [{ role: 'user', text: message } as const, { role: 'assistant', text: said } as const];
      const kept = { ...memory, said: [...chat.said, ...words].slice(-KEPT_WORDS) };
      book(() => store.assistantChats.change(chat._id, kept), isFree ? 0 : totalCost);
      const charged = { free: 0, paid: 0 };
      for (const _usageId of paid.filter(Boolean)) {
        for (const { balanceType, amount } of store.transactions.where({ _usageId })) {
          // `charged` has no counter for earnings, so adding them would give NaN.
          if (balanceType !== 'earnings') charged[balanceType] += amount;
        }
      }
      out.frame({
        type: 'done',
        cost: charged.free + charged.paid,
        charged,
        emotion,
        model: { name: model?.name },
      } satisfies AgentEvent);
    });
  } catch (error) {
    // Once the client is gone, the error from `tell` or the abort has done its work and ends here.
    // Other errors go on to the caller.
    if (!out.gone) throw error;
  }
}

/**
 * Steps the generator by hand, because a `for await` loop would drop its return value, which holds
 * the memory, emotion and tokens.
 */
async function forwardEvents(
  { pace, teller }: Caller,
  helper: PersonaAssistant,
  input: Parameters<PersonaAssistant>[0],
  out: StreamWriter,
  heard: { said: string; isChanged: boolean },
): Promise<AssistantResult> {
  const leaving = new AbortController();
  const tell = (event: AgentEvent) => {
    if (out.gone) throw new Error('Nobody is listening any more.');
    out.frame(event);
  };
  // A model can think for a long time without output, so the connection is checked regularly.
  const watch = setInterval(() => out.gone && leaving.abort(), 500);
  try {
    const turn = helper(input, leaving.signal);
    for (;;) {
      const { done, value } = await turn.next();
      if (done) return value as AssistantResult;
      // Added before sending, so text that was only partly delivered still counts in full.
      if (value.type === 'delta') heard.said += value.text;
      if (value.type === 'delta' || value.type === 'reasoning') {
        // Cuts text into pieces of up to three words and keeps the spaces: "a shy botanist who
        // talks" becomes "a shy botanist " and "who talks". The second alternative keeps text that
        // is only white space.
        for (const text of value.text?.match(/\s*(?:\S+\s*){1,3}|\s+/g) ?? []) {
          tell({ type: value.type, text });
          if (!teller.model) await pace.wait(50);
        }
      } else {
        tell(value);
        // Set after `tell` returns, so an action that met a closed connection does not count as a
        // change.
        heard.isChanged ||= value.type === 'action';
        if (value.type === 'tool' && !teller.model) await pace.wait(350);
      }
    }
  } finally {
    clearInterval(watch);
  }
}

/**
 * The chat id comes from the client's form, so a chat that is absent, deleted or owned by somebody
 * else gives an empty schema.
 */
function getStatSchema(call: Caller, chatId: string) {
  const chat = call.store.chats.get(chatId);
  if (chat?._userId !== call.user._id || chat.deletedAt) return [];
  return call.store.branches.need(chat._chatHistoryId).play.storylineSnapshot?.statSchema ?? [];
}
