/*
 * Reads dice rules out of an author's free text and applies them to rolls. Parsing yields dice, a
 * general target, targets for named actions, consequences of failure and a table of results. A
 * roll made here and a roll made by the player both pass through the same comparison, so they are
 * judged and worded alike. Other functions decide whether an action needs a roll and strip
 * requests to roll from the player's message. Stat values are looked up at the time of the roll,
 * so a target such as a stat name follows the current sheet.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { CharacterSheet, StatSchema } from '@/types/functions';
import type { RollEntry } from '@/types/message';
import type { StorylineSnapshot } from '@/types/storyline';
import { numbers } from '../../language/numbers';
import { upperFirst } from '../../language/pronouns';
import { narratePlayerClause } from '../plainNarration';
import { normalizeMessageText } from '../reading';
import type { SeededRandom } from '../seededRandom';
import { findWordMeaningsAndGroups } from './facts';
import { splitAuthorText } from './statements';
import { baseOfIngForm } from './verbForms';

interface Goal {
  way: 'over' | 'under';
  /** A roll of exactly the target number is a success. */
  isEven: boolean;
  /**
   * The target is either a fixed number or the name of a stat, whose value is looked up when the
   * dice are compared.
   */
  value?: number;
  stat?: string;
}

interface Hazard {
  /**
   * Base forms such as "run" or "hold on", which decide whether an action needs a roll. The word
   * set below only ranks hazards against each other.
   */
  deeds: string[];
  words: ReadonlySet<string>;
  goal: Goal;
}

interface Mishap {
  narration: string;
  /**
   * Changes to stats, not new values: -2 takes two away.
   */
  stats?: Record<string, number>;
}

export interface DiceRules {
  faces: number;
  count: number;
  goal?: Goal;
  /** Special rules for certain actions: "Holding on: roll Pot or lower". */
  hazards: Hazard[];
  /** Name of the stat that is added to the roll. */
  bonus?: string;
  mishaps: Mishap[];
  /** Results by number: "11-15 works but with some trouble". */
  results: { from: number; to: number; narration: string; isGood: boolean }[];
  /** The player has just asked for a roll. */
  isAsked?: boolean;
  /** A roll of exactly the target number always succeeds: "Exactly the number: it works". */
  isEvenGood?: boolean;
}

/**
 * This is the source of a pattern, shared by dice sizes and targets. The first entry of the number
 * list is left out.
 */
const words = `\\d{1,3}|${numbers.slice(1).join('|')}|twenty|hundred`;
/**
 * The label is put back in front because the rules are recognised by their heading, as in
 * "Running: roll higher than Pot".
 */
const splitRules = (written: string) =>
  splitAuthorText(written).map(one => ({ ...one, text: one.label ? `${one.label}: ${one.text}` : one.text }));

/**
 * The position in the number list is the value. A word that is not listed gives -1, so callers
 * deal with "a" and "an" before they call this.
 */
const numberOf = (said: string) =>
  /^\d/.test(said)
    ? Number(said)
    : ({ twenty: 20, hundred: 100 }[said.toLowerCase()] ?? numbers.indexOf(said.toLowerCase()));

function findDice(text: string): { faces: number; count: number } | undefined {
  const [, many = '1', faces = ''] = /(?<![\p{L}\d])(\d{0,2})d(\d{1,3})\b/iu.exec(text) ?? [];
  // "d10" has an empty count, which converts to 0 and then becomes 1; "2d6" gives two dice with 6
  // faces.
  if (faces) return { faces: Number(faces), count: Number(many) || 1 };
  const [, count = '', sides = ''] =
    new RegExp(`(?:\\b(one|two|three|four|an?|\\d) )?(?:\\p{L}+ )?\\b(${words})[- ]sided (?:dice|die)`, 'iu').exec(
      text,
    ) ?? [];
  if (sides) return { faces: numberOf(sides), count: /^(?:an?|)$/i.test(count) ? 1 : numberOf(count) };
  // Dice without a stated size have six faces. This form is tried last, so that a stated size
  // wins.
  const [, plain = ''] = /\broll (an?|one|two|three|\d) (?:ordinary |normal )?(?:dice|die)\b/i.exec(text) ?? [];
  return plain ? { faces: 6, count: /^an?$/i.test(plain) ? 1 : numberOf(plain) } : undefined;
}

