/*
 * Picks the reply to a remark that isn't handled as a question. The main function is a ladder: it
 * tries one source after another and returns at the first that gives something, so the order of
 * the steps decides who wins. Precise sources come first, such as the character's own answers, a
 * told name or a greeting. The story's lines follow, and a stock reaction comes last. The helpers
 * match lower-case text with straight apostrophes, while the replies use typographic ones.
 */
import type { CommonQuestionTopic } from '../../../world/story';
import { isFirstName } from '../../language/firstNames';
import { upperFirst } from '../../language/pronouns';
import { shuffleBySeed } from '../inventedAnswers';
import { narrationNameOf } from '../names';
import { findPrewrittenAnswer } from '../prewrittenAnswers';
import type { ReplyInProgress } from '../replyInProgress';
import { findStoryAnswer } from '../storyAnswers';
import { reactToConfessionOrPromise } from './confessions';
import { findReactionLine, type MessagePartAnswer, reactionKindOfRemark, spoken } from './reactions';

export const reactToRefusal = (draftReply: ReplyInProgress) => findReactionLine(draftReply, 'refused');

const personal = new Set<CommonQuestionTopic>(['love', 'fear', 'rest']);

/** Short unknown verbs, such as "I panic", count as actions. */
const alone =
  /^i ((?!am|was|know|agree|promise|think|guess|see|understand|feel|mean|quit|do|did|can|will|have)\p{Ll}{3,}(?<!ed|ing|ly))(?: (?:a bit|a little|so much|again))?$/u;

const pardoning = [
  '“It’s all right,” says {who}.',
  '“No harm done,” says {who}, and looks, to be sure.',
  '“Never mind,” says {who}, and means it.',
];

/** Returns a name that the player tells: "My name is Mara", "I’m Robin", "His name was Tom". "It’s summer" and "It’s Finn!" tell none. */
function findToldName({ part, findNameSpelling, turn, memory }: ReplyInProgress): string | undefined {
  const text = part?.text ?? '';
  const other =
    /^(?:my|his|her|its|their|my \p{L}+'s) name(?:'s| is| was) (?!not\b|here\b|there\b)(\p{L}{2,20})$/u.exec(text)?.[1];
  const [, begins, own] = /^(i'm|i am|it's) (\p{L}{2,20})$/u.exec(text) ?? [];
  const isOwn = own !== undefined && turn.player.name.toLowerCase().split(' ').includes(own);
  const name = other ?? (isOwn || (begins !== "it's" && own && isFirstName(own)) ? own : undefined);
  const spelledName = name && (findNameSpelling(name) ?? upperFirst(name));
  // If the story has already used the player's name, the characters know it.
  return spelledName && !(isOwn && memory.mentioned(spelledName)) ? spelledName : undefined;
}

const relativeOfPlayer =
  /\bmy ((?:(?:little|big|older|younger|late|dead|poor|twin|own|ex) )?(?:brother|sister|mother|father|mum|mom|dad|son|daughter|wife|husband|gran|granny|grandmother|grandfather|grandad|grandpa|grandma|uncle|aunt|best friend|twin)s?(?:'s)?)(?![\p{L}'])/u;

export function findNewlyMentionedRelative(
  { memory, respondingCharacter }: ReplyInProgress,
  text: string,
): string | undefined {
  // The apostrophe is made typographic because the result is both printed and looked up in memory:
  // "my mum's letters" gives “mum’s”. The lookup uses the same words as the printed question, so
  // the character doesn't ask twice.
  const person = respondingCharacter.isSilent ? undefined : relativeOfPlayer.exec(text)?.[1]?.replace("'", '’');
  return person && !memory.mentioned(`Your ${person}?`) ? person : undefined;
}

export function answerStatement(draftReply: ReplyInProgress): MessagePartAnswer {
  const { parsedPart, respondingCharacter } = draftReply;
  // Only the verb is kept: "i panic a bit" becomes "You panic." Words ending in -ed, -ing or -ly
  // don't match.
  const verb = alone.exec(draftReply.part?.text ?? '')?.[1];
  if (verb && !draftReply.part?.isQuoted) return { text: `You ${verb}.` };
  const { talk, topic } = parsedPart;
  const isNameUnknown =
    narrationNameOf(respondingCharacter).startsWith('the ') ||
    !draftReply.memory.all.includes(narrationNameOf(respondingCharacter));
  // Love, fear and rest are answered whatever the kind of remark. Another topic counts only in a
  // greeting, while the character's name is still unknown to the reader.
  const answers =
    topic && (personal.has(topic) || (talk === 'greet' && isNameUnknown))
      ? respondingCharacter.asked?.[topic]
      : undefined;
  if (answers && !draftReply.isTold(answers)) return spoken(answers);
  const name = findToldName(draftReply);
  if (name) return spoken(`“${name},” says {who}.`);
  const hour = /\bgood (morning|evening|afternoon)\b/.exec(parsedPart.text)?.[1];
  if (talk === 'greet') return spoken(hour ? `“Good ${hour},” says {who}.` : '“Hello,” says {who}.');
  if (talk === 'bye') return spoken('“Goodbye,” says {who}.');
  const placeAnswer = talk === 'confused' ? respondingCharacter.asked?.here : undefined;
  if (placeAnswer && !draftReply.isTold(placeAnswer)) return spoken(draftReply.use(placeAnswer));
  if (talk === 'confused') return { text: recap(draftReply), isAnswer: true };
  const reactionKind = (talk && reactionKindOfRemark[talk]) ?? 'told';
  // An apology is pardoned here only if the story has no answer to it. Otherwise it falls through
  // to the lookup below, which accepts it because 'sorry' maps to 'kind'.
  if (talk === 'sorry' && !findStoryAnswer(draftReply))
    return spoken(
      shuffleBySeed(pardoning, draftReply.turn.storylineId).find(line => !draftReply.isTold(line)) ?? pardoning[0],
    );
  const own =
    reactionKind === 'told' || reactionKind === 'kind'
      ? (findStoryAnswer(draftReply) ?? findPrewrittenAnswer(draftReply, true))
      : undefined;
  if (own) {
    draftReply.isAnswered = true;
    return spoken(draftReply.use(own));
  }
  const person = findNewlyMentionedRelative(draftReply, draftReply.part?.text ?? '');
  if (person) return spoken(`“Your ${person}?” says {who}.`);
  const owned = reactionKind === 'told' || reactionKind === 'kind' ? reactToConfessionOrPromise(draftReply) : undefined;
  if (owned) return spoken(draftReply.use(owned));
  // The text can be undefined here, because the reaction lookup may find nothing.
  return { ...spoken(findReactionLine(draftReply, reactionKind)), isCommon: true };
}

export const recap = ({ scene, storyContext }: ReplyInProgress): string | undefined =>
  scene?.recap ?? storyContext.storyContent.recap;
