import type { SampleStoryEnding } from '../../../world/story';
import type { Memory } from '../memory';
import { findPhraseMeaning } from '../reading';
import type { Deadline } from './listedEndings';
import type { StoryStage } from './stages';
import { isMessageGoingToTime, isResting, type StoryTime } from './storyTimes';

/** Number of replies without progress before the story continues by itself. */
const PATIENT = 6;
/** Returns the replies per stage, so that all stages fit into one session. */
const paceOf = (stages: readonly StoryStage[]) => Math.min(3, Math.max(1, Math.floor(15 / stages.length) - 1));
/** Messages of players who want the next scene. */
const eager =
  /^(?:ok(?:ay)?,? |so,? |and |wait,? )?(?:what (?:now|next|do we do(?: now)?|should (?:i|we) do(?: now)?|happens(?: now| next)?)|(?:and )?then(?: what)?|go on|continue|next|boring|i(?:'m| am) bored|i wait(?: and see)?|wait|nothing|let's go|ok(?:ay)?|yes|sure)[?.! ]*$/;
/** Waiting time, in replies, for an event at the current place. */
const SOON = 0;
/** A told text is recognized by this many of its last characters, since its beginning may have been left out. */
export const TOLD_TEXT_TAIL_LENGTH = 60;
/** Maximum number of replies before the ending. */
const LONGEST = 27;
/** Minimum number of replies before the ending. */
const SHORTEST = 9;
/** Minimum number of replies before the ending of a story in which the player has to find a culprit. */
const SLEUTHING = 18;
/** Replies at the last place before the ending may begin. */
const SETTLED = 4;

/** "We walk on to the mill" goes only to the mill, not further. */
const aiming = /\b(?:to|into|towards|up|down) (?:the|an?|my|his|her|your|our) \p{L}+/u;
const goingOn =
  /(?:^|[.!?] )(?:i|we|let's)(?: \p{L}+ly| all| both| just)? (?:(?:walk|go|carry|move|drive|ride|row|sail|travel|press|march|head|hurry) (?:on|further|along|ahead|onwards?)|continue|keep (?:going|walking|moving)|set off|head off|leave|follow (?:him|her|them|the (?:road|path|track)))\b|\b(?:onwards|next (?:place|stop|station))\b/u;
const arriving =
  /\b(?:go|walk|run|ride|drive|head|travel|get|come|arrive|reach|enter|climb|hurry|sail|row|make (?:it|our way|my way)|return|visit|step|follow|sleep|stay|rest|camp|spend|until|till|we're (?:in|at)|i'm (?:in|at)|to)\b/;

interface Course {
  /** The stage that begins with this message. */
  next?: StoryStage;
  isLast: boolean;
  /** The last scene has to wait. */
  isEarly: boolean;
  /** All stages have been told. */
  isThere: boolean;
  /** The author has planned more steps before the ending. */
  isBusy: boolean;
  /** At least half of the planned events have happened. */
  isHalfway: boolean;
}

const plainly = (typed: string) => typed.toLowerCase().replaceAll('’', "'");

function isCalled({ hour, place, also = [], isThere, isNext, text: told }: StoryStage, typed: string): boolean {
  // "Day 4: the bonfire" also begins when the player goes to the bonfire.
  const [, what = ''] = /^\p{L}+ \d+: (?:the |an? )?(\p{L}+(?: \p{L}+)?)/u.exec(told) ?? [];
  if (hour)
    return (
      isMessageGoingToTime(hour, typed) ||
      (what !== '' && plainly(typed).includes(what) && arriving.test(plainly(typed)) && !/\?/.test(typed))
    );
  // Going to a thing mentioned in the stage begins it too: "I walk on to the second milestone".
  if (isThere || isNext) {
    const said = findPhraseMeaning(typed).words;
    return [...findPhraseMeaning(told).words].filter(word => word.length > 4 && said.has(word)).length > 1;
  }
  const name = place?.toLowerCase().replace(/^the /, '');
  const text = plainly(typed);
  return [name, ...also].some(one => one && text.includes(one)) && arriving.test(text) && !/\?/.test(text);
}

/** After an evening or night the next day begins. */
const isOtherDay = (hour: StoryTime | undefined) => hour !== undefined && !/\b(?:evening|night)\b/.test(hour.name);

/**
 * Determines the current stage and where the player’s message leads. Stages are neither skipped nor delayed forever.
 */
export function findCurrentStage(
  {
    stages,
    deadline,
    proofs,
    isBare,
  }: {
    stages: readonly StoryStage[];
    deadline?: Deadline;
    proofs: readonly string[];
    /** The author has written only endings. */
    isBare: boolean;
  },
  memory: Memory,
  typed: string,
): Course {
  const told = stages.findLastIndex(({ text }) => memory.mentioned(text.slice(-TOLD_TEXT_TAIL_LENGTH)));
  const left = stages.slice(told + 1);
  const quiet = told < 0 ? memory.count : repliesSince(memory, stages[told]!.text);
  const text = plainly(typed);
  const isDue =
    deadline !== undefined &&
    (isMessageGoingToTime(deadline.hour, typed) ||
      // "I wait for the train" continues to its arrival.
      (/\bwait(?:s|ing)? for\b/.test(text) &&
        [...findPhraseMeaning(text.split(/\bwait(?:s|ing)? for\b/)[1] ?? '').words].some(word =>
          findPhraseMeaning(deadline.told).words.has(word),
        )) ||
      (!left.length && isResting(typed) && isOtherDay(deadline.hour)));
  const isLate = memory.count >= (isBare && deadline ? SHORTEST : LONGEST);
  if (isDue || isLate) return { isLast: true, isEarly: false, isThere: true, isBusy: false, isHalfway: true };
  const [first] = left;
  const next =
    left.find((stage, i) => (!i || !stage.isNext) && isCalled(stage, typed)) ??
    (first?.isNext && (!typed || eager.test(text)) ? first : undefined) ??
    (first &&
    (((first.hour || first.place) && isResting(typed)) ||
      (first.place && !first.isThere && goingOn.test(text) && !aiming.test(text)))
      ? first
      : undefined) ??
    (first && quiet >= (first.isThere ? SOON : first.isNext ? paceOf(stages) : PATIENT) ? first : undefined);
  const isOver = !left.length && stages.length > 0 && quiet >= (stages.at(-1)!.isNext ? paceOf(stages) : SETTLED);
  const isBusy = left.some(({ isNext }) => isNext);
  return {
    next,
    isLast: isOver,
    isBusy,
    isHalfway: left.length <= stages.length / 2,
    isEarly:
      typed !== '' &&
      (left.length > 0 ||
        (stages.at(-1)?.isNext === true && !isOver) ||
        deadline !== undefined ||
        memory.count < (proofs.length ? SLEUTHING : SHORTEST)),
    isThere: !left.length,
  };
}

/** Returns the number of replies since the text was told. */
function repliesSince(memory: Memory, text: string): number {
  const at = memory.all.lastIndexOf(text.slice(-TOLD_TEXT_TAIL_LENGTH));
  const count = memory.repliesAfter(at);
  return at < 0 ? memory.count : count;
}

/** An ending and the condition for it. */
export interface ConditionalEnding {
  state: string;
  ending: SampleStoryEnding;
}

/** Words that occur in most conditions and don't distinguish them. */
const faint =
  /^(?:somebody|someone|one|truth|true|some|any|time|honest|thing|go|get|more|turn|place|good|end|much|become|still)$/;
/** Minimum share of the condition's words in the newest text. */
const REACHED = 0.75;

/** A numeric stat that can trigger an ending. */
export interface EndingStat {
  name: string;
  about: string;
  isLowest: boolean;
  isHighest: boolean;
}

const high = /\b(?:heavy|heavier|high|full|strong|much|many|most|hot|loud)\b/i;

/** "The pot gets too heavy" depends on a stat; "somebody in Grout wants the pot" doesn't. */
const isByNumber = (state: string, values: readonly EndingStat[]): boolean | undefined => {
  if (/\b(?:in|at|to) \p{Lu}/u.test(state)) return undefined;
  const said = findPhraseMeaning(state).words;
  const value =
    values.find(({ name }) => state.toLowerCase().includes(name.toLowerCase())) ??
    // "Nobody wants you any more" depends on a stat that counts these people.
    (/^(?:Nobody|No one|Nothing|You have no|There is no)\b/.test(state)
      ? values.find(({ about }) =>
          [...findPhraseMeaning(about).words].some(word => !faint.test(word) && said.has(word)),
        )
      : undefined);
  return value && (high.test(state) ? value.isHighest : value.isLowest);
};

/** Returns the share of the condition's words that occur in the newest text. */
const shareOf = (state: string, lately: ReadonlySet<string>) => {
  const words = [...findPhraseMeaning(state).words].filter(word => !faint.test(word));
  return words.length < 2 ? 0 : words.filter(word => lately.has(word)).length / words.length;
};

/** Returns the ending whose condition is met. If the story has to end, returns the closest one. */
export function findReachedEnding(
  outcomes: readonly ConditionalEnding[],
  typed: string,
  lately: string,
  isLast: boolean,
  values: readonly EndingStat[],
): SampleStoryEnding | undefined {
  const words = findPhraseMeaning(lately).words;
  const said = findPhraseMeaning(typed).words;
  const [best] = outcomes
    .map(({ state, ending }) => {
      const isSo = isByNumber(state, values);
      // The player's own message has to bring it about.
      const isTheirs =
        isLast || [...findPhraseMeaning(state).words].filter(word => !faint.test(word) && said.has(word)).length > 1;
      if (!isTheirs && isSo === undefined) return { ending, share: 0 };
      return { ending, share: isSo === undefined ? shareOf(state, words) : Number(isSo) };
    })
    .sort((a, b) => b.share - a.share);
  return best && (isLast || best.share >= REACHED) ? best.ending : undefined;
}
