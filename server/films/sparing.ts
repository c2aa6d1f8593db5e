import { withoutCamera } from './moves';
import { partWith, type Unfilmed } from './refusing';
import { isSlight } from './slight';
import { joined, type Part, partsOf } from './steps';

/** A wish is filmed without what somebody does to their own collar or hair: the film is the same. */

/** Of two things that happen, both are needed. */
const LONG = 3;
/** With as many details lacking besides, it is another film. */
const DETAILS = 2;

export interface Spared {
  /** What is filmed, and what is missing in it, as it was typed. */
  told: string;
  missing: string;
  lacks: readonly string[];
}

const NAMING = /\b(?:an?|two|three|some|many|another) \p{L}/iu;
const MEANT = /\b(?:it|them|him|one|they|this|that)\b/i;
/** "Bakes a cake and eats it": nobody eats it who hasn't baked it. */
const isNeeded = ({ told }: Part, next?: Part) => next !== undefined && NAMING.test(told) && MEANT.test(next.told);

/** "Saves the penalty, slow motion": the film is slow all the same. */
function mannerIn(told: string) {
  const [own = '', ...others] = told.split(/, ?/);
  const isManner = (one: string) => !/\p{L}/u.test(withoutCamera(`, ${one}`));
  return { own: [own, ...others.filter(one => !isManner(one))].join(', '), manner: others.filter(isManner) };
}

export async function sparedFrom(
  text: string,
  { what }: Unfilmed,
  judge: (wish: string) => Promise<readonly string[] | undefined>,
): Promise<Spared | undefined> {
  const parts = partsOf(text);
  const at = parts.length > 1 ? partWith(parts, what) : -1;
  const part = parts[at];
  if (!part || isNeeded(part, parts[at + 1])) return undefined;
  if (!isSlight(part.told) || at === 0 || parts.length < LONG) return undefined;
  const { own, manner } = mannerIn(part.told);
  const rest = parts.flatMap((one, i) =>
    // Whoever went on there did something before.
    i === at
      ? []
      : i === at + 1 && one.isSame && !part.isSame && !/^(?:s?he|they) /i.test(one.told)
        ? { ...one, told: one.whole }
        : one,
  );
  const told = [joined(rest), ...manner].join(', ');
  const lacks = await judge(told);
  return lacks && lacks.length < DETAILS ? { told, missing: `“${own}”`, lacks } : undefined;
}
