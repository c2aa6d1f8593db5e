import { asWay, conditionIn, decisionIn, type Way } from './choices';
import type { Person } from './people';
import { addressing } from './player';
import { type Statement, statementsOf } from './statements';
import { isDirection, isSecret, sharedWith } from './telling';

/** One thing that a plot tells of, and how the story comes to it. */
export interface Beat extends Statement {
  /**
   * What happens is told in its order; a truth comes to light before the end, after whatever brings it there; what is so
   * all the time is only known.
   */
  kind: 'happens' | 'brings' | 'truth' | 'known';
  /** What the player has to do for it: "row out to the light". */
  when?: string;
}

/** What an author's plot has in it. */
export interface Plot {
  beats: Beat[];
  /** What the last scene begins with, and what can be decided in it. */
  finale: string;
  ways: Way[];
  goal?: string;
  premise?: string;
  /** What only concerns whoever tells the story: rules, moods, what must never be. */
  directions: string[];
}

const closing =
  /^(?:in the end|at the end|finally,? you (?:have|must|can)|the (?:story|game) ends|it (?:all )?ends)\b/i;
const ending = /\bend(?:ing|ings)?\b|finale|conclusion|climax/;
const ownEnding = /^(?:good|happy|bad|sad|true|secret|alternative|ending \S+|\S+ ending)/;
/** Headings below which something happens, whatever else is said there. */
export const isScene = (label = '') =>
  /^(?:floor|act|chapter|day|night|scene|part|stage|level|room|week|round|phase|event|episode|morning|evening|step|top|start|beginning|middle|first|second|third|then|later|next|encounter)\b/.test(
    label,
  );
const isPlace = (label = '') =>
  /^(?:setting|world|place|location|time|background|lore|context|premise|characters?|cast)\b/.test(label);

/** What is so when the story begins, and every day. */
const usual =
  /\b(?:every (?:day|week|night|morning|evening|\p{L}+day|year|month)|always|usually|often|most days|these days)\b/iu;
const aboutPlayer =
  /^(?:\p{L}[^,.]{0,40}, |\p{L}+ (?:of|being) [^,.]{0,40}? )?(?:you (?:are|’re|play|inherit|wake|live|work|just|recently|move|arrive|start|have (?:just |recently )?(?:been|moved|inherited|arrived|started|come|lost))|your \p{L}+ is)\b/iu;
const bringing =
  /\b(?:tells? you (?:everything|the truth|all|what happened)|confess(?:es)?|comes? clean|truth comes out|admits? (?:it|everything)|(?:find|learn|discover)s? (?:out )?the truth|opens? up|breaks? down and)\b/i;
const wanting =
  /\b(?:you (?:have to|must|need to|want to|are trying to|are here to)|your (?:goal|job|task|mission) is to|sent to) (.+?)\.?$/i;

/** How much of a sentence the opening has told already. */
const KNOWN = 0.6;

/** Takes a plot apart: what happens in it, what is kept back, how it may end, and what is none of the player's business. */
export function readPlot(written: string, opening: string, people: readonly Person[]): Plot {
  const address = addressing(people.map(({ short }) => short));
  const all = named(
    statementsOf(written).map(one => ({ ...one, text: address(one.text) })),
    people,
  );
  const plot: Plot = { beats: [], finale: '', ways: [], directions: [] };
  const { beats, ways, directions } = plot;
  for (const [i, one] of all.entries()) {
    const { text, label = '' } = one;
    const isEnd = ending.test(label) || closing.test(text);
    if (!isEnd && isDirection(text, label)) {
      directions.push(text);
      continue;
    }
    plot.premise ??= /\byou\b/i.test(text) || isPlace(label) ? text : undefined;
    const condition = conditionIn(text);
    const decision = condition ? undefined : decisionIn(text);
    if (decision && !ways.length && (isEnd || i >= all.length / 2)) {
      plot.finale = [plot.finale, decision.before].filter(Boolean).join(' ');
      ways.push(...decision.ways);
    } else if (condition && (isEnd || ways.length || /\bending\b/i.test(condition.follows))) {
      comesTo(ways, condition);
    } else if (isEnd && ownEnding.test(label)) ways.push({ do: '', outcome: [text], isGood: !/bad|sad/.test(label) });
    else if (isEnd) plot.finale = [plot.finale, text].filter(Boolean).join(' ');
    else {
      plot.goal ??= wanting.exec(text)?.[1] ?? (/goal|objective|mission|quest/.test(label) ? text : undefined);
      const isBegun = opening !== '' && !isScene(label) && sharedWith(text, opening) >= KNOWN;
      const isPremise = opening !== '' && aboutPlayer.test(text) && (one.block === all[0]!.block || i < all.length / 4);
      beats.push({
        ...one,
        text: condition ? `You ${condition.when}. ${condition.follows}` : text,
        when: condition?.when,
        kind:
          isPlace(label) || (usual.test(text) && !isScene(label) && i < all.length / 2)
            ? 'known'
            : bringing.test(text)
              ? 'brings'
              : isSecret(text, label) && !/^You\b/.test(text) && !isScene(label)
                ? 'truth'
                : isBegun || isPremise
                  ? 'known'
                  : 'happens',
      });
    }
  }
  plot.premise ??= all[0]?.text;
  return plot;
}

/** What comes of a decision belongs to it, whatever words it is told in. */
function comesTo(ways: Way[], { when, follows }: { when: string; follows: string }) {
  const way = asWay(when);
  const [known] = ways.map(one => ({ one, fit: sharedWith(way.do, one.do) })).sort((a, b) => b.fit - a.fit);
  const target = known && known.fit >= 0.5 ? known.one : way;
  if (target === way) ways.push(way);
  const [, kind] = /^(?:a |the |it’s a |you get the )?(happy|good|bad|sad|true|secret) ending\b/i.exec(follows) ?? [];
  if (kind) target.isGood = !/bad|sad/i.test(kind);
  else target.outcome.push(follows);
}

/** "It is lying" says who, once it stands alone. */
function named(statements: Statement[], people: readonly Person[]): Statement[] {
  let last: Person | undefined;
  return statements.map(one => {
    const own = people.filter(({ meant }) => meant.names.some(name => one.text.includes(name)));
    const [, pronoun = ''] = /^(He|She|It)(?= \p{Ll})/u.exec(one.text) ?? [];
    const isLast = last && !own.length && pronoun && last.meant.pronoun === pronoun.toLowerCase();
    if (own.length) last = own.length === 1 ? own[0] : undefined;
    return isLast ? { ...one, text: one.text.replace(pronoun, () => last!.short) } : one;
  });
}