function findTarget(text: string, stats: readonly string[]): Goal | undefined {
  const any = [...stats.map(escapeRegExp), words].join('|');
  // A stat name is preferred to a number word.
  const target = (said: string) => {
    const stat = stats.find(name => name.toLowerCase() === said.toLowerCase());
    return stat ? { stat } : { value: numberOf(said) };
  };
  // "Pot or lower" gives an "under" goal on the stat Pot in which equality succeeds.
  const [, even = '', side = ''] =
    new RegExp(`\\b(${any}) or (more|higher|better|above|over|less|lower|fewer|under|below)\\b`, 'iu').exec(text) ?? [];
  if (even)
    return { way: /^(?:less|lower|fewer|under|below)$/i.test(side) ? 'under' : 'over', isEven: true, ...target(even) };
  // These bounds are strict, except those that begin with "at": "higher than Pot" fails on
  // equality, "at least 12" does not.
  const [, than = '', bound = ''] =
    new RegExp(
      `\\b(more than|higher than|greater than|over|above|beats?|at least|less than|lower than|under|below|at most) (?:an? |the |your |their )?(?:number of )?(${any})\\b`,
      'iu',
    ).exec(text) ?? [];
  if (bound)
    return {
      way: /less|lower|under|below|most/i.test(than) ? 'under' : 'over',
      isEven: /^at/i.test(than),
      ...target(bound),
    };
  // "14+" means 14 or more.
  const plus = /\b(\d{1,2})\+/.exec(text)?.[1];
  return plus ? { way: 'over', isEven: true, value: Number(plus) } : undefined;
}

/**
 * "Failed: somebody new wants the pot (+1)" becomes "Somebody new wants the pot." with a change of
 * +1 to Pot. Alternatives joined by "or" become separate mishaps, and one without an amount or a
 * known stat is dropped.
 */
const parseConsequences = (text: string, stats: readonly string[]): Mishap[] =>
  text
    .replace(/\.$/, '')
    .split(/,? or (?=\p{L}+ )/u)
    .flatMap(part => {
      const [, sign = '', by = ''] = /\(([+−–-])(\d+)\)/.exec(part) ?? [];
      const stat =
        stats.find(name => part.toLowerCase().includes(name.toLowerCase())) ??
        (by ? stats.find(name => text.toLowerCase().includes(name.toLowerCase())) : undefined);
      const narration = part
        .replace(/^(?:Failed|Failure|Fail):? /i, '')
        .replace(/(?<!\s)\s*\([^()]*\)/, '')
        .trim();
      return by && stat
        ? {
            narration: narration ? `${upperFirst(narration)}.` : 'It does not work.',
            stats: { [stat]: Number(by) * (sign === '+' ? 1 : -1) },
          }
        : [];
    });

/**
 * "11-15 works but with some trouble" covers 11 to 15 and becomes "It works but with some
 * trouble." A single number is a range of one. A row counts as good unless it contains one of the
 * listed words of failure.
 */
const parseResultTable = (text: string): DiceRules['results'] =>
  [...text.matchAll(/(?<![\d-])(\d{1,3})(?: ?[-–] ?(\d{1,3}))?:? (\p{Ll}+s\b[^,.;\d\n]*)(?=[,.;\n]|$)/gu)].map(
    ([, from = '', to = from, narration = '']) => ({
      from: Number(from),
      to: Number(to),
      narration: `It ${narration.trim()}.`,
      isGood: !/\b(?:wrong|fails?|bad(?:ly)?|misses|breaks|hurts)\b/.test(narration),
    }),
  );

const isOfDice = /\b(?:roll|dice|die|d\d+)\b/i;

