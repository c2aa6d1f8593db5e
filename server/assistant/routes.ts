/*
 * Accepts a message for the assistant, finds or opens the user's conversation and streams the
 * answer. Nothing is stored or charged until the message has passed its checks.
 */
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { oneOf, optional, shortText, textUpTo, uncheckedObject } from '../../kit/shape';
import { stream } from '../../kit/stream';
import { createEmptyFacts } from '../../models/assistant/reading';
import { generatePictureFromPrompt } from '../media/imageRoutes';
import { answerAssistantMessage } from './answer';

const LONGEST_MESSAGE = 10_000;
/** Conversations are deleted with their screens, so only the latest ones can still be in use. */
const KEPT_CHATS = 20;

export const assistantRoutes = defineApiArea(({ post }) => {
  post(
    'service-agents/renvi/app-turn',
    {
      once: 'meanwhile',
      body: {
        surface: oneOf('persona-builder'),
        sessionId: optional(shortText),
        message: textUpTo(LONGEST_MESSAGE),
        context: optional(uncheckedObject<Record<string, unknown>>()),
      },
    },
    ({ body: { surface, sessionId, context = {}, ...body }, ...call }) => {
      const message = body.message.trim();
      // Checked after trimming, so a message of spaces is refused before a stream begins.
      if (!message) throw badRequest('Please write a message first.');
      const chat = openConversation(call, surface, sessionId);
      const draw = (looks: string) => generatePictureFromPrompt(call, looks);
      return stream(out => answerAssistantMessage(call, { chat, message, context, draw }, out));
    },
  );
});

function openConversation({ store, user }: Pick<Call, 'store' | 'user'>, surface: string, id: string | undefined) {
  const { assistantChats } = store;
  const chats = assistantChats.where({ _userId: user._id });
  // Searches only the user's own conversations. An unknown id, or one of another user, opens a new
  // conversation instead of giving an error.
  const known = chats.find(({ _id }) => _id === id);
  if (known) return known;
  // Makes room for the one added below: `slice(0, -19)` spares the last 19, so with 20 stored one
  // is removed, and with 19 or fewer none.
  for (const { _id } of chats.slice(0, 1 - KEPT_CHATS)) assistantChats.remove(_id);
  return assistantChats.add({
    _userId: user._id,
    surface,
    said: [],
    facts: createEmptyFacts(),
    take: 1,
    written: {},
    told: [],
  });
}
