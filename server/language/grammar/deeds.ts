import { meaningsOf } from '../meanings';
import { kindOfNoun } from './nouns';
import { as, best, type Found, grown, isWord, type Reader, type Step } from './reader';
import { helping } from './smallWords';
import type { Deed, Form } from './tree';
import { isAlive, kindOf, standingOf } from './what';

/** All that may be done from a word on, with a verb in that form. */
export function deedsAt(reader: Reader, from: number, form: Form, gap: boolean): Found<Deed>[] {
  const { words } = reader;
  const found: Found<Deed>[] = [];
  // "Slowly opens", "not quite touching"
  let start = from;
  let lead = 0;
  const how: string[] = [];
  let isNot = false;
  for (; start < from + 3 && !as(words[start], 'verb'); start++) {
    const word = words[start];
    if (as(word, 'not')) isNot = true;
    else if (as(word, 'adverb')) how.push(word!.word);
    else break;
    lead += 0.3;
  }
  for (const reading of words[start]?.readings ?? []) {
    if (reading.is !== 'verb' || reading.form !== form) continue;
    const deed: Deed = {
      from,
      to: start + 1,
      verb: reading.base,
      form,
      qualities: [],
      leads: [],
      how,
      isNot,
      asides: [],
    };
    const first: Doing = { at: start + 1, cost: lead + reading.cost, stage: 0, deed };
    const steps = grown(first, step => doingOn(reader, step, gap), words.length);
    for (const { at, cost, deed } of steps)
      found.push({ to: at, cost: cost + lackOf(deed, gap), it: { ...deed, to: at } });
  }
  const whole = best(found, keyOf, MOST);
  return best([...whole, ...whole.flatMap(one => thenDone(reader, one, gap))], keyOf, MOST);
}

const MOST = 16;
const keyOf = (deed: Deed) => (deed.what ? 1 : 0);

interface Doing extends Step {
  deed: Deed;
}

/** What a deed has already; nothing has it twice. */
const [PARTICLE, WHAT, SECOND, INNER, LATE, COMMA] = [1, 2, 4, 8, 16, 32];

export const AUXILIARY = new Set(['be', 'have', 'do', ...helping]);
const STARTS = new Set('start begin stop keep continue finish go come quit resume'.split(' '));
const SEEING = new Set('see watch hear feel notice find catch show'.split(' '));
const LETTING = new Set('let make help have'.split(' '));
const SEEMING = new Set(
  'be look seem become get turn go stay feel stand sit lie come keep grow remain fall smell taste sound run'.split(' '),
);
const GIVING = new Set(
  'give show hand teach tell bring throw pass send offer buy read write sing pour lend serve feed make toss ask'.split(
    ' ',
  ),
);

