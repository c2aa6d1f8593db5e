/*
 * Runs the assistant's chats, one for each surface. Sending puts the user's message and an empty
 * reply into the store, and the events of the stream then fill that reply until it ends as done or
 * as an error. `running` is shared by all surfaces and blocks further messages until the reply
 * ends or is stopped. The sent text stays in storage until its reply is done or the chat is
 * deleted.
 */
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import type { ApiError, StreamHandle } from '@/helpers/net/apiTypes';
import { baseUnitsToCredits, parseAmount, roundTo } from '@/helpers/text/decimal';
import {
  type AgentMessagePatch,
  addAgentCost,
  appendAgentMessage,
  closeAgentForSurface,
  openAgent,
  patchAgentMessage,
  resetAgentSession,
  setAgentSession,
  setAgentStreaming,
} from '@/redux/agentSlice';
import { store } from '@/redux/store';
import { refreshProfile } from '@/services/profile/profile';
import { showRequestError } from '@/services/requestErrors';
import { createUnsentTextStorage } from '@/services/unsentText';
import type { AgentAction, AgentMessage, AgentResult } from '@/types/agent';
import { ASSISTANT_REPLY_STOPPED_CODE, startAgentTurn } from './agentClient';
import { getAgentSurface } from './surfaces';

/** The reply that the assistant is writing now. There is only one at a time in the whole application. */
let running: { surface: string; handle: StreamHandle } | null = null;

const agent = () => store.getState().agent;

/**
 * Keeps ids apart when several messages are created in the same millisecond, as the question and
 * its reply can be.
 */
let count = 0;
const newMessage = (message: Omit<AgentMessage, 'id'>): AgentMessage => ({
  id: `m${Date.now()}_${count++}`,
  ...message,
});

export const unansweredMessageStorage = (surface: string) => createUnsentTextStorage(`assistant_${surface}`);

/** Stops a reply that is running for another surface. */
export function openAssistant(surface: string) {
  if (running && running.surface !== surface) stopAssistantReply();
  store.dispatch(openAgent(surface));
  greet(surface);
}

function greet(surface: string) {
  const intro = getAgentSurface(surface)?.intro;
  // A chat that already has messages is not greeted again when it is reopened.
  if (!intro || agent().sessions[surface]?.messages.length) return;
  const message = newMessage({ role: 'renvi', text: intro, status: 'done', emotion: 'joy' });
  store.dispatch(appendAgentMessage({ surface, message }));
}

export function stopAssistantReply() {
  // The stop reaches `fail` with its own code, which marks the reply as done and keeps the text
  // written so far.
  running?.handle.stop();
  running = null;
}

export function startNewAssistantChat(surface: string) {
  forget(surface);
  // A chat that is not on screen gets its greeting from `openAssistant` later.
  if (agent().open && agent().surface === surface) greet(surface);
}

export function deleteAssistantChat(surface: string) {
  store.dispatch(closeAgentForSurface(surface));
  forget(surface);
  unansweredMessageStorage(surface).forget();
}

function forget(surface: string) {
  if (running?.surface === surface) stopAssistantReply();
  store.dispatch(resetAgentSession(surface));
}

/**
 * Returns false, with nothing stored or sent, if the text is blank, no registered surface is open
 * or a reply is still running.
 */
