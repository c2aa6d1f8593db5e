import { baseOf, isVerb } from '../reading';
import { asWay, towards, type Way } from './choices';
import { guessing } from './ending';
import type { Statement } from './statements';
import { isDirection } from './telling';

/** Headings below which each paragraph is an ending of its own, or something that can be decided. */
const ofEnds = /\bend(?:s|ings?)?\b|^(?:the )?(?:last |final |big )?(?:choices?|decisions?)\b/;
/** "So it may end with …", and then "Or …" */
const mayEnd =
  /^(?:So |And |Then |In the end,? )?(?:it|the story|this|everything|all this) (?:may|might|can|could) (?:also |all )?end (?:with|in|when|if|by) (.+)$/i;

const upper = (text: string) => text.replace(/^\p{Ll}/u, letter => letter.toUpperCase());

/** "begs: call it his heart, let me pay it back": what somebody asks for can be done. */
const asked = /\b(?:begs?|asks?|offers?|pleads?|suggests?|demands?|wants)\b[^:,]{0,30}[:,] “?(\p{Ll}+) ([^,;:”]+)/u;

/** "The telephone is broken", "nobody speaks", "the two of you holding it": what the player does for it to come to that. */
function deedFor(outcome: string): string {
  const [first = ''] = outcome.split(/[,;]|\.$/);
  const [, thing = '', done = ''] = /^(The [^,]+?|It) (?:is|gets) (\p{Ll}+)$/iu.exec(first) ?? [];
  if (thing && isVerb(baseOf(done))) return `${upper(baseOf(done))} ${thing.toLowerCase()}.`;
  const [, silent = ''] = /^(?:nobody|no one|neither of (?:you|them)) (\p{Ll}+s)\b/iu.exec(first) ?? [];
  if (silent) return /^(?:speaks|talks|says|tells)$/.test(silent) ? 'Say nothing.' : `Do not ${baseOf(silent)}.`;
  const [, doing = ''] = /^(?:the two of you|you(?: and [^,]+?)?|both of you) (\p{Ll}+ing .+)$/iu.exec(first) ?? [];
  return doing ? asWay(doing).do : towards(upper(first));
}

/** One ending as its author has it: what is done, and what comes of it. */
function endingOf(sentences: readonly string[], lead?: string): Way {
  const told = sentences.filter(
    text => !isDirection(text) && !/\b(?:first|second|other|last|this) (?:choice|ending)\b/i.test(text),
  );
  if (lead) return { ...asWay(lead), outcome: told };
  const [first = '', ...rest] = told;
  const [, verb = '', what = ''] = asked.exec(first) ?? [];
  if (verb && isVerb(verb)) return { do: `${upper(verb)} ${what.trim().replace(/\.$/, '')}.`, outcome: rest };
  const [, does = ''] = /^You ([^,.]+)/.exec(first) ?? [];
  const [, accuse = ''] = /^(\p{Ll}+) (?:the wrong|some(?:body|one) else|any(?:body|one) else)/u.exec(does) ?? [];
  if (accuse) return { do: `${upper(accuse)} somebody else.`, outcome: rest, isGood: false };
  if (!does) return { do: deedFor(first), outcome: [first, ...rest] };
  const [deed = does, proof] = does.split(/ and (?=(?:can|could|have|are able)\b)/);
  const way = asWay(deed);
  return {
    ...way,
    outcome: rest,
    ...(proof && /\b(?:back|prove|proof|evidence|show)\b/.test(proof) && { isProven: true }),
  };
}

/** The endings that a plot lists, one beside the other, and which of its sentences they are made of. */
export function endingsListed(all: readonly Statement[]): { ways: Way[]; used: ReadonlySet<Statement> } {
  const used = new Set<Statement>();
  const ways: Way[] = [];
  const blocks = new Map<number, Statement[]>();
  for (const one of all.filter(({ label = '' }) => ofEnds.test(label)))
    blocks.set(one.block, [...(blocks.get(one.block) ?? []), one]);
  const items = [...blocks.values()].filter(
    ([one]) => one!.lead !== undefined || /^You \p{Ll}+ (?!have to|must)/u.test(one!.text),
  );
  // A single one is told like any other sentence about the end.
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
  for (const [i, one] of all.entries()) {
    const first = mayEnd.exec(one.text)?.[1];
    if (!first || used.has(one)) continue;
    const others = all.slice(i + 1);
    const until = others.findIndex(({ text, block }) => block !== one.block || !/^Or\b/.test(text));
    const found = [one, ...others.slice(0, until < 0 ? undefined : until)];
    for (const [at, { text }] of found.entries()) {
      const outcome = upper(at ? text.replace(/^Or (?:else )?(?:with |when |if )?/, '') : first);
      ways.push({ do: deedFor(outcome), outcome: [outcome] });
    }
    for (const statement of found) used.add(statement);
  }
  return { ways: ways.map(way => ({ isEven: true, ...way, ...(guessing.test(way.do) && { isAlways: true }) })), used };
}
