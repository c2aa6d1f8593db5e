import { upperFirst } from '../../language/pronouns';
import { baseFormOfPresentVerb } from './grammaticalPerson';
import { isEventHeading } from './headings';
import { createOptionFromCondition, decisionIn, type PlotOption, splitCondition } from './plotOptions';
import { isStatLimitRule, isStorytellerInstruction } from './statementKinds';
import type { Statement } from './statements';

const ofEnds = /\bend(?:s|ings?)?\b|\bget out\b|\boutcomes?\b/;
/** Conditions in the last part of a plot, from this share on, are endings. */
const LATE = 0.5;

/** "If you run out of the door you come in again" has no effect, so it is no ending. */
const inVain = /\byou (?:\p{L}+ ){0,3}(?:again|back)\b(?! home\b)|\bnothing happens\b/iu;
/** Verbs that describe a situation, not an action of the player. */
const standing =
  /^(?:don’t|do not|fail|can’t|cannot|are|have|win|lose|die|succeed|survive|fall|run out(?! of the)|get caught|know|want)\b/;
const isOther = /\b(?:any|some)(?:thing|one|body) else\b|\b(?:the )?wrong (?:one|person|man|woman)\b/;

const proven = /,? (?:and|if you) (?:also )?(?:have|can show|find|found) [^,.]*\b(?:clues?|proofs?|evidence)\b.*$/;

/** Reduces a condition to its action: "Bring Posy her doll, which lies in the well". */
const deedIn = (when: string) =>
  when
    // Examples: "Accuse Leo and have two clues", "accuse the wrong person"
    .replace(proven, '')
    .replace(/^(\p{L}+) the wrong (?:person|one|man|woman)\b.*$/u, '$1 somebody else')
    .replace(/,? (?:which|who|that (?:is|was|lies|has)) .+$/, '')
    .replace(/^(?:decide|choose|manage|try|want) to /, '')
    .replace(/\bany(thing|one|body) else\b/, 'some$1 else');

/**
 * Another character decides, so the player can only give advice: "Grandpa has to decide if he forgives him. If he does,
 * he disappears. If not, he stays."
 */
function othersIn(all: readonly Statement[]): { ways: PlotOption[]; used: ReadonlySet<Statement> } | undefined {
  for (const [i, one] of all.entries()) {
    const [, who = '', verb = '', rest = ''] =
      /(?:^|, )((?:\p{Lu}\p{L}+|The \p{L}+)(?: \p{Lu}\p{L}+)?) (?:has to|must|will|can) (?:decide|choose) (?:if|whether) (?:he|she|they|it) (?:will |should |can )?(\p{Ll}+)([^.]*)\.$/u.exec(
        one.text,
      ) ?? [];
    const [yes, no] = [all[i + 1], all[i + 2]];
    const happy = yes && /^If (?:he|she|they|it) (?:does|do|will)(?: so)?,? (.+)$/.exec(yes.text)?.[1];
    const sad =
      no && /^(?:If not|Otherwise|If (?:he|she|they|it) (?:doesn’t|does not|don’t|refuses)),? (.+)$/.exec(no.text)?.[1];
    if (!verb || !happy || !sad) continue;
    const does = `${baseFormOfPresentVerb(verb)}${rest}`;
    const told = (text: string) => upperFirst(text).replace(/^(?:He|She|They|It)\b/, () => who);
    return {
      ways: [
        {
          do: `Ask ${who} to ${does}.`,
          on: `${does}|${baseFormOfPresentVerb(verb)}`,
          outcome: [told(happy)],
          isGood: true,
        },
        {
          do: `Tell ${who} not to ${does}.`,
          on: `never ${does}|do not ${does}|don't ${does}`,
          outcome: [told(sad)],
          isGood: false,
        },
      ],
      used: new Set([one, yes, no]),
    };
  }
  return undefined;
}

const offered = /^(?:Or |Otherwise,? |And )?(?:else )?you (?:can|could|may) (?:also |either |just )?(\p{Ll}+ .+)$/iu;

/** Example: "You can bring him to her. Or you can let him go. Both is fine." */
function offersIn(all: readonly Statement[]): { ways: PlotOption[]; used: ReadonlySet<Statement> } | undefined {
  const from = all.findLastIndex((one, i) => offered.test(one.text) && !offered.test(all[i - 1]?.text ?? ''));
  const rest = all.slice(Math.max(from, 0));
  const count = rest.findIndex(({ text }) => !offered.test(text));
  const offers = count < 0 ? rest : rest.slice(0, count);
  if (from < all.length * LATE || offers.length < 2 || rest.length > offers.length + 1) return undefined;
  return {
    ways: offers.map(({ text }) => createOptionFromCondition(offered.exec(text)![1]!)),
    used: new Set(rest.filter(({ text }, i) => i < offers.length || /^(?:Both|All|Either|Every)\b/.test(text))),
  };
}

/** Returns the player's options at the end of a plot, each with its outcome. */
export function findFinalOptions(all: readonly Statement[]): { ways: PlotOption[]; used: ReadonlySet<Statement> } {
  const none = { ways: [], used: new Set<Statement>() };
  const others = othersIn(all) ?? offersIn(all);
  if (others) return others;
  const isLast = (one: Statement, i: number) =>
    ofEnds.test(one.label ?? '') || ((!one.label || isEventHeading(one.label)) && i >= all.length * LATE);
  const conditions = new Map(
    all.flatMap((one, i) => {
      const found = isLast(one, i) && !isStatLimitRule(one.text) ? splitCondition(one.text) : undefined;
      return found && !standing.test(found.when) ? [[one, found] as const] : [];
    }),
  );
  const blocks = new Set([...conditions.keys()].map(({ block }) => block));
  const region = all.filter(({ block, label = '' }) => blocks.has(block) || ofEnds.test(label));
  // If the text contains an explicit decision, that one is used instead.
  if (conditions.size < 2 || region.some(({ text }) => decisionIn(text) !== undefined)) return none;
  const used = new Set<Statement>();
  const ways: PlotOption[] = [];
  let open: number | undefined;
  for (const one of region) {
    const found = conditions.get(one);
    if (!found) {
      // The next sentences belong to the same outcome: "Then she sleeps".
      if (open === one.block && !isStorytellerInstruction(one.text)) {
        ways.at(-1)!.outcome.push(one.text);
        used.add(one);
      }
      continue;
    }
    used.add(one);
    open = one.block;
    const follows = upperFirst(found.follows.replace(/^(You) can (?:only )?(?=\p{L})/u, '$1 '));
    ways.push({
      ...createOptionFromCondition(deedIn(found.when)),
      outcome: [follows],
      ...(isOther.test(found.when) && { isGood: false }),
      ...(proven.test(found.when) && { isProven: true }),
      ...(inVain.test(found.follows) && { isVain: true }),
    });
  }
  return { ways, used };
}