export function sendMessageToAssistant(words: string) {
  const text = words.trim();
  const { surface, sessions } = agent();
  const screen = surface === null ? null : getAgentSurface(surface);
  if (!text || surface === null || !screen || running) return false;

  // Created before the stream starts, because every later event finds the reply by this id.
  const reply = newMessage({
    role: 'renvi',
    text: '',
    reasoning: '',
    toolCalls: [],
    status: 'streaming',
    actions: [],
  });
  const patch = (changes: AgentMessagePatch) =>
    store.dispatch(patchAgentMessage({ surface, id: reply.id, patch: changes }));
  /** Whether the reply still belongs to the open conversation. Late stream events must not change a newer one. */
  const isKept = () => Boolean(agent().sessions[surface]?.messages.some(({ id }) => id === reply.id));

  function end(changes: AgentMessagePatch) {
    patch(changes);
    // A reply that was stopped is also done, so its question is forgotten too. After an error the
    // text stays in storage.
    if (changes.status === 'done') unansweredMessageStorage(surface!).forget();
    // The flag belongs to the whole session, so a reply that is no longer in it must not clear the
    // flag for a newer one.
    if (isKept()) store.dispatch(setAgentStreaming({ surface: surface!, streaming: false }));
    running = null;
  }

  async function apply(action: AgentAction) {
    try {
      // Looks the surface up again, since the screen may have closed after the message was sent;
      // then nothing is applied.
      await getAgentSurface(surface!)?.applyAction?.(action);
    } catch (error) {
      console.error('The screen could not do what the assistant asked for:', error);
    }
    // The action is recorded in the reply even if the screen failed to apply it.
    patch({ action });
  }

  function finish({ cost, charged, emotion, model }: AgentResult) {
    // For example, a cost of 1.75 with 1.5 free and 0.25 paid gives 175, 150 and 25.
    const price = { cost: shown(cost), free: shown(charged?.free), paid: shown(charged?.paid) };
    const { free, paid } = price;
    end({ status: 'done', cost: price.cost, charged: { free, paid }, emotion, model: model?.name });
    // A missing or zero cost changes neither the totals nor the balance.
    if (!price.cost) return;
    if (isKept()) store.dispatch(addAgentCost({ surface: surface!, ...price }));
    // Also done when the chat is gone, because the charge still changed the balance.
    void refreshProfile(api);
  }

  function fail(error: ApiError) {
    if (error.message === ASSISTANT_REPLY_STOPPED_CODE)
      return end({ status: 'done', error: undefined, retryText: undefined });
    const flags = (error.data ?? {}) as { insufficientBalance?: boolean; signUpRequired?: boolean };
    // A lack of credit has its own text, which takes precedence over the message that came with
    // the error.
    const reason = flags.insufficientBalance ? i18n.t('agent.noBalance') : error.message || i18n.t('agent.error');
    end({ status: 'error', retryText: text, error: reason });
    if (flags.insufficientBalance || flags.signUpRequired) showRequestError(error);
  }

  // Stored before the request starts, so the text is not lost if no answer comes.
  unansweredMessageStorage(surface).keep(text);
  store.dispatch(appendAgentMessage({ surface, message: newMessage({ role: 'user', text, status: 'done' }) }));
  store.dispatch(appendAgentMessage({ surface, message: reply }));
  store.dispatch(setAgentStreaming({ surface, streaming: true }));
  const handle = startAgentTurn({
    surface,
    sessionId: sessions[surface]?.sessionId ?? undefined,
    message: text,
    context: contextOf(screen.getContext),
    onSession: sessionId => isKept() && store.dispatch(setAgentSession({ surface, sessionId })),
    onDelta: appendText => patch({ appendText }),
    onReasoning: appendReasoning => patch({ appendReasoning }),
    onTool: tool => patch({ tool }),
    onAction: action => void apply(action),
    onDone: finish,
    onError: fail,
  });
  // A stream may end before `startAgentTurn` returns, and `end` has then already cleared
  // `running`. Setting it regardless would block every later message.
  if (handle.isActive()) running = { surface, handle };
  return true;
}

/** If a screen fails to describe its content, the message is sent without that context. */
function contextOf(getContext: (() => Record<string, unknown> | undefined) | undefined) {
  try {
    return getContext?.() ?? {};
  } catch (error) {
    console.error('The assistant could not be told what the screen shows:', error);
    return {};
  }
}

/**
 * Missing or unreadable amounts count as 0, and the credits are rounded to two decimals.
 */
const shown = (amount: number | undefined) => roundTo(baseUnitsToCredits(parseAmount(amount) || 0), 2);
