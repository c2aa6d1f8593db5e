import { kindOfNoun } from './nouns';
import { as, best, type Found, isWord, type Reader } from './reader';
import type { Deed, Noun } from './tree';
import { isAlive, kindOf, standingOf } from './what';

/** Somebody who does something, from a word on: "Slowly the gates open", "There is a cat on the roof". */
export function clausesAt(reader: Reader, from: number, gap: boolean): Found<Deed>[] {
  const plain = [...plainAt(reader, from, gap), ...(gap ? [] : thereAt(reader, from))];
  return best(gap ? plain : [...plain, ...frontedAt(reader, from)], () => 0, MOST);
}

const MOST = 12;

function plainAt(reader: Reader, from: number, gap: boolean): Found<Deed>[] {
  const found: Found<Deed>[] = [];
  for (const { to, cost, it: by } of reader.nouns(from))
    for (const form of ['does', 'do', 'did', 'doing'] as const)
      for (const one of reader.deeds(to, form, gap))
        found.push({ to: one.to, cost: cost + one.cost + fitOf(by, one.it), it: { ...one.it, from, by } });
  return found;
}

/** Several open, and one opens; and things seldom think. */
function fitOf(by: Noun, { verb, form }: Deed): number {
  const { pronoun = '' } = by;
  if (/^(?:him|me|us|them)$|sel(?:f|ves)$/.test(pronoun)) return 5;
  let cost = 0;
  const areMany = by.isMany || by.and !== undefined || pronoun === 'i' || pronoun === 'you';
  if (form === 'does' && areMany) cost += verb === 'be' ? 1 : 2.5;
  if (form === 'do' && !areMany) cost += GROUPS.has(by.words.at(-1) ?? '') ? 0.2 : 2.5;
  if (form === 'doing') cost += 0.5;
  if (!isAlive(kindOfNoun(by)) && (standingOf(verb)?.byThings ?? 1) < 0.2) cost += 0.8;
  return cost;
}
const GROUPS = new Set('family team crew village police crowd couple crowd'.split(' '));

/** "There is a cat", "behind him stands a boy" */
function thereAt(reader: Reader, from: number): Found<Deed>[] {
  const { words } = reader;
  const found: Found<Deed>[] = [];
  if (isWord(words[from], 'there', 'here')) {
    for (const form of ['does', 'do', 'did'] as const)
      for (const one of reader.deeds(from + 1, form))
        if (one.it.what)
          found.push({ to: one.to, cost: one.cost, it: { ...one.it, from, by: one.it.what, what: undefined } });
  }
  return found;
}

/** "In the library, the maid pulls out a book"; "When she looks up, the swing is empty" */
function frontedAt(reader: Reader, from: number): Found<Deed>[] {
  const { words } = reader;
  const word = words[from];
  const found: Found<Deed>[] = [];
  const go = (at: number, cost: number, change: (deed: Deed) => Deed) => {
    const comma = isWord(words[at], ',') ? 1 : 0;
    for (const one of reader.clauses(at + comma))
      found.push({ to: one.to, cost: cost + one.cost + (comma ? 0.2 : 0.5), it: { ...change(one.it), from } });
  };
  const adverb = as(word, 'adverb') ?? as(word, 'and');
  if (adverb)
    go(from + 1, adverb.cost + 0.2, deed => ({ ...deed, how: as(word, 'and') ? deed.how : [word!.word, ...deed.how] }));
  if (as(word, 'lead'))
    for (const one of reader.nouns(from + 1))
      go(one.to, one.cost + 0.4, deed => ({ ...deed, leads: [{ how: word!.word, noun: one.it }, ...deed.leads] }));
  if (as(word, 'link'))
    for (const one of reader.clauses(from + 1))
      go(one.to, one.cost + 0.3, deed => ({
        ...deed,
        asides: [{ link: `${word!.word} first`, deed: one.it }, ...deed.asides],
      }));
  for (const one of reader.nouns(from))
    if (!one.it.and && kindOf(one.it.words.at(-1) ?? '') === 'time')
      go(one.to, one.cost + 0.5, deed => ({
        ...deed,
        how: [
          ...deed.how,
          words
            .slice(from, one.to)
            .map(({ word }) => word)
            .join(' '),
        ],
      }));
  return found;
}
