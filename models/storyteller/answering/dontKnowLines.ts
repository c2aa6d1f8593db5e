/*
 * Picks the lines with which a character admits to not knowing an answer, worded to suit the
 * question. The question text is stripped of its closing punctuation, sorted into one of the keys
 * of the table by its wording, and the list under that key is shuffled by the storyline and cut
 * short. The lines still contain {who}, so whoever uses them has to fill in the speaker.
 */
import { shuffleBySeed } from '../inventedAnswers';
import { findExpectedAnswerKind } from '../reading/questions';
import type { ReplyInProgress } from '../replyInProgress';

/** Ways to say "I don't know", by the kind of question. */
const answers = {
  who: [
    '“I couldn’t tell you who,” says {who}.',
    '“Who?” says {who}, and thinks about it. “No. I’d only be guessing.”',
    '“I’d like to know that myself,” says {who}. “I’ve had my suspicions.”',
    '“I’ve no name for you,” says {who}. “I wish that I had.”',
    '“Nobody has told me who,” says {who}.',
  ],
  where: [
    '“If I knew where,” says {who}, “I’d have said.”',
    '“Where?” says {who}, and looks round, as if it might be here. “I couldn’t tell you.”',
    '“I’ve never been sure where,” says {who}.',
    '“I don’t know where,” says {who}. “I know of several places where it isn’t.”',
  ],
  when: [
    '“I couldn’t tell you when,” says {who}.',
    '“When?” says {who}. “I’ve not been counting. I ought to have.”',
    '“Nobody has told me when,” says {who}.',
    '“I don’t know when,” says {who}. “Soon is only a guess.”',
  ],
  why: [
    '“I’ve never found out why,” says {who}.',
    '“There’ll be a reason,” says {who}. “I haven’t met it.”',
    '“Why?” says {who}, and is quiet for a bit. “I used to think that I knew.”',
    '“I don’t know why,” says {who}. “I’ve asked, too.”',
  ],
  how: [
    '“I wouldn’t know how,” says {who}.',
    '“How?” says {who}. “I’ve no idea. I was hoping that you had.”',
    '“However it’s done,” says {who}, “nobody has explained it to me.”',
    '“I don’t know how,” says {who}. “Not yet.”',
  ],
  howMuch: [
    '“I couldn’t put a number on it,” says {who}.',
    '“I lost count,” says {who}. “I may never have had it.”',
    '“You’d want somebody with a pencil for that,” says {who}.',
    '“I don’t know,” says {who}. “More than I’d like.”',
  ],
  what: [
    '“I couldn’t tell you what,” says {who}.',
    '“That’s one of the things that I don’t know,” says {who}. “There are several.”',
    '“I’ve wondered about that,” says {who}. “I’ve not got any further.”',
    '“I don’t know,” says {who}. “I’d tell you if I did.”',
    '“I’ve no idea,” says {who}, “and I’ve looked for one.”',
  ],
  yours: [
    '“Nobody has ever asked me that,” says {who}. “I’d have to think.”',
    '“I’d have to think,” says {who}, and does, and does not say what came of it.',
    '“You’ll laugh,” says {who}, and does not say it.',
    '“I’d rather not say,” says {who}. “Ask me something smaller.”',
  ],
  which: [
    '“I couldn’t tell you which,” says {who}.',
    '“Which?” says {who}, and looks from one to the next. “I’ve never been sure.”',
    '“I don’t know which,” says {who}. “I’d try them in order.”',
  ],
  about: ['“There’s not much that I could tell you about that,” says {who}.', '“I’d only get it wrong,” says {who}.'],
} satisfies Record<string, readonly string[]>;

/**
 * The order of the tests decides where several match: "how long have you been here" is howMuch
 * although "have you" would also make it yours. The patterns know only lower-case words.
 */
function kindOf(text: string): keyof typeof answers {
  if (/\bhow (?:many|much|long|far|old|often|big|high|deep|heavy)\b/.test(text)) return 'howMuch';
  // Questions about the character's own life or will go here even if they ask for a place or a
  // reason: "where is your brother" is yours, not where, and so is "do you know where it is".
  if (
    /\b(?:do|did|are|were|have|would|will|can|could) you\b|^(?:how|when|where|why)\b.*\byour (?:own )?(?:mother|father|mum|dad|brother|sister|son|daughter|wife|husband|child|children|family|parents)\b|^what(?:'s| is| was| are| were) your\b/.test(
      text,
    )
  )
    return 'yours';
  // At most one word may stand between "ask" and "which": "i ask him which door" matches, "i ask
  // the king which door" goes on to the general test.
  if (/^(?:i )?(?:ask (?:\S+ )?)?which\b/.test(text)) return 'which';
  const ask = findExpectedAnswerKind(text);
  // The table has no lists for whether and said, so these share the what lines with unrecognised
  // questions.
  return ask === undefined || ask === 'whether' || ask === 'said' ? 'what' : ask;
}

/** Each story uses only this many of the answers, so that stories differ. */
const FEW = 3;

/**
 * Shuffling has to come before the cut, or every story would get the first three lines. Of the
 * five who lines three remain; which has just three, so only their order can vary, and about
 * returns its two. The lookbehind lets a match begin only at the start of a run of punctuation,
 * which spares long runs repeated scanning.
 */
export const getDontKnowLines = ({ turn }: ReplyInProgress, text: string): readonly string[] =>
  shuffleBySeed(answers[kindOf(text.replace(/(?<![?!., ])[?!., ]+$/, ''))], turn.storylineId).slice(0, FEW);
