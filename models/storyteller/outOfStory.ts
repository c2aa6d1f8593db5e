/*
 * Deals with what a player says to the storyteller instead of to the story. One path turns an
 * out-of-story message into notes in parentheses: a remark on length, who somebody is, what has
 * happened, or the choices now open. Other functions catch such requests in parsed message text
 * and settle the length of replies. They share one length test, so a request is read alike
 * wherever it is made.
 */
import { isCharacterInMessage } from './names';
import { narrationStyleOfModel } from './narrationStyle';
import type { PlotProgress } from './plotProgress';
import { collectHistoryForPrompt } from './promptBuilder';
import { normalizeMessageText } from './reading';
import type { ReplyInProgress, ReplyPart } from './replyInProgress';
import { type Turn, textOfMessage } from './turn';

const typedIn = ({ messages }: Turn) => textOfMessage(messages.at(-1));

/**
 * The first check that fits decides, so "Who is Finn? Keep it short" is answered as a request for
 * length.
 */
export function answerOutOfStoryMessage(draftReply: ReplyInProgress, plot: PlotProgress): ReplyPart[] {
  const { outside } = draftReply.words;
  const text = typedIn(draftReply.turn);
  const pending = plot.findPendingScene();
  const role = draftReply.storyContext.roles.find(role => isCharacterInMessage(role, draftReply.parsedPart));
  // The bare words come second because "too short" contains "short" but asks for more: lengthAsked
  // has already made it "long".
  const length = lengthAsked(text) ?? (/\b(?:short|brief|corto|kurz)/i.test(text) ? 'short' : undefined);
  if (length) return createOutOfStoryNote(length === 'short' ? outside.shorter : outside.longer);
  if (role && /\b(?:who|what|wer|quién|quien)\b/i.test(text))
    return createOutOfStoryNote(`${outside.who} ${role.name}. ${role.summary}`);
  const remembered = recall.test(text) ? collectHistoryForPrompt(draftReply.turn).entries.slice(-RECALLED) : [];
  // Line breaks become colons so that each entry stays within one pair of asterisks.
  if (remembered.length) return remembered.flatMap(entry => createOutOfStoryNote(entry.replace(/\n+/g, ': ')));
  if (!/\?|help|what can|how do/i.test(text)) return createOutOfStoryNote(outside.noted);
  if (!pending) return createOutOfStoryNote(outside.nothing);
  const ways = plot.getOpenOptions(pending).map((option, i) => `${i + 1}. ${draftReply.fill(option.do)}`);
  return [{ say: `*(${outside.options})*\n\n${ways.join('\n')}` }];
}

/** Questions about what has happened so far are answered with the summaries of the newest chapters. */
const recall = /\b(?:remember|so far|has happened|did happen|happened|recuerdas|pasado|erinnerst|passiert)\b/i;
/**
 * Zero would not turn recalling off: slice(-0) keeps the whole list.
 */
const RECALLED = 3;

/**
 * "Too long" has to open the text or follow a word for it, with one word between at most: "Replies
 * are way too long" counts, "The corridor is too long" doesn't.
 */
const shorter =
  /(?:^|\b(?:text|repl(?:y|ies)|answers?|messages?|paragraphs?|this|that|it|these|those|they)(?:'s| is| are|'re)? )(?:\p{L}+ )?too long\b|\b(?:write (?:less|shorter)|shorter (?:replies|answers|texts?|please)|be (?:brief|shorter)|less text)\b/iu;
const longer =
  /\b(?:too short|write (?:more|longer)|longer (?:replies|answers|texts?|please)|more detail|describe more)\b/i;

/**
 * Words for time and distance. With them, "too long" isn't about the length of the reply: "Forty years? That’s too
 * long!"
 */
const ofTime = /\b(?:years?|months?|weeks?|days?|nights?|hours?|minutes?|miles?|wait(?:ing)?|walk|way)\b/i;

const lengthAsked = (text: string) =>
  shorter.test(text) && !ofTime.test(text) ? 'short' : longer.test(text) && !ofTime.test(text) ? 'long' : undefined;

/**
 * The newest request among the player's last ten messages wins, and lapses once ten more have
 * followed it. Next comes a setting other than medium. Medium, chosen or by default, gives way to
 * the length in the model's narration style, if there is one.
 */
export function findRequestedReplyLength(turn: Turn) {
  const { messages, settings } = turn;
  const playerMessages = messages.filter(({ role }) => role === 'user').slice(-10);
  const requestedLength = playerMessages
    .map(message => lengthAsked(normalizeMessageText(textOfMessage(message))))
    .findLast(Boolean);
  const { responseLength = 'medium' } = settings;
  return (
    requestedLength ?? (responseLength === 'medium' ? narrationStyleOfModel(turn)?.length : null) ?? responseLength
  );
}

/**
 * "Save the game" matches, "save the cat" doesn't; words like "menu" must stand alone.
 */
const controls =
  /^(?:save|load|restart|reset|quit|exit)(?: the| my)? (?:game|story|chat|progress)\b|^(?:save|load|undo|restart|menu|settings|inventory|stats)[.! ]*$/;

export function answerRequestToStoryteller({ parsedPart: { text }, words }: ReplyInProgress): string | undefined {
  const length = text.length < 80 ? lengthAsked(text) : undefined;
  if (length) return length === 'short' ? words.outside.shorter : words.outside.longer;
  return controls.test(text) ? words.outside.controls : undefined;
}

const teller =
  /\b(?:are you|is this|am i (?:talking|speaking|chatting) (?:to|with))(?: \w+){0,3} (ai|a\.i\.|bot|chatbot|chatgpt|gpt|llm|language model|machine|computer|robot|real person|human being)\b/;

/**
 * Players who seriously ask whether they talk to a machine get an honest answer; a machine in the story answers for
 * itself.
 */
export const isAskingIfStorytellerIsMachine = ({ parsedPart, respondingCharacter }: ReplyInProgress): boolean => {
  // Words such as "gpt" or "chatbot" count whoever is asked. "Robot" doesn't if the responding
  // character's description mentions an android.
  const supposedStoryteller = teller.exec(parsedPart.text)?.[1];
  return (
    Boolean(supposedStoryteller) &&
    (/gpt|^(?:chat)?bot$|llm|model/.test(supposedStoryteller!) ||
      !/\b(?:mind|machine|robot|android|AI)\b/.test(
        [respondingCharacter.summary, respondingCharacter.about, respondingCharacter.alias].join(' '),
      ))
  );
};

export const createOutOfStoryNote = (text: string): ReplyPart[] => [{ say: `*(${text})*` }];
