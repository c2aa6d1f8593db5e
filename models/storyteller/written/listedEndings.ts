import { upperFirst } from '../../language/pronouns';
import { baseFormOf, isVerb } from '../reading';
import { findFinalOptions } from './finalOptions';
import {
  createOptionForEnding,
  createOptionFromCondition,
  guessCulpritPattern,
  type PlotOption,
  splitCondition,
} from './plotOptions';
import { isRemarkAboutStructure, isStorytellerInstruction } from './statementKinds';
import type { Statement } from './statements';
import { narrateStoryTime, type StoryTime, splitTimeAndEvent } from './storyTimes';

/** Headings of sections that list endings or decisions. */
const ofEnds = /\bend(?:s|ings?)?\b|^(?:the )?(?:last |final |big )?(?:choices?|decisions?)\b/;
/** Examples: "So it may end with …", "Or …" */
const mayEnd =
  /^(?:So |And |Then |In the end,? )?(?:it|the story|this|everything|all this) (?:may|might|can|could) (?:also |all )?end (?:with|in|when|if|by) (.+)$/i;

/** A character's request can become an option: "begs: call it his heart, let me pay it back". */
const asked = /\b(?:begs?|asks?|offers?|pleads?|suggests?|demands?|wants)\b[^:,]{0,30}[:,] “?(\p{Ll}+) ([^,;:”]+)/u;

/** Returns the action that leads to an outcome such as "The telephone is broken" or "nobody speaks". */
function deedFor(outcome: string): string {
  const [first = ''] = outcome.split(/[,;]|\.$/);
  const [, thing = '', done = ''] = /^(The [^,]+?|It) (?:is|gets) (\p{Ll}+)$/iu.exec(first) ?? [];
  if (thing && isVerb(baseFormOf(done))) return `${upperFirst(baseFormOf(done))} ${thing.toLowerCase()}.`;
  const [, silent = ''] = /^(?:nobody|no one|neither of (?:you|them)) (\p{Ll}+s)\b/iu.exec(first) ?? [];
  if (silent) return /^(?:speaks|talks|says|tells)$/.test(silent) ? 'Say nothing.' : `Do not ${baseFormOf(silent)}.`;
  const [, doing = ''] = /^(?:the two of you|you(?: and [^,]+?)?|both of you) (\p{Ll}+ing .+)$/iu.exec(first) ?? [];
  return doing ? createOptionFromCondition(doing).do : createOptionForEnding(upperFirst(first));
}

/** Returns one ending: the action and its outcome. */
function endingOf(sentences: readonly string[], lead?: string): PlotOption {
  const told = sentences.filter(
    text => !isStorytellerInstruction(text) && !/\b(?:first|second|other|last|this) (?:choice|ending)\b/i.test(text),
  );
  if (lead) return { ...createOptionFromCondition(lead), outcome: told };
  const [first = '', ...rest] = told;
  const [, verb = '', what = ''] = asked.exec(first) ?? [];
  if (verb && isVerb(verb)) return { do: `${upperFirst(verb)} ${what.trim().replace(/\.$/, '')}.`, outcome: rest };
  const [, does = ''] = /^You ([^,.]+)/.exec(first) ?? [];
  const [, accuse = ''] = /^(\p{Ll}+) (?:the wrong|some(?:body|one) else|any(?:body|one) else)/u.exec(does) ?? [];
  if (accuse) return { do: `${upperFirst(accuse)} somebody else.`, outcome: rest, isGood: false };
  if (!does) return { do: deedFor(first), outcome: [first, ...rest] };
  const [deed = does, proof] = does.split(/ and (?=(?:can|could|have|are able)\b)/);
  const way = createOptionFromCondition(deed);
  return {
    ...way,
    outcome: rest,
    ...(proof && /\b(?:back|prove|proof|evidence|show)\b/.test(proof) && { isProven: true }),
  };
}