/**
 * "Climbing and running" gives "climb" and "run". A particle is kept only if it is the whole rest
 * of the part, and parts that don't begin with an -ing form are dropped.
 */
const parseActionList = (text: string): string[] =>
  text.split(/, (?:and |or )?| and | or /).flatMap(part => {
    const [verb = '', particle = ''] = part.toLowerCase().split(' ');
    const isParticle = /^(?:on|up|off|out|in|down|away|over)$/.test(particle) && part.split(' ').length === 2;
    return /ing$/.test(verb) && verb !== 'being' ? [`${baseOfIngForm(verb)}${isParticle ? ` ${particle}` : ''}`] : [];
  });

export function parseDiceRules({
  functionsPrompt,
  toolSettings,
  statSchema,
  promptPlot,
  plot,
}: StorylineSnapshot): DiceRules | undefined {
  const own = toolSettings?.find(({ toolId }) => toolId === 'dice-roll')?.instruction;
  const written = [functionsPrompt, own, promptPlot || plot].filter(Boolean).join('\n\n');
  if (!isOfDice.test(written)) return undefined;
  const stats = (statSchema ?? []).flatMap(({ name, type }) => (type === 'number' ? name : []));
  const all = splitRules(written);
  // One sentence about failing marks its whole block, so consequences in neighbouring sentences of
  // that block are found too.
  const failing = new Set(all.flatMap(({ text, block }) => (/^(?:if (?:it|that|you) )?fail/i.test(text) ? block : [])));
  // The first dice mentioned apply to the whole story, whatever later sentences say.
  const dice = all.map(({ text }) => findDice(text)).find(Boolean);
  const rules: DiceRules = {
    faces: dice?.faces ?? 20,
    count: dice?.count ?? 1,
    hazards: [],
    mishaps: [],
    results: parseResultTable(written),
  };
  let open: { deeds: string; block: number } | undefined;
  for (const { text, block } of all) {
    if (/^exactly\b/i.test(text) && /\b(?:works|succeeds?|success)\b/i.test(text)) rules.isEvenGood = true;
    const [, deeds = '', rest = ''] = /^([^:]{6,120}): (.+)$/.exec(text) ?? [];
    // With a heading, only the text after the colon is searched, so that a number in the heading
    // can't become the target.
    const goal = findTarget(rest || text, stats);
    if (failing.has(block)) rules.mishaps.push(...parseConsequences(text, stats));
    // The rule may continue in the next sentence: "Climbing and running: roll a d20. You need 14 or more."
    if (!goal && isOfDice.test(rest)) open = { deeds, block };
    // Ordinary prose also contains phrases such as "more than two", so a target counts only next
    // to a word about dice or success.
    if (!goal || !(isOfDice.test(text) || /\b(?:succeeds?|success|works|fails?|needs?)\b/i.test(text))) continue;
    // This holds the text that names the actions, or an empty string for a general rule. A heading
    // from an earlier sentence is used only within the same block, and only for one target.
    const hasRollSucceeded = deeds || (open?.block === block ? open.deeds : '');
    open = undefined;
    if (hasRollSucceeded)
      rules.hazards.push({
        deeds: parseActionList(hasRollSucceeded),
        words: findWordMeaningsAndGroups(hasRollSucceeded),
        goal,
      });
    else rules.goal ??= goal;
    // Sentences skipped above are not searched for a bonus, and the first bonus found is kept.
    const bonus = stats.find(name =>
      new RegExp(`(?:\\badd|\\bplus|\\+) ?(?:your |their |the )?${escapeRegExp(name)}\\b`, 'i').test(text),
    );
    rules.bonus ??= bonus;
  }
  // Mentioning dice is not enough: without dice, a target or a result table there are no rules,
  // and callers must handle undefined.
  return dice || rules.goal || rules.hazards.length || rules.results.length ? rules : undefined;
}

/**
 * Takes the instructions of all tools, not just those for dice, and returns the sentences without
 * their labels.
 */
