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

export const reactToRefusal = (page: ReplyInProgress) => findReactionLine(page, 'refused');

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
function findToldName({ part, spelled, turn, memory }: ReplyInProgress): string | undefined {
  const text = part?.text ?? '';
  const other =
    /^(?:my|his|her|its|their|my \p{L}+'s) name(?:'s| is| was) (?!not\b|here\b|there\b)(\p{L}{2,20})$/u.exec(text)?.[1];
  const [, begins, own] = /^(i'm|i am|it's) (\p{L}{2,20})$/u.exec(text) ?? [];
  const isOwn = own !== undefined && turn.player.name.toLowerCase().split(' ').includes(own);
  const name = other ?? (isOwn || (begins !== "it's" && own && isFirstName(own)) ? own : undefined);
  const told = name && (spelled(name) ?? upperFirst(name));
  // If the story has already used the player's name, the characters know it.
  return told && !(isOwn && memory.mentioned(told)) ? told : undefined;
}

const relativeOfPlayer =
  /\bmy ((?:(?:little|big|older|younger|late|dead|poor|twin|own|ex) )?(?:brother|sister|mother|father|mum|mom|dad|son|daughter|wife|husband|gran|granny|grandmother|grandfather|grandad|grandpa|grandma|uncle|aunt|best friend|twin)s?(?:'s)?)(?![\p{L}'])/u;

export function findNewlyMentionedRelative({ memory, who }: ReplyInProgress, text: string): string | undefined {
  const person = who.isSilent ? undefined : relativeOfPlayer.exec(text)?.[1]?.replace("'", '’');
  return person && !memory.mentioned(`Your ${person}?`) ? person : undefined;
}

export function answerStatement(page: ReplyInProgress): MessagePartAnswer {
  const { reading, who } = page;
  const verb = alone.exec(page.part?.text ?? '')?.[1];
  if (verb && !page.part?.isQuoted) return { text: `You ${verb}.` };
  const { talk, topic } = reading;
  const isNameUnknown = narrationNameOf(who).startsWith('the ') || !page.memory.all.includes(narrationNameOf(who));
  const answers =
    topic && (personal.has(topic) || (talk === 'greet' && isNameUnknown)) ? who.asked?.[topic] : undefined;
  if (answers && !page.isTold(answers)) return spoken(answers);
  const name = findToldName(page);
  if (name) return spoken(`“${name},” says {who}.`);
  const hour = /\bgood (morning|evening|afternoon)\b/.exec(reading.text)?.[1];
  if (talk === 'greet') return spoken(hour ? `“Good ${hour},” says {who}.` : '“Hello,” says {who}.');
  if (talk === 'bye') return spoken('“Goodbye,” says {who}.');
  const here = talk === 'confused' ? who.asked?.here : undefined;
  if (here && !page.isTold(here)) return spoken(page.use(here));
  if (talk === 'confused') return { text: recap(page), isAnswer: true };
  const moment = (talk && reactionKindOfRemark[talk]) ?? 'told';
  if (talk === 'sorry' && !findStoryAnswer(page))
    return spoken(shuffleBySeed(pardoning, page.turn.storylineId).find(line => !page.isTold(line)) ?? pardoning[0]);
  const own =
    moment === 'told' || moment === 'kind' ? (findStoryAnswer(page) ?? findPrewrittenAnswer(page, true)) : undefined;
  if (own) {
    page.isAnswered = true;
    return spoken(page.use(own));
  }
  const person = findNewlyMentionedRelative(page, page.part?.text ?? '');
  if (person) return spoken(`“Your ${person}?” says {who}.`);
  const owned = moment === 'told' || moment === 'kind' ? reactToConfessionOrPromise(page) : undefined;
  if (owned) return spoken(page.use(owned));
  return { ...spoken(findReactionLine(page, moment)), isCommon: true };
}

export const recap = ({ scene, telling }: ReplyInProgress): string | undefined => scene?.recap ?? telling.tale.recap;