const proving = /\b(?:proofs?|evidence)\b|\bback it up\b|\bwhen (?:the|nobody)\b/i;

/** Returns the endings that a plot lists, and the sentences they were made from. */
export function findListedEndings(all: readonly Statement[]): { ways: PlotOption[]; used: ReadonlySet<Statement> } {
  const used = new Set<Statement>();
  const ways: PlotOption[] = [];
  const blocks = new Map<number, Statement[]>();
  for (const one of all.filter(({ label = '' }) => ofEnds.test(label)))
    blocks.set(one.block, [...(blocks.get(one.block) ?? []), one]);
  const items = [...blocks.values()].filter(
    ([one]) => one!.lead !== undefined || /^You \p{Ll}+ (?!have to|must)/u.test(one!.text),
  );
  // A single item is no list, and is handled like other sentences about the ending.
  const isList = items.length > 1 && items.every(item => item.length > 1 || item[0]!.lead !== undefined);
  for (const item of isList ? items : []) {
    ways.push(
      endingOf(
        item.map(({ text }) => text),
        item[0]!.lead,
      ),
    );
    for (const one of item) used.add(one);
  }
  const prospects = ways.length || all.some(({ text }) => proving.test(text)) ? undefined : findFinalOptions(all);
  ways.push(...(prospects?.ways ?? []));
  for (const one of prospects?.used ?? []) used.add(one);
  for (const [i, one] of all.entries()) {
    const isOfEnds = ofEnds.test(one.label ?? '');
    const named = isOfEnds && !used.has(one) ? (accusationIn(one.text) ?? comingIn(one.text)) : undefined;
    if (named) {
      ways.push(named);
      used.add(one);
      continue;
    }
    const isFirst = isOfEnds && all[i - 1]?.label !== one.label && /^Or\b/.test(all[i + 1]?.text ?? '');
    const first = mayEnd.exec(one.text)?.[1] ?? (isFirst ? one.text : undefined);
    if (!first || used.has(one)) continue;
    const others = all.slice(i + 1);
    const until = others.findIndex(({ text, block }) => block !== one.block || !/^Or\b/.test(text));
    const found = [one, ...others.slice(0, until < 0 ? undefined : until)];
    const [, who = ''] = /^(\p{Lu}\p{L}+) \p{Ll}+s\b/u.exec(first) ?? [];
    for (const [at, { text }] of found.entries()) {
      const told = upperFirst(at ? text.replace(/^Or (?:else )?(?:with |when |if )?/, '') : first);
      const outcome = who ? told.replace(/^(?:He|She)\b/, () => who) : told;
      ways.push({ do: deedFor(outcome), outcome: [outcome] });
    }
    for (const statement of found) used.add(statement);
  }
  if (!ways.length) ways.push(...statesIn([...blocks.values()], used));
  return {
    ways: ways.map(way => ({ isEven: true, ...way, ...(guessCulpritPattern.test(way.do) && { isAlways: true }) })),
    used,
  };
}

/** Reads "If you accuse Edith and have two proofs, she confesses" as an accusation that needs evidence. */
function accusationIn(text: string): PlotOption | undefined {
  const { when = '', follows = '' } = splitCondition(text.replace(/, or (?:have|has|with) no \p{L}+(?=, )/u, '')) ?? {};
  if (!guessCulpritPattern.test(when)) return undefined;
  const [deed = when, proof] = when.split(/,? (?:and|or) (?=(?:can|could|have|has|are able)\b)/);
  const isElse = /\b(?:some|any)(?:one|body) else\b|\bthe wrong\b/.test(deed);
  return {
    ...(isElse
      ? { do: `${upperFirst(deed.split(' ')[0]!)} somebody else.`, isGood: false }
      : createOptionFromCondition(deed)),
    outcome: [follows],
    ...(!isElse && proof && { isProven: true }),
  };
}

