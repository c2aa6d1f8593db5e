import type { Ending } from '../../../world/story';
import type { Memory } from '../memory';
import { meaningIn } from '../reading';
import { goesTo, type Hour, isResting } from './hours';
import type { Deadline } from './outcomes';
import type { Stage } from './stages';

/** For as many replies a story stays where it is, when nobody goes on. */
const PATIENT = 6;
/** One thing follows another, so that an evening has room for all of them. */
const paceOf = (stages: readonly Stage[]) => Math.min(3, Math.max(1, Math.floor(15 / stages.length) - 1));
/** Whoever says these wants to hear what comes next. */
const eager =
  /^(?:ok(?:ay)?,? |so,? |and |wait,? )?(?:what (?:now|next|do we do(?: now)?|should (?:i|we) do(?: now)?|happens(?: now| next)?)|(?:and )?then(?: what)?|go on|continue|next|boring|i(?:'m| am) bored|i wait(?: and see)?|wait|nothing|let's go|ok(?:ay)?|yes|sure)[?.! ]*$/;
/** Something that happens where the story is already comes next. */
const SOON = 0;
/** By as many of its last letters what has been told is known again: whoever has done the first of it hears only the rest. */
export const MARK = 60;
/** Nobody plays an evening for longer without coming to its end. */
const LONGEST = 27;
/** And nobody wants to be at the end before. */
const SHORTEST = 9;
/** Whoever has to find out who did it needs longer. */
const SLEUTHING = 18;
/** Whoever is at the last place for as long has seen what there is. */
const SETTLED = 4;

/** "We walk on to the mill" goes there, and no further. */
const aiming = /\b(?:to|into|towards|up|down) (?:the|an?|my|his|her|your|our) \p{L}+/u;
const goingOn =
  /(?:^|[.!?] )(?:i|we|let's)(?: \p{L}+ly| all| both| just)? (?:(?:walk|go|carry|move|drive|ride|row|sail|travel|press|march|head|hurry) (?:on|further|along|ahead|onwards?)|continue|keep (?:going|walking|moving)|set off|head off|leave|follow (?:him|her|them|the (?:road|path|track)))\b|\b(?:onwards|next (?:place|stop|station))\b/u;
const arriving =
  /\b(?:go|walk|run|ride|drive|head|travel|get|come|arrive|reach|enter|climb|hurry|sail|row|make (?:it|our way|my way)|return|visit|step|follow|sleep|stay|rest|camp|spend|until|till|we're (?:in|at)|i'm (?:in|at)|to)\b/;

interface Course {
  /** Where the story comes to with this message. */
  next?: Stage;
  /** It is time for the last scene. */
  isLast: boolean;
  /** The last scene has to wait. */
  isEarly: boolean;
  /** It has been everywhere. */
  isThere: boolean;
  /** Its author has more to tell, step by step, before anything can end it. */
  isBusy: boolean;
  /** At least half of what its author has happen has happened. */
  isHalfway: boolean;
}

const plainly = (typed: string) => typed.toLowerCase().replaceAll('’', "'");

function isCalled({ hour, place, also = [], isThere, isNext, text: told }: Stage, typed: string): boolean {
  // "Day 4: the bonfire" is there for whoever goes to the bonfire.
  const [, what = ''] = /^\p{L}+ \d+: (?:the |an? )?(\p{L}+(?: \p{L}+)?)/u.exec(told) ?? [];
  if (hour)
    return (
      goesTo(hour, typed) ||
      (what !== '' && plainly(typed).includes(what) && arriving.test(plainly(typed)) && !/\?/.test(typed))
    );
  // "I walk on to the second milestone", where somebody sits.
  if (isThere || isNext) {
    const said = meaningIn(typed).words;
    return [...meaningIn(told).words].filter(word => word.length > 4 && said.has(word)).length > 1;
  }
  const name = place?.toLowerCase().replace(/^the /, '');
  const text = plainly(typed);
  return [name, ...also].some(one => one && text.includes(one)) && arriving.test(text) && !/\?/.test(text);
}

/** Friday night is followed by Saturday. */
const isOtherDay = (hour: Hour | undefined) => hour !== undefined && !/\b(?:evening|night)\b/.test(hour.name);

/** Where a story stands, and where the player’s message takes it: nothing comes before its time, and nobody waits for ever. */
export function courseOf(
  {
    stages,
    deadline,
    proofs,
    isBare,
  }: {
    stages: readonly Stage[];
    deadline?: Deadline;
    proofs: readonly string[];
    /** Nothing is written of it but how it ends. */
    isBare: boolean;
  },
  memory: Memory,
  typed: string,
): Course {
  const told = stages.findLastIndex(({ text }) => memory.mentioned(text.slice(-MARK)));
  const left = stages.slice(told + 1);
  const quiet = told < 0 ? memory.count : repliesSince(memory, stages[told]!.text);
  const text = plainly(typed);
  const isDue =
    deadline !== undefined &&
    (goesTo(deadline.hour, typed) ||
      // "I wait for the train", which is what comes then.
      (/\bwait(?:s|ing)? for\b/.test(text) &&
        [...meaningIn(text.split(/\bwait(?:s|ing)? for\b/)[1] ?? '').words].some(word =>
          meaningIn(deadline.told).words.has(word),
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

/** How many replies have followed the one that told something. */
function repliesSince(memory: Memory, text: string): number {
  const at = memory.all.lastIndexOf(text.slice(-MARK));
  const count = memory.repliesAfter(at);
  return at < 0 ? memory.count : count;
}

/** How things have to stand for an ending, and what it is. */
export interface Outcome {
  state: string;
  ending: Ending;
}

/** These stand in every sentence about how things are. */
const faint =
  /^(?:somebody|someone|one|truth|true|some|any|time|honest|thing|go|get|more|turn|place|good|end|much|become|still)$/;
/** As much of it has to have been said or told just now. */
const REACHED = 0.75;

/** A number on the player’s sheet that can come to an end of it. */
export interface Value {
  name: string;
  about: string;
  isLowest: boolean;
  isHighest: boolean;
}

const high = /\b(?:heavy|heavier|high|full|strong|much|many|most|hot|loud)\b/i;

/** "The pot gets too heavy" is for the sheet to say, and "somebody in Grout wants the pot" is not. */
const isByNumber = (state: string, values: readonly Value[]): boolean | undefined => {
  if (/\b(?:in|at|to) \p{Lu}/u.test(state)) return undefined;
  const said = meaningIn(state).words;
  const value =
    values.find(({ name }) => state.toLowerCase().includes(name.toLowerCase())) ??
    // "Nobody wants you any more", where a number says how many do.
    (/^(?:Nobody|No one|Nothing|You have no|There is no)\b/.test(state)
      ? values.find(({ about }) => [...meaningIn(about).words].some(word => !faint.test(word) && said.has(word)))
      : undefined);
  return value && (high.test(state) ? value.isHighest : value.isLowest);
};

/** How well the last words of a story say that things stand so. */
const shareOf = (state: string, lately: ReadonlySet<string>) => {
  const words = [...meaningIn(state).words].filter(word => !faint.test(word));
  return words.length < 2 ? 0 : words.filter(word => lately.has(word)).length / words.length;
};

/** The ending that the story has come to by what was done in it; when it has to end, the one that comes nearest. */
export function reachedIn(
  outcomes: readonly Outcome[],
  typed: string,
  lately: string,
  isLast: boolean,
  values: readonly Value[],
): Ending | undefined {
  const words = meaningIn(lately).words;
  const said = meaningIn(typed).words;
  const [best] = outcomes
    .map(({ state, ending }) => {
      const isSo = isByNumber(state, values);
      // It is the player who brings it about.
      const isTheirs =
        isLast || [...meaningIn(state).words].filter(word => !faint.test(word) && said.has(word)).length > 1;
      if (!isTheirs && isSo === undefined) return { ending, share: 0 };
      return { ending, share: isSo === undefined ? shareOf(state, words) : Number(isSo) };
    })
    .sort((a, b) => b.share - a.share);
  return best && (isLast || best.share >= REACHED) ? best.ending : undefined;
}