function doingOn(reader: Reader, { at, cost, stage, deed }: Doing, gap: boolean): Doing[] {
  const { words } = reader;
  const word = words[at];
  if (!word) return [];
  const found: Doing[] = [];
  const add = (to: number, more: number, has: number, changed: Partial<Deed>) =>
    found.push({ at: to, cost: cost + more, stage: (stage & ~COMMA) | has, deed: { ...deed, ...changed } });
  const has = (one: number) => (stage & one) > 0;
  const { verb } = deed;
  const isHelping = helping.has(verb) || (verb === 'do' && !has(WHAT));

  if (has(COMMA)) {
    for (const form of ['doing', 'done'] as const)
      for (const one of reader.deeds(at, form))
        add(one.to, one.cost + (form === 'done' ? 1.2 : 0.2), LATE | INNER, {
          asides: [...deed.asides, { link: '', deed: one.it }],
        });
  }
  if (as(word, 'not') && !has(WHAT) && !has(INNER)) add(at + 1, 0, 0, { isNot: true });
  // Helping verbs, and what they help with
  if (!has(WHAT) && !has(INNER)) {
    const inner = (form: Form, more: number) => {
      for (const one of reader.deeds(at, form, gap)) add(one.to, one.cost + more, INNER | LATE, { inner: one.it });
    };
    if (isHelping) inner('do', 0);
    else if (verb === 'be') {
      inner('doing', 0);
      inner('done', 0.3);
    } else if (verb === 'have') inner('done', 0.2);
    else if (verb === 'get') inner('done', 0.8);
    else if (STARTS.has(verb)) inner('doing', 0.2);
    if (helping.has(verb)) return found;
    if (LETTING.has(verb) && verb !== 'have') inner('do', 0.5);
  }
  if (!has(INNER) && isWord(word, 'to'))
    for (const one of reader.deeds(at + 1, 'do', gap))
      add(one.to, one.cost + (has(WHAT) ? 0.7 : 0.3), INNER | LATE, { inner: { ...one.it, from: at } });
  // "Sees her leave"
  if (has(WHAT) && !has(INNER) && !has(LATE) && (SEEING.has(verb) || LETTING.has(verb)))
    for (const one of reader.deeds(at, 'do')) add(one.to, one.cost + 0.1, INNER | LATE, { inner: one.it });

  const particle = as(word, 'particle');
  if (particle && !has(PARTICLE) && !has(LATE) && verb !== 'be') {
    const isKnown = isPhrase(`${verb} ${word.word}`);
    add(at + 1, isKnown ? 0 : 0.7, PARTICLE, { particle: word.word });
  }
  if (!has(INNER) && !has(LATE)) {
    if (!has(WHAT))
      for (const one of reader.nouns(at))
        add(one.to, one.cost + 0.1 + whatCost(deed, one.it.pronoun), WHAT, { what: one.it });
    else if (!has(SECOND) && GIVING.has(verb) && deed.what && isAlive(kindOfNoun(deed.what)))
      for (const one of reader.nouns(at)) add(one.to, one.cost + 0.2, SECOND, { second: one.it });
  }
  const lead = as(word, 'lead');
  if (lead) {
    for (const one of reader.nouns(at + 1))
      add(one.to, one.cost + leadCost(deed, word.word, one.it.words.at(-1)), LATE, {
        leads: [...deed.leads, { how: word.word, noun: one.it }],
      });
    for (const one of reader.deeds(at + 1, 'doing'))
      add(one.to, one.cost + 1, LATE | INNER, { asides: [...deed.asides, { link: word.word, deed: one.it }] });
  }
  const adverb = as(word, 'adverb');
  if (adverb && verb !== 'do') add(at + 1, adverb.cost + 0.3, has(WHAT) ? LATE : 0, { how: [...deed.how, word.word] });
  // "Looks worried", "pushes it open"
  const adjective = as(word, 'adjective');
  if (adjective && !has(INNER)) {
    const more = SEEMING.has(verb) && !has(WHAT) ? (verb === 'be' ? 0 : 0.4) : 2;
    add(at + 1, adjective.cost + more, LATE, { qualities: [...deed.qualities, word.word] });
  }
  if (isWord(word, 'and', 'but') && deed.qualities.length && as(words[at + 1], 'adjective'))
    add(at + 2, 0.4, LATE, { qualities: [...deed.qualities, words[at + 1]!.word] });
  if (as(word, 'speech') && deed.says === undefined) add(at + 1, 0, LATE, { says: word.says });
  if (isWord(word, ',', ':') && as(words[at + 1], 'speech')) add(at + 1, 0, 0, {});
  // "While she sings", "realises that it is too late"
  const link = as(word, 'link');
  if (link) {
    for (const one of reader.clauses(at + 1))
      add(one.to, one.cost + 0.4, LATE | INNER, { asides: [...deed.asides, { link: word.word, deed: one.it }] });
    for (const form of ['doing', 'done'] as const)
      for (const one of reader.deeds(at + 1, form))
        add(one.to, one.cost + 0.8, LATE | INNER, { asides: [...deed.asides, { link: word.word, deed: one.it }] });
  }
  if (!has(INNER) && !has(LATE) && verb !== 'be' && (standingOf(verb)?.withClause ?? 0) > 0.1) {
    const isThat = isWord(word, 'that');
    for (const one of reader.clauses(isThat ? at + 1 : at))
      add(one.to, one.cost + (isThat ? 0.2 : 1), INNER | LATE, {
        asides: [...deed.asides, { link: 'that', deed: one.it }],
      });
  }
  // "Stands looking at him"
  if (!has(INNER) && !has(WHAT) && verb !== 'be')
    for (const one of reader.deeds(at, 'doing'))
      add(one.to, one.cost + 0.7, LATE | INNER, { asides: [...deed.asides, { link: '', deed: one.it }] });
  if (isWord(word, ',') && !has(COMMA) && words[at + 1])
    found.push({ at: at + 1, cost: cost + 0.8, stage: stage | COMMA | LATE, deed });
  // "Every night"
  for (const one of reader.nouns(at))
    if (kindOf(one.it.words.at(-1) ?? '') === 'time' && !one.it.and && !one.it.leads.length && !one.it.deeds.length)
      add(one.to, one.cost + 0.8, LATE, {
        how: [
          ...deed.how,
          words
            .slice(at, one.to)
            .map(({ word }) => word)
            .join(' '),
        ],
      });
  return found;
}