/** Examples: "When the book is found, she says goodbye", "If nobody finds it, he buys the house" */
function comingIn(text: string): PlotOption | undefined {
  const [, when = '', follows = ''] =
    /^(?:When|If|Once) ((?:the|an?) [^,]{2,30}? (?:is|are|gets?) \p{Ll}+|(?:nobody|no one) [^,]+)(?:,| then| (?=\p{L}+ (?:\p{Ll}+s|is|are|has) )) ?(.+)$/u.exec(
      text,
    ) ?? [];
  if (!follows) return undefined;
  const [, verb = '', what = ''] = /^(?:nobody|no one) (\p{Ll}+s) (\p{L}+(?: \p{L}+)?)/u.exec(when) ?? [];
  const way = verb
    ? { do: `Do not ${baseFormOf(verb)} ${what.split(' ')[0]}.`, isGood: false }
    : { do: deedFor(upperFirst(when)) };
  return { ...way, outcome: [upperFirst(follows)], ...(verb ? {} : { isAlways: true }) };
}

/** Returns endings with a condition: "Somebody in the city wants it. The village is saved." */
function statesIn(blocks: readonly Statement[][], used: Set<Statement>): PlotOption[] {
  if (blocks.length < 2) return [];
  return blocks.flatMap(block => {
    const told = block.filter(
      ({ text }) =>
        !isStorytellerInstruction(text) && !isRemarkAboutStructure(text) && !/^(?:Best|Or|Who|What)\b/.test(text),
    );
    const [first, ...rest] = told;
    if (!first || /^(?:If|When|On|At|You)\b/.test(first.text)) return [];
    for (const one of block) used.add(one);
    const outcome = rest.flatMap(({ text }) => (/^You (?:can|may|could)\b/.test(text) ? [] : text));
    return {
      do: createOptionForEnding(first.text),
      state: first.text,
      outcome: [first.text, ...outcome],
      isSecret: true,
    };
  });
}

/** The time at which a story ends, and the beginning of its last scene. */
export interface Deadline {
  hour: StoryTime;
  told: string;
}

const ends =
  /^(?:It|This|Everything|The (?:story|game|evening|day)) (?:all )?(?:ends?|is over|stops) (?=(?:on|at|in) )(.+)$/i;

/** Examples: "It ends on Sunday at six, when the phone rings", "On Saturday at noon you may accuse somebody" */
export function deadlineIn(text: string, label = ''): Deadline | undefined {
  const ended = ends.exec(text)?.[1];
  // Example: "You may accuse somebody on Saturday at noon."
  const [, deed = '', when = ''] =
    /^(You [^,]+?) ((?:on|at|in|by) (?:the )?(?:\p{Lu}\p{Ll}+day|noon|midnight|dawn|sunset|sundown|\d|last|final)[^,]*)\.$/u.exec(
      text,
    ) ?? [];
  const said = when ? `${upperFirst(when)} ${deed[0]!.toLowerCase()}${deed.slice(1)}.` : text;
  const { hour, rest = '' } = splitTimeAndEvent(ended ? upperFirst(ended) : ofEnds.test(label) ? said : '') ?? {};
  if (!hour) return undefined;
  const event = upperFirst(rest.replace(/^(?:when|once|as soon as|with) /, ''));
  return { hour, told: [narrateStoryTime(hour), ...(hasWords(event) ? [event] : [])].join(' ') };
}

const hasWords = (text: string) => text.split(' ').length > 2;

/** Returns the final question, which a character asks: "Ann will ask you one thing. “Should I go?”" */
export function findFinalQuestion(all: readonly Statement[], names: readonly string[]): string | undefined {
  const about = all.filter(({ label = '' }) => /\bdecisions?\b|\bquestion\b/.test(label));
  const asked = about.find(({ text }) => /^“[^”]+\?”$/.test(text))?.text;
  const who = names.find(name => about.some(({ text }) => text.startsWith(`${name} `)));
  return asked && who ? `${asked} says ${who}.` : undefined;
}