export const collectStatRules = ({ functionsPrompt, toolSettings }: StorylineSnapshot): string[] =>
  splitAuthorText(
    [functionsPrompt, ...(toolSettings ?? []).map(({ instruction }) => instruction)].filter(Boolean).join('\n\n'),
  ).map(({ text }) => text);

/**
 * The character's own value comes first, then the default of the schema, then 0.
 */
const valueIn = (sheet: CharacterSheet | undefined, schema: StatSchema, name: string) =>
  Number(
    sheet?.stats?.find(one => one.name === name)?.base ?? schema.find(one => one.name === name)?.defaultValue ?? 0,
  );

/**
 * The hazard that shares the most words with the action wins, and the sort keeps the author's
 * order on a tie. Without a shared word, the general goal applies, then the first hazard. The last
 * resort has the value 0, which the comparison replaces with the middle of the dice range.
 */
const goalFor = ({ hazards, goal }: DiceRules, actionText: string): Goal => {
  const said = findWordMeaningsAndGroups(actionText);
  const [best] = hazards
    .map(one => ({ one, hits: [...one.words].filter(word => said.has(word)).length }))
    .sort((a, b) => b.hits - a.hits);
  return (
    (best?.hits ? best.one.goal : undefined) ?? goal ?? hazards[0]?.goal ?? { way: 'over', isEven: true, value: 0 }
  );
};

const risky =
  /\b(?:try|attempt) to\b|^(?:i )?(?:\p{L}+ly )?(?:dive|swim|climb|jump(?! (?:up|in|out of (?:the |my )?(?:bed|chair|car|bath)))|leap|dodge|fight|attack|hit|stab|strike|punch|kick|charge|force|steal|sneak|creep|tiptoe|squeeze|wade|crawl|disarm|defuse|wrestle|smash|shoot|catch|hack|escape|flee|pick (?:the|its|this|that) [\p{L} ]*lock|run (?:for|from|past|at)|throw .+ at|swing)\b/iu;

/** If the author names actions, only those need a dice roll; otherwise, all risky ones do. */
export const isRiskyAction = (rules: DiceRules | undefined, actionText: string): boolean => {
  // Both the pattern and the stripping below expect an action that begins with the verb or "i".
  // The stripping is case-sensitive, so the text should be in lower case.
  if (!rules?.hazards.length) return rules?.isAsked === true || risky.test(actionText);
  const text = ` ${actionText.replace(/^i (?:\p{L}+ly )?/u, '')} `;
  return (
    rules.isAsked === true ||
    rules.hazards.some(({ deeds }) =>
      deeds.some(one => {
        // The spaces around the verb prevent "run" from matching "runs".
        const [verb = '', particle] = one.split(' ');
        return text.startsWith(` ${verb} `) && (!particle || text.includes(` ${particle} `));
      }),
    )
  );
};

/**
 * The exclusions keep phrases such as "roll over" or "roll my eyes" from counting as a request.
 */
export const isAskingForRoll = (typedText: string) =>
  /\broll(?:s|ing)?\b(?! (?:up|over|out|down|away|my eyes|the|off|into|a (?:cig|joint)))|\bdice\b|\btake the (?:risk|chance)\b|\bd(?:4|6|8|10|12|20|100)\b/i.test(
    typedText,
  );

