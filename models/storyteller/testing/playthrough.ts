/*
 * Plays a story in memory against the built-in storyteller, for tests. `playAnyStory` opens a chat
 * with the first message of the storyline, and each `play` adds the player's move, streams a reply
 * and stores it. Messages, codex changes and character state are shared between the calls, so each
 * `play` must be awaited before the next.
 */
import type { Message, MessageChoice, MessageType } from '@/types/message';
import type { Storyline } from '@/types/storyline';
import { storylines } from '../../../server/seed/storylines';
import { findSampleStory } from '../../../world/sampleStories';
import type { Story } from '../../../world/story';
import { listEnabledFunctionNames } from '../../../world/tools';
import { streamBuiltInReply } from '../builtInReply';
import { applyCodexChanges, type CodexChanges } from '../codex';
import { applyReplyEvent, type Turn } from '../turn';

/**
 * A plain string is a normal message. A pair names the mode, and without a text the reply comes
 * with no new player message before it.
 */
export type TestPlayerMessage = string | [MessageType, string?];

const now = async () => {};

/**
 * The story must belong to one of the seeded storylines, because the result of the search is used
 * unchecked.
 */
export const playSampleStory = (story: Story, change: Partial<Turn> = {}) =>
  playAnyStory(storylines.find(({ _id }) => findSampleStory(_id)?.slug === story.slug)!, change);

export function playAnyStory(storyline: Storyline, change: Partial<Turn> = {}) {
  const player = { _id: 'player', name: 'Robin' };
  const messages: Message[] = [];
  const codexChanges: CodexChanges[] = [];
  const [opening = ''] = storyline.firstMessages ?? [];
  // The id uses the length before the push, so the opening becomes "message-0".
  const add = (role: Message['role'], type: MessageType, choice: MessageChoice) =>
    messages.push({ _id: `message-${messages.length}`, role, type, choices: [choice] });
  add('assistant', 'normal', { _id: 'opening', content: opening.replaceAll('{{user}}', () => player.name) });
  const functions = listEnabledFunctionNames(
    (storyline.toolSettings ?? []).filter(({ mode }) => mode !== 'default-off'),
  );
  let { characterState } = change;
  // The order of the fields counts: `change` overrides the defaults above it, but not the
  // messages, mode and character state below. The messages are copied, so a turn doesn't grow when
  // the chat goes on.
  const turn = (mode: MessageType = 'normal'): Turn => ({
    chatId: 'chat',
    storylineId: storyline._id,
    storyline,
    settings: {},
    player,
    attempt: 0,
    functions,
    codex: applyCodexChanges(storyline.codex ?? [], codexChanges),
    ...change,
    messages: [...messages],
    mode,
    characterState,
  });
  return {
    messages,
    turn,
    async play(move: TestPlayerMessage, more: Partial<Turn> = {}): Promise<MessageChoice> {
      const [mode, text] = typeof move === 'string' ? (['normal', move] as const) : move;
      if (text) add('user', mode, { _id: `typed-${messages.length}`, content: text });
      let reply: MessageChoice = { _id: `reply-${messages.length}` };
      for await (const event of streamBuiltInReply({ ...turn(mode), ...more }, { wait: now })) {
        reply = applyReplyEvent(reply, event);
        // The changes are collected here because `applyReplyEvent` leaves the choice untouched for
        // this event. The next turn applies them to the codex of the storyline again.
        if (event.type === 'storyChanges' && event.storyChanges.codex) codexChanges.push(event.storyChanges.codex);
      }
      // A reply without a character state keeps the one before.
      characterState = reply.characterState ?? characterState;
      // The reply joins the chat only after its stream has ended, so `messages` holds no
      // half-finished reply.
      add('assistant', mode, reply);
      return reply;
    },
  };
}

export const hasReplyEndedStory = ({ toolCalls = [] }: MessageChoice) =>
  toolCalls.some(({ name }) => name === 'end_story');
