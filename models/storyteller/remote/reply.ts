/*
 * Streams one reply from a model endpoint as a sequence of events. Rounds alternate between an
 * answer of the model and the execution of the functions it calls; calls and results collect in
 * `played`, which the next request carries along. `write` is handed to the endpoint and builds the
 * request from this shared state and the limits it receives. After the rounds come the calls left
 * over, the picked snapshots, the usage and the finish event. An error before any text is thrown
 * on instead, unless the signal was aborted.
 */
import type { ToolCall } from '@/types/message';
import { aiTools } from '../../../world/tools';
import { findMostMentionedPerson } from '../names';
import { buildPromptForTurn } from '../promptBuilder';
import type { ReplyEvent, ReplyStreamer, Turn } from '../turn';
import { createUsageRecord, estimateTokens } from '../usage';
import {
  type ChatCompletionMessage,
  createModelError,
  type KnownModelLimits,
  type ModelEndpointClient,
  type ModelFunctionDefinition,
  type TokenCounts,
} from './endpoint';
import { ModelFunctionExecutor } from './functionExecutor';
import { StreamedModelAnswer } from './modelAnswer';
import { pick } from './picker';

const MAX_FUNCTION_ROUNDS = 8;
const CALLS_A_ROUND = 12;

const temperatures = { low: 0.6, medium: 0.9, high: 1.1, max: 1.3 };
const lengths = { short: 200, medium: 400, long: 800 };
/** A reply longer than its limit times this factor ends after the current sentence. */
const LENIENCE = 1.5;
/** A reply without a sentence end is cut at its limit times this factor. */
const PATIENCE = 3;
const endsSentence = /[.!?…。！？]["”’»」)*]{0,9}\s*$/;
/** Extra tokens for thoughts and function calls. */
const THINKING_TOKENS = 4000;

export const createRemoteReplyWriter = (endpoint: ModelEndpointClient): ReplyStreamer =>
  async function* (turn, { signal }) {
    const { settings, storyline } = turn;
    const game = new ModelFunctionExecutor(turn);
    const max = maxTokens(turn);
    const count: TokenCounts = { input: 0, output: 0, cached: 0, thoughts: 0 };
    const played: ChatCompletionMessage[] = [];
    const callsNotExecutedYet = new Map<string, ToolCall>();
    let prompt = buildPromptForTurn(turn);
    let describedFunctionCount = toolsOf(turn).length;
    let replyText = '';
    let thought = '';
    let reason = 'stop';
    let calls = 0;
    let mustTell = false;
    let isDiceResultUntold = false;
    const isShown = ({ type }: ReplyEvent) => !(turn.isSecret && type === 'reasoning');
    const nextId = () => `call-${turn.messages.length}-${turn.attempt}-${++calls}`;

    const write = ({ room, hasTools }: KnownModelLimits) => {
      const all = hasTools && !mustTell && turn.mode !== 'ooc' ? toolsOf(turn) : [];
      // For a model with a small context, the story matters more than the functions.
      const tools = estimateTokens(JSON.stringify(all)) < room / 4 ? all : [];
      // Without tools, calls already made go along as plain text, so the model still learns their
      // results.
      const since = tools.length ? played : convertCallsToPlainText(played);
      const beside = estimateTokens(JSON.stringify([tools, since]));
      // Endpoints process only what is new in a request, so the prompt stays the same between function calls.
      if (tools.length !== describedFunctionCount || prompt.tokens + beside + max > room) {
        describedFunctionCount = tools.length;
        // With a room of 8000, a prompt of 6000, 1700 beside it and a `max` of 400, the sum is
        // 8100, so the prompt is built again for 6300 tokens.
        prompt = buildPromptForTurn(describedFunctionCount ? turn : { ...turn, functions: [] }, room - beside);
      }
      // Token counts are estimates, hence the margin of a tenth. With 2300 left and a `max` of
      // 400, the request allows min(4600, 2300) = 2300; with less than 400 left it still allows
      // 400.
      const left = room - (prompt.tokens + beside) * 1.1;
      return {
        messages: [...prompt.lines, ...since],
        ...(tools.length && { tools }),
        temperature: temperatures[settings.temperature ?? 'medium'],
        max_tokens: Math.round(Math.min(max * LENIENCE + THINKING_TOKENS, Math.max(max, left))),
        ...(settings.reasoningEffort && { reasoning_effort: settings.reasoningEffort }),
      };
    };

    async function* streamAndCountTokens(answer: StreamedModelAnswer): AsyncGenerator<ReplyEvent> {
      const isNewPassage = Boolean(replyText.trim());
      try {
        for await (const chunk of endpoint.ask(turn.model?.model, write, signal)) {
          for (const event of answer.hear(chunk)) {
            if (event.type === 'tool') callsNotExecutedYet.set(event.call.id, event.call);
            if (event.type === 'reasoning') thought += event.text;
            if (event.type === 'content') {
              // The event is the first of its answer if it equals the whole answer so far. A blank
              // line then separates it from the text of earlier rounds.
              const isFirst = isNewPassage && event.text === answer.text;
              if (isFirst) event.text = `\n\n${event.text.trimStart()}`;
              replyText += event.text;
            }
            if (isShown(event)) yield event;
          }
          const length = estimateTokens(replyText);
          // At a `max` of 400, the reply stops past 600 tokens if a sentence has just ended, and
          // past 1200 anywhere.
          if (length > max * PATIENCE || (length > max * LENIENCE && endsSentence.test(replyText))) {
            answer.reason = 'length';
            return;
          }
        }
        for (const event of answer.end()) {
          if (event.type === 'content') replyText += event.text;
          if (event.type === 'reasoning') thought += event.text;
          if (isShown(event)) yield event;
        }
      } finally {
        // This also runs after an early return, an abort or an error, so a broken answer is
        // counted too. If the endpoint gave no counts, they are estimated from what was written.
        const written = answer.text + answer.thought + answer.calls.map(call => call.written).join('');
        if (answer.count || written) {
          const read = answer.count ?? {
            input: prompt.tokens,
            output: estimateTokens(written),
            cached: 0,
            thoughts: 0,
          };
          for (const kind of ['input', 'output', 'cached', 'thoughts'] as const) count[kind] += read[kind];
        }
      }
    }

    try {
      for (let round = 1; ; round++) {
        // Rounds 1 to 8 may call functions. In the ninth, `write` offers none and calls in the
        // answer are ignored, so the loop has to end.
        mustTell ||= round > MAX_FUNCTION_ROUNDS;
        const answer = new StreamedModelAnswer(nextId);
        yield* streamAndCountTokens(answer);
        reason = answer.reason;
        // Calls beyond the twelfth stay in `callsNotExecutedYet` and are closed after the loop.
        // `withCalls` gets the same shortened list, so that the calls in `played` match their
        // results.
        const requestedCalls = mustTell ? [] : answer.calls.slice(0, CALLS_A_ROUND);
        if (requestedCalls.length) {
          let wasRefused = false;
          played.push(answer.withCalls(requestedCalls));
          for (const { id, theirId, name, written } of requestedCalls) {
            const { call, answer: result, fields, storyChanges } = game.play(id, name, written);
            callsNotExecutedYet.delete(id);
            if (storyChanges) yield { type: 'storyChanges', storyChanges };
            yield { type: 'tool', call };
            if (fields) yield { type: 'fields', fields };
            wasRefused ||= 'error' in result || ('refused' in result && Boolean(result.refused));
            played.push({ role: 'tool', tool_call_id: theirId, content: JSON.stringify(result) });
          }
          yield { type: 'round' };
          // Text from before a roll doesn't end the reply: if the next answer is empty, one more
          // request without functions asks for the outcome. The latest round with calls decides.
          isDiceResultUntold = requestedCalls.some(({ name }) => name === 'roll_dice');
          // This saves a request when the text of this round is complete and its functions leave
          // nothing to tell. After a refusal the model gets another round to respond to it.
          if (
            !wasRefused &&
            isCompleteReply(answer.text, turn) &&
            requestedCalls.every(({ name }) => functionsThatOnlyStore.has(name))
          ) {
            reason = 'stop';
            break;
          }
        } else if (
          (replyText.trim() && (answer.text.trim() || !isDiceResultUntold || mustTell)) ||
          reason === 'content_filter'
        )
          break;
        else if (mustTell || !played.length) throw createModelError('empty');
        // The model has called functions, but written no text.
        else mustTell = true;
      }
    } catch (error) {
      // The text so far is kept, so that the player can continue from there.
      if (!signal?.aborted && !replyText.trim()) throw error;
      reason = signal?.aborted ? 'stop' : 'interrupted';
    }

    // These calls were already sent as tool events, so a last event under the same id keeps them
    // from staying open.
    for (const call of callsNotExecutedYet.values())
      yield { type: 'tool', call: { ...call, status: 'completed', result: '{"error":"This was not played."}' } };
    const speaker = findMostMentionedPerson(storyline.characterSnapshots ?? [], replyText)?.name;
    if (replyText && turn.mode !== 'ooc') {
      const { mediaSnapshots, musicSnapshot } = signal?.aborted
        ? {}
        : await pick(endpoint, turn, replyText, speaker ?? '');
      if (musicSnapshot) yield { type: 'fields', fields: { musicSnapshot } };
      if (mediaSnapshots?.length) yield { type: 'fields', fields: { mediaSnapshots } };
    }
    // A secret turn withholds its thoughts, so the flag is set if there were any. Otherwise it is
    // set if thoughts were counted but no text of them arrived.
    if (turn.isSecret ? thought || count.thoughts : count.thoughts && !thought)
      yield { type: 'fields', fields: { reasoningRedacted: true } };
    const usage = { ...createUsageRecord(turn, replyText, thought, count), ...prompt.left, finishReason: reason };
    if (count.thoughts) usage.reasoningTokens = count.thoughts;
    if (count.input) yield { type: 'usage', usage };
    yield { type: 'finish', reason };
  };

const maxTokens = ({ settings }: Turn) =>
  ({ capped: lengths[settings.responseLength ?? 'medium'], high: 2000, max: 20_000 })[
    settings.responseTokenLimit ?? 'capped'
  ];

const functionsThatOnlyStore = new Set(
  'create_character edit_character update_character_stats update_codex create_codex delete_codex end_story illustrate_scene'.split(
    ' ',
  ),
);

/**
 * At medium length the text must exceed 400 / 4 = 100 tokens, so a short remark before a call
 * doesn't pass for the reply.
 */
const isCompleteReply = (text: string, { settings }: Turn) =>
  endsSentence.test(text) && estimateTokens(text) > lengths[settings.responseLength ?? 'medium'] / 4;

const toolsOf = ({ functions }: Turn): ModelFunctionDefinition[] =>
  aiTools
    .flatMap(tool => tool.functions)
    .filter(({ name }) => functions.includes(name))
    .map(({ name, description, parameters }) => ({ type: 'function', function: { name, description, parameters } }));

/**
 * Merges the rounds into one assistant message with the texts and one user message with the
 * results, so that no tool messages remain. An ellipsis stands in if no text was written.
 */
function convertCallsToPlainText(played: readonly ChatCompletionMessage[]): ChatCompletionMessage[] {
  if (!played.length) return [];
  const replyText = played
    .flatMap(({ role, content }) => (role === 'assistant' && content ? content : []))
    .join('\n\n');
  const results = played.flatMap(({ role, content }) => (role === 'tool' ? content : [])).join('\n');
  return [
    { role: 'assistant', content: replyText || '…' },
    {
      role: 'user',
      content: `<notes>\nThis has happened now:\n${results}\n\nTell it, and go on with the story.\n</notes>`,
    },
  ];
}
