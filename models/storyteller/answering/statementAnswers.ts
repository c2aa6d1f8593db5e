import type { CommonActionKind, CommonQuestionTopic, PlayerMessageKind } from '../../../world/story';
import { isFirstName } from '../../language/firstNames';
import { upperFirst } from '../../language/pronouns';
import { shuffleBySeed } from '../inventedAnswers';
import { narrationNameOf } from '../names';
import { findPrewrittenAnswer } from '../prewrittenAnswers';
import { findPrewrittenLineByMeaning } from '../prewrittenLines';
import type { ReplyInProgress } from '../replyInProgress';
import { findStoryAnswer } from '../storyAnswers';
import { reactToConfessionOrPromise } from './confessions';
import { findReactionLine, type MessagePartAnswer } from './reactions';
import { findGenericStatementReaction } from './statementReaction';

export const reactToRefusal = (page: ReplyInProgress) => findReactionLine(page, 'refused');

/** Groups remarks by their effect on the listener. */
const heardAs: Partial<Record<PlayerMessageKind, CommonActionKind>> = {
  thank: 'kind',
  sorry: 'kind',
  praise: 'kind',
  wow: 'kind',
  insult: 'rude',
  crude: 'rude',
  threat: 'rude',
  refuse: 'refused',
  doubt: 'refused',
};

const personal = new Set<CommonQuestionTopic>(['love', 'fear', 'rest']);

/** Short unknown verbs, such as "I panic", count as actions. */
const alone =
  /^i ((?!am|was|know|agree|promise|think|guess|see|understand|feel|mean|quit|do|did|can|will|have)\p{Ll}{3,}(?<!ed|ing|ly))(?: (?:a bit|a little|so much|again))?$/u;

const pardoning = [
  '“It’s all right,” says {who}.',
  '“Don’t be,” says {who}. “I’d have done the same.”',
  '“What for?” says {who}, who knows what for, and has let it go.',
  '“That’s all right,” says {who}. “It’s been that sort of day.”',
  '“You’ve said it now,” says {who}. “It’s gone.”',
  '“No harm done,” says {who}, and looks, to be sure.',
  '“I’ve forgotten it,” says {who}. “What was it?”',
  '“So am I,” says {who}. “I don’t know what about. One catches it.”',
  '“It happens,” says {who}. “It happens chiefly to *me*.”',
  '“Never mind,” says {who}, and means it.',
  '“That’s more than most people manage,” says {who}.',
];

const meeting = [
  '“{name},” says {who}. “Hello.”',
  '“{name},” says {who}, to hear how it goes. “Yes. I can remember that.”',
  '“I’m glad that it’s somebody,” says {who}. “{name}. Good.”',
  '“{name},” says {who}, and nods. “It’s better with a name on.”',
];

/** Recognizes an introduction such as "I’m Robin", but not "It’s summer" or "It’s Finn!" */
function introduced({ part, spelled, turn }: ReplyInProgress): string | undefined {
  const [, begins, name] = /^(i'm|i am|it's) (\p{L}{2,20})$/u.exec(part?.text ?? '') ?? [];
  if (!name) return undefined;
  const isOwn = turn.player.name.toLowerCase().split(' ').includes(name);
  return isOwn || (begins !== "it's" && isFirstName(name)) ? (spelled(name) ?? upperFirst(name)) : undefined;
}

export function answerStatement(page: ReplyInProgress): MessagePartAnswer {
  const { reading, who } = page;
  const verb = alone.exec(page.part?.text ?? '')?.[1];
  if (verb && !page.part?.isQuoted) return { text: `You ${verb}.` };
  const { talk, topic } = reading;
  const spoken = (text: string | undefined): MessagePartAnswer => ({ text, isSpoken: true, isAnswer: true });
  // A character whose name is already known doesn't introduce themselves again.
  const isNew = narrationNameOf(who).startsWith('the ') || !page.memory.all.includes(narrationNameOf(who));
  const answers = topic && (personal.has(topic) || (talk === 'greet' && isNew)) ? who.asked?.[topic] : undefined;
  if (answers && !page.isTold(answers)) return spoken(answers);
  const name = introduced(page);
  if (name) {
    const line = shuffleBySeed(meeting, page.turn.storylineId).find(one => !page.isTold(one)) ?? meeting[0]!;
    return spoken(line.replace('{name}', () => name));
  }
  // "My name is in here!" gives no name.
  if (talk === 'name' && reading.slots.said && !/^(?:in|on|at|not|here|there|the)$/i.test(reading.slots.said))
    return spoken(`“${reading.slots.said},” says {who}. “Hello.”`);
  const hour = /\bgood (morning|evening|afternoon)\b/.exec(reading.text)?.[1];
  if (talk === 'greet') return spoken(hour ? `“Good ${hour},” says {who}.` : '“Hello,” says {who}.');
  if (talk === 'bye') return spoken('“Goodbye,” says {who}.');
  const here = talk === 'confused' ? who.asked?.here : undefined;
  if (here && !page.isTold(here)) return spoken(page.use(here));
  if (talk === 'confused') return { text: recap(page), isAnswer: true };
  const moment = (talk && heardAs[talk]) ?? 'told';
  const { lore } = page.telling;
  // In "I’m sorry. What was he like?" only the question needs an answer.
  if (talk === 'sorry' && lore && page.heard.some(({ part }) => part.isQuestion)) return {};
  const pardon = talk === 'sorry' ? lore?.remarks(page) : undefined;
  if (pardon) return spoken(page.use(pardon));
  if (talk === 'sorry' && !findStoryAnswer(page))
    return spoken(shuffleBySeed(pardoning, page.turn.storylineId).find(line => !page.isTold(line)) ?? pardoning[0]);
  // An accusation such as "You're lying" can make a character reveal something.
  const isPressing = lore !== undefined && talk === 'doubt';
  const own =
    moment === 'told' || moment === 'kind' || isPressing
      ? (findStoryAnswer(page) ?? findPrewrittenAnswer(page, true))
      : undefined;
  if (own) {
    page.isAnswered = true;
    return spoken(page.use(own));
  }
  const meant = page.part && findPrewrittenLineByMeaning(page, page.part);
  if (meant) {
    page.isAnswered = true;
    return spoken(page.use(meant));
  }
  const owned = moment === 'told' || moment === 'kind' ? reactToConfessionOrPromise(page) : undefined;
  if (owned) return spoken(page.use(owned));
  const heed =
    moment === 'told' || moment === 'kind' || moment === 'rude' ? findGenericStatementReaction(page) : undefined;
  if (heed) return spoken(page.use(heed));
  const heard = (moment === 'told' ? lore?.remarks(page) : undefined) ?? findReactionLine(page, moment);
  // The fallback repeats the remark as a question: "Is she?"
  return {
    ...spoken(heard ?? (reading.slots.echo ? '“{Echo}?” says {who}.' : undefined)),
    isCommon: moment === 'told',
  };
}

/** The summary for players who have lost track of the story. */
export const recap = ({ scene, telling }: ReplyInProgress): string | undefined => scene?.recap ?? telling.tale.recap;