export const removeRollRequest = (typedText: string) => {
  const left = typedText
    .replace(/[,;]? ?(?:and |so )?(?:i|i['’]m|i['’]ll|let me|let['’]s)(?: am| will)? roll(?:ing)?\b[^.!?,]*/giu, '')
    .split(/(?<=[.!?]["”]?)\s+/)
    .filter(one => /\p{L}/u.test(one) && !isAskingForRoll(one));
  return left.length ? left.join(' ') : typedText;
};

interface RollContext {
  actionText: string;
  sheet?: CharacterSheet;
  schema: StatSchema;
  random: SeededRandom;
}

function compareWithTarget(rules: DiceRules, total: number, { actionText, sheet, schema, random }: RollContext) {
  // A matching row of the result table settles the roll before any target is considered.
  const result = rules.results.find(({ from, to }) => total >= from && total <= to);
  if (result)
    return {
      success: result.isGood,
      mishap: undefined,
      dc: undefined,
      result: result.narration,
      narration: `You roll ${total}.`,
    };
  const goal = goalFor(rules, actionText);
  // The middle of the range, rounded up: 11 for one d20, 7 for 2d6.
  const half = Math.ceil((rules.faces * rules.count + rules.count) / 2);
  // A stat with the value 0 stays a target of 0; only a missing or zero number falls back to the
  // middle.
  const target = goal.stat ? valueIn(sheet, schema, goal.stat) : goal.value || half;
  const isEven = total === target;
  const isOver = goal.way === 'over';
  const success = isEven ? goal.isEven || rules.isEvenGood === true : isOver ? total > target : total < target;
  const needed = goal.isEven
    ? `${target} or ${isOver ? 'more' : 'less'}`
    : `${isOver ? 'more' : 'less'} than ${target}`;
  // The random generator is used only for a failure that has mishaps to choose from, so a success
  // doesn't advance it.
  const mishap = success || !rules.mishaps.length ? undefined : random.pick(rules.mishaps);
  // The strict "more than 4" is recorded as a dc of 5. Goals that ask for a low roll have no dc.
  return {
    success,
    mishap,
    result: undefined,
    dc: isOver ? target + (goal.isEven ? 0 : 1) : undefined,
    narration: `You need ${needed}, and roll ${total}.`,
  };
}

/**
 * The bonus is added before the comparison. The reason is left out of the entry, so the caller has
 * to supply it.
 */
export function rollByDiceRules(rules: DiceRules, rollContext: RollContext) {
  const rolls = Array.from({ length: rules.count }, () => rollContext.random.die(rules.faces));
  const bonus = rules.bonus ? valueIn(rollContext.sheet, rollContext.schema, rules.bonus) : 0;
  const roll = rolls.reduce((a, b) => a + b, 0);
  const total = roll + bonus;
  const { dc, ...result } = compareWithTarget(rules, total, rollContext);
  const entry: Omit<RollEntry, 'reason'> = {
    roll,
    die: `${rules.count > 1 ? rules.count : ''}d${rules.faces}`,
    total,
    ...(rolls.length > 1 && { rolls }),
    ...(bonus && { modifier: bonus, modifierBreakdown: `${rules.bonus} ${bonus}` }),
    ...(dc !== undefined && { dc }),
    success: result.success,
  };
  return { ...result, entry };
}

/**
 * "running to the gate" is reduced to "run to the gate" before it is turned into a sentence about
 * the player.
 */
const narrateReason = (reason: string) =>
  narratePlayerClause(
    normalizeMessageText(reason)
      .toLowerCase()
      .replace(/^(?:i (?:try to )?|to |for )/, '')
      .replace(/^\p{L}+ing\b/u, word => baseOfIngForm(word)),
    () => undefined,
  );

export function narrateRollResult(
  rules: DiceRules | undefined,
  { total = 0, die = 'd20', dc, success, reason = '' }: RollEntry,
  rollContext: Omit<RollContext, 'actionText'>,
) {
  const faces = Number(/(?<!\d)\d+$/.exec(die)?.[0] ?? 20);
  // The author's rules are used only if the roll has no dc. Otherwise its own success counts, and
  // failing that, more than half of the faces: on a d20, 11 succeeds and 10 does not.
  const found =
    rules && dc === undefined
      ? compareWithTarget(rules, total, { ...rollContext, actionText: reason })
      : { success: success ?? total * 2 > faces, mishap: undefined, narration: `You roll ${total}.` };
  const actionText = narrateReason(reason);
  // Without a mishap, "You run to the gate." becomes "You try to run to the gate. It does not
  // work."
  const lost =
    found.mishap?.narration ?? `${actionText ? `${actionText.replace('You ', 'You try to ')} ` : ''}It does not work.`;
  return { mishap: found.mishap, text: `${found.narration} ${found.success ? (actionText ?? 'It works.') : lost}` };
}
