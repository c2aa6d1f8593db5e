/*
 * Builds the closing scene of a written story together with the endings it can lead to. endOf
 * first settles on one list of ways, filling it up from the goal or from the first person when the
 * author gives too few. It then maps that list twice: to the endings, and to the options that
 * point at them by index. The small helpers turn the author's instructions into titles, sentences
 * and past tense. Where there are people, the first of them reacts in each ending.
 */
import { pastOf } from '../../language/inflect';
import type { Ending, Option, Scene } from '../../world/story';
import { refusalOf, type Way } from './choices';
import type { Person } from './people';

interface End {
  /** What the last scene begins with, in the author's words. */
  finale: string;
  ways: readonly Way[];
  /** What the player has been after. */
  goal?: string;
  people: readonly Person[];
  keysOf: (text: string) => string;
}

/**
 * A capital goes only when a small letter follows, so "Stay." becomes "stay." while "I" and "TV"
 * keep theirs.
 */
const lower = (text: string) => text.replace(/^\p{Lu}(?=\p{Ll})/u, letter => letter.toLowerCase());
const upper = (text: string) => text.replace(/^\p{Ll}/u, letter => letter.toUpperCase());
const closed = (text: string) => (/[.!?…”]$/.test(text) ? text : `${text}.`);

const small = /^(?:the|a|an|of|to|in|into|on|at|it|and|for|with|from|your|his|her|their)$/;
/**
 * "Light the lamp and call them." gives "Light the Lamp": only the first clause counts, and six
 * words of it at most.
 */
const titled = (text: string) =>
  text
    .replace(/[.“”]/g, '')
    .split(/,| and | or /)[0]!
    .split(' ')
    .slice(0, 6)
    .map((word, i) => (i && small.test(word) ? word : upper(word)))
    .join(' ');

/** "Light the lamp and call them." as it was done: "You lit the lamp and called them." */
function done(way: string): string {
  if (/^Do not /.test(way)) return `You did not ${way.slice(7)}`;
  const verb = (word: string) => pastOf(word.toLowerCase());
  // Later words count as verbs only after a comma or "and" and before a word such as "the" or
  // "them", so "Take the bread and butter." leaves "butter" alone.
  return `You ${way
    .replace(/^\p{L}+/u, verb)
    .replace(
      /(?<=(?:,| and|, and) )(\p{Ll}{2,})(?= (?:the|a|an|it|him|her|them|your|his|their|to|for|with|back|away|home)\b)/gu,
      verb,
    )}`;
}

/** How people take an ending that their author has left open. */
const takes = {
  good: [
    '{a} says nothing for a moment. Then {a} nods, slowly, like somebody who has been waiting for this longer than they knew.',
    'It takes a while until {a} can say anything. “Thank you,” says {a}, and it is plain for what.',
    '{a} looks at you as if for the first time. Whatever comes now, you have done this, and {a} was there.',
  ],
  sad: [
    '{a} does not try to stop you. After a while there is nothing left to say, and both of you know it.',
    '“I understand,” says {a}, and perhaps it is even true. Neither of you says goodbye.',
    '{a} turns away first. It is quieter than you thought it would be.',
  ],
  alone: [
    'It is done, and nobody can take it back. You stay a moment longer than you need to.',
    'You do not look back. There is nobody there who would have waved.',
  ],
};

/** Nobody calls that a happy end. */
const bad =
  /\b(?:you (?:die|lose|are (?:killed|caught|arrested|trapped))|dies|dead|kills? you|hangs? you|destroyed|is lost|too late|alone|forever gone|never (?:see|speak|come))\b/i;

/** The last scene: what the plot has been going to, and the ways that it leaves. */
export function endOf({ finale, ways, goal, people, keysOf }: End): { scene: Scene; endings: Ending[] } {
  const [first] = people;
  const open = [...ways];
  // A single way would be no choice, so its refusal joins it.
  if (open.length === 1 && open[0]!.do) open.push(refusalOf(open[0]!));
  if (!open.length && goal)
    open.push({ do: closed(upper(goal)), outcome: [], isGood: true }, { do: 'Let it go.', outcome: [], isGood: false });
  if (!open.length)
    open.push(
      { do: first ? `Stay with ${first.short}.` : 'Stay.', outcome: [], isGood: true },
      { do: first ? `Say goodbye to ${first.short}.` : 'Leave.', outcome: [], isGood: false },
    );
  const lead = upper(finale.replace(/^(?:(?:in|at) the end|finally|eventually),? /i, '').replace(/[.,]$/, ''));
  const waits = first ? `${first.short} looks at you, and waits. It is up to you now.` : 'It is up to you now.';
  const text = lead ? closed(lead) : waits;
  const endings = open.map((way, i): Ending => {
    const outcome = way.outcome.map(one => closed(upper(one))).join(' ');
    const isBad = bad.test(outcome);
    // The author's own verdict comes first, then the wording of the outcome; with neither, only
    // the first way counts as good.
    const isGood = way.isGood ?? (outcome ? !isBad : i === 0);
    const takings = first ? takes[isGood ? 'good' : 'sad'] : takes.alone;
    // A function as replacement keeps a "$" in a name from being read as a pattern.
    const taken = takings[i % takings.length]!.replaceAll('{a}', () => first?.short ?? '');
    return {
      type: isGood ? 'happy' : isBad ? 'tragic' : 'bittersweet',
      title: titled(way.do || way.outcome[0]!),
      text: [outcome, taken].filter(Boolean).join('\n\n'),
      epilogue: way.do
        ? `${done(way.do)} ${isGood ? 'You never wished it otherwise.' : 'You still think of it.'}`
        : outcome,
    };
  });
  return {
    endings,
    scene: {
      name: 'end',
      recap: text,
      text,
      ask: open.map((way, ending): Option => {
        // The index fits the endings above because both are mapped from the same list in the same
        // order; neither may be filtered or sorted alone.
        const does = way.do || closed(titled(way.outcome[0]!));
        return { do: does, on: keysOf(does), so: `You ${lower(does)}`, ending };
      }),
    },
  };
}
