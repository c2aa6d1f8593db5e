import type { AgentEvent } from '@/types/agent';
import type { Call } from '../../kit/area';
import type { StreamWriter } from '../../kit/stream';
import { readForm } from '../../models/assistant/form';
import type { Helper, Memory, Outcome } from '../../models/assistant/helper';
import { remoteHelper } from '../../models/assistant/remote';
import { toolsFor } from '../../models/assistant/tools';
import { tokensIn } from '../../models/storyteller/usage';
import { defaultModel } from '../chats/beginning';
import { payerOf, usageOfText } from '../chats/paying';
import { type Price, paidWork } from '../users/paidWork';

/** It needs all that the storyteller knows of English, which few visitors of this server ask for. */
const builtInHelper = () => require('../../models/assistant/house') as typeof import('../../models/assistant/house');

type Caller = Pick<Call, 'store' | 'user' | 'pace' | 'teller'>;

export interface Said {
  chat: Memory & { _id: string };
  message: string;
  /** What the screen shows. */
  context: Record<string, unknown>;
  /** Draws a portrait, for its price. */
  draw: (looks: string) => Promise<{ _id: string; url?: string; _imageGenUsageId?: string }>;
}

/** What she reads before each answer, beside what is said, and how long an answer usually is. */
const OWN_TOKENS = 600;
const USUAL_TOKENS = 400;
const KEPT_WORDS = 40;

/**
 * Answers one message for its price. A wish that came to nothing costs nothing. Nothing more is done for whoever stops
 * listening, and they pay only where something was changed for them by then.
 */
export async function answer(call: Caller, { chat, message, context, draw }: Said, out: StreamWriter) {
  const { store, teller } = call;
  const model = defaultModel(store);
  const input = OWN_TOKENS + tokensIn(JSON.stringify([context, chat.said, message]));
  const amount = usageOfText(model, { input, output: USUAL_TOKENS }).totalCost;
  const price: Price = { amount, purposeType: 'service-agent', from: payerOf(model) };
  const helper = teller.model ? remoteHelper(teller.model, model?.model) : builtInHelper().house;

  out.frame({ type: 'session', sessionId: chat._id });
  try {
    await paidWork(call, price, async ({ usage, book }) => {
      const paid = [usage._id];
      const paint = async (looks: string) => {
        const picture = await draw(looks);
        paid.push(picture._imageGenUsageId ?? '');
        return picture;
      };
      const form = readForm(context);
      const schema = schemaOf(call, form.chatId);
      const ask = { id: chat._id, message, form, schema, tools: toolsFor(form, { schema, paint }), memory: chat };
      const heard = { said: '', isChanged: false };
      const { memory, emotion, tokens, isFree } = await listen(call, helper, ask, out, heard).catch(error => {
        if (heard.isChanged) book(() => {}, usageOfText(model, { input, output: tokensIn(heard.said) }).totalCost);
        throw error;
      });

      const { said } = heard;
      const { totalCost } = usageOfText(model, tokens ?? { input, output: tokensIn(said) });
      const words = [{ role: 'user', text: message } as const, { role: 'assistant', text: said } as const];
      const kept = { ...memory, said: [...chat.said, ...words].slice(-KEPT_WORDS) };
      book(() => store.assistantChats.change(chat._id, kept), isFree ? 0 : totalCost);
      const charged = { free: 0, paid: 0 };
      for (const _usageId of paid.filter(Boolean)) {
        for (const { balanceType, amount } of store.transactions.where({ _usageId })) {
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
    if (!out.gone) throw error;
  }
}

/** Passes on what happens, at the pace of somebody who thinks, works and speaks. */
async function listen(
  { pace, teller }: Caller,
  helper: Helper,
  ask: Parameters<Helper>[0],
  out: StreamWriter,
  heard: { said: string; isChanged: boolean },
): Promise<Outcome> {
  const leaving = new AbortController();
  const tell = (event: AgentEvent) => {
    if (out.gone) throw new Error('Nobody is listening any more.');
    out.frame(event);
  };
  // A model may think for long before it would be noticed that nobody waits.
  const watch = setInterval(() => out.gone && leaving.abort(), 500);
  try {
    const turn = helper(ask, leaving.signal);
    for (;;) {
      const { done, value } = await turn.next();
      if (done) return value as Outcome;
      if (value.type === 'delta') heard.said += value.text;
      if (value.type === 'delta' || value.type === 'reasoning') {
        for (const text of value.text?.match(/\s*(?:\S+\s*){1,3}|\s+/g) ?? []) {
          tell({ type: value.type, text });
          if (!teller.model) await pace.wait(50);
        }
      } else {
        tell(value);
        heard.isChanged ||= value.type === 'action';
        if (value.type === 'tool' && !teller.model) await pace.wait(350);
      }
    }
  } finally {
    clearInterval(watch);
  }
}

/** What the story of the caller's chat keeps of its people. */
function schemaOf(call: Caller, chatId: string) {
  const chat = call.store.chats.get(chatId);
  if (chat?._userId !== call.user._id || chat.deletedAt) return [];
  return call.store.branches.need(chat._chatHistoryId).play.storylineSnapshot?.statSchema ?? [];
}