const isPhrase = (words: string) => meaningsOf(words).some(({ kind }) => kind === 'verb');

function whatCost({ verb, particle }: Deed, pronoun?: string): number {
  if (verb === 'be' || verb === 'have') return 0;
  if (pronoun && /^(?:i|he|she|we|they)$/.test(pronoun)) return 5;
  const use = (particle && standingOf(`${verb} ${particle}`)) || standingOf(verb);
  return !use ? 0.5 : use.withObject > 0.5 ? 0 : use.withObject > 0.15 ? 0.6 : 2.5;
}

const FAR = new Set('up down off in out over round around along through past across by about'.split(' '));

function leadCost({ verb, leads }: Deed, how: string, noun = ''): number {
  const many = leads.length * 0.1;
  if (how === 'of') return 2.5 + many;
  // "Climbs up a tree", and "winds up a bird"
  if (FAR.has(how) && /^(?:up|down|off|in|out|over)$/.test(how)) {
    const kind = kindOf(noun);
    return (
      many + (how === 'up' || how === 'down' || how === 'out' ? (kind === 'place' || WAYS.has(noun) ? 0.2 : 1.4) : 0.4)
    );
  }
  return many + (verb === 'be' ? 0.2 : 0.4);
}
const WAYS = new Set('stair stairs ladder rope tree wall mast side page face neck leg arm back door window'.split(' '));

/** What a verb needs and hasn't got. */
function lackOf({ verb, particle, what, inner, says, form, asides, qualities, leads }: Deed, gap: boolean): number {
  if (gap) return what && verb !== 'be' ? 2 : 0;
  if (what || inner || says !== undefined || asides.length || form === 'done') return 0;
  if (verb === 'be') return qualities.length || leads.length ? 0 : 1;
  if (AUXILIARY.has(verb)) return 4;
  const use = (particle && standingOf(`${verb} ${particle}`)) || standingOf(verb);
  return !use ? 0 : use.alone > 0.4 ? 0 : use.alone > 0.1 ? 0.7 : 1.8;
}

/** "And sits down" */
function thenDone(reader: Reader, { to, cost, it }: Found<Deed>, gap: boolean): Found<Deed>[] {
  const { words } = reader;
  const isComma = isWord(words[to], ',');
  let from = isComma ? to + 1 : to;
  let isLinked = false;
  while (isWord(words[from], 'and', 'then', 'but', 'or', 'before', 'nor') && from < to + 4) {
    from++;
    isLinked = true;
  }
  if (from === to) return [];
  const forms: Form[] = it.form === 'does' ? ['does', 'do'] : [it.form];
  return forms.flatMap(form =>
    reader.deeds(from, form, gap).map(one => ({
      to: one.to,
      cost: cost + one.cost + (isLinked ? 0.2 : 0.7) + (form === it.form ? 0 : 2.5),
      it: { ...it, next: one.it },
    })),
  );
}
