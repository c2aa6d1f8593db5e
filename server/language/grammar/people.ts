import { kindsOf } from '../ancestry';
import { mensNames, womensNames } from '../firstNames';
import { genderOfWords, pronounIn } from '../pronouns';
import type { Bond, Named } from './told';
import type { Noun } from './tree';
import { isAlive } from './what';

/** Somebody or something that has been named, while more of it is told. */
export interface Draft extends Named {
  qualities: string[];
  bonds: Bond[];
}

interface Mention {
  ids: readonly number[];
  isSubject: boolean;
  sentence: number;
}

/** Who has been named so far, and who is meant when they are named again. */
export interface People {
  named: Draft[];
  /** Called at every sentence. */
  next(): void;
  add(draft: Omit<Draft, 'id'>): number;
  mention(ids: readonly number[], isSubject: boolean): void;
  /** Whom "she" or "them" means; nobody where nobody was named who could be. */
  meant(pronoun: string, subject: readonly number[]): readonly number[];
  /** "The old man" for "an old man" who was told of before. */
  again(noun: Noun, of: number | undefined): number | undefined;
  /** The newest who are several, or the newest two together. */
  several(isSomebody?: boolean): readonly number[];
}

export function peopleOf(): People {
  const named: Draft[] = [];
  const mentions: Mention[] = [];
  let sentence = 0;
  const isSeveral = (ids: readonly number[]) => ids.length > 1 || named[ids[0]!]?.count !== 1;
  const latest = (fits: (draft: Draft) => number, subject: readonly number[] = [], isSubjectBetter = 0) => {
    let [best, most] = [undefined as number | undefined, 0];
    for (const [i, mention] of mentions.entries())
      for (const id of mention.ids) {
        const fit = fits(named[id]!);
        if (fit <= 0 || subject.includes(id)) continue;
        const score = fit + i * 0.6 + (mention.sentence - sentence) * 0.5 + (mention.isSubject ? isSubjectBetter : 0);
        if (best === undefined || score >= most) [best, most] = [id, score];
      }
    return best;
  };
  const several = (isSomebody = true): readonly number[] => {
    for (let i = mentions.length - 1; i >= 0; i--) {
      const { ids } = mentions[i]!;
      if (isSeveral(ids) && (!isSomebody || ids.some(id => isAlive(named[id]!.kind)))) return ids;
    }
    const all = [...new Set(mentions.flatMap(({ ids }) => ids))].filter(id => isAlive(named[id]!.kind));
    return all.length > 1 ? all.slice(-2) : isSomebody ? several(false) : all;
  };
  const people: People = {
    named,
    next: () => {
      sentence++;
    },
    add: draft => named.push({ ...draft, id: named.length }) - 1,
    mention: (ids, isSubject) => {
      if (ids.length) mentions.push({ ids, isSubject, sentence });
      if (mentions.length > MOST) mentions.shift();
    },
    several,
    meant: (pronoun, subject) => {
      if (/sel(?:f|ves)$/.test(pronoun) || /^(?:each other|one another)$/.test(pronoun)) return subject;
      if (/^(?:they|them|their|theirs|both|all|these|those|neither|some|others)$/.test(pronoun)) {
        if (/^their$/.test(pronoun) && subject.length && isSeveral(subject)) return subject;
        const found = several(pronoun !== 'these' && pronoun !== 'those');
        if (found.length) return found;
        const one = latest(({ kind }) => (isAlive(kind) ? 1 : 0.1));
        return one === undefined ? [] : [one];
      }
      const sex = pronounIn(pronoun);
      const isOwn = /^(?:his|her|its)$/.test(pronoun);
      const fits = sex
        ? ({ kind, sex: other, count }: Draft) =>
            count !== 1 || (other && other !== sex)
              ? 0
              : other === sex
                ? 8
                : kind === 'person'
                  ? 6
                  : kind === 'animal'
                    ? 4
                    : 0
        : ({ kind, count, sex: other }: Draft) =>
            count !== 1
              ? 0.2
              : kind === 'animal'
                ? 6
                : kind === 'thing' || kind === 'part'
                  ? 5
                  : kind === 'person'
                    ? other
                      ? 0.5
                      : 3
                    : 2;
      const own = subject[0];
      if (isOwn && own !== undefined && subject.length === 1 && fits(named[own]!) >= (sex ? 4 : 3)) return subject;
      const one = latest(fits, isOwn || !subject.length ? [] : subject, /^(?:s?he|it)$/.test(pronoun) ? 2 : 0.5);
      return one === undefined ? [] : [one];
    },
    again: (noun, of) => {
      const word = noun.words.at(-1) ?? '';
      const isKnown =
        noun.article === 'the' ||
        noun.article === 'that' ||
        noun.article === 'this' ||
        of !== undefined ||
        Boolean(noun.called);
      const isBare = !noun.article && !noun.possessive && !noun.whose && noun.count === undefined;
      if (!isKnown && !isBare) return undefined;
      const wanted = noun.called?.toLowerCase();
      for (let i = named.length - 1; i >= 0; i--) {
        const one = named[i]!;
        if (wanted) {
          if (one.called && (one.called.toLowerCase().includes(wanted) || wanted.includes(one.called.toLowerCase())))
            return i;
          continue;
        }
        if (of !== undefined && one.of !== of) continue;
        if ((one.count !== 1) !== noun.isMany) continue;
        if (one.noun !== word) continue;
        if (noun.words.length > 1 && one.name !== noun.words.join(' ')) continue;
        if (
          noun.qualities.some(quality => DIFFERENT.has(quality)) ||
          noun.qualities.some(q => one.qualities.length && !one.qualities.includes(q) && isBare)
        )
          continue;
        return i;
      }
      if (noun.article !== 'the' || wanted || noun.isMany || noun.qualities.length) return undefined;
      // "The bird" for a parrot, "the woman" for a nurse
      const sex = genderOfWords([word]);
      const alike = named.filter(
        ({ noun: other, count, sex: own, kind }) =>
          count === 1 &&
          kind !== 'part' &&
          (kindsOf(other).includes(word) ||
            (PLAIN.has(word) && kind === 'person' && (!own || own === sex) && !PLAIN.has(other))),
      );
      return alike.length === 1 ? alike[0]!.id : undefined;
    },
  };
  return people;
}

const MOST = 60;
const DIFFERENT = new Set('other another second next last third fourth new'.split(' '));
const PLAIN = new Set('man woman person'.split(' '));

export function sexOf({ words, called }: Noun): 'he' | 'she' | undefined {
  const gender = genderOfWords(words) ?? genderOfWords(MORE.has(words.at(-1) ?? '') ? [MORE.get(words.at(-1)!)!] : []);
  if (gender && gender !== 'they') return gender;
  const names = called?.toLowerCase().split(' ') ?? [];
  if (names.some(name => womensNames.has(name) || /^(?:miss|mrs\.?|ms\.?|lady)$/.test(name))) return 'she';
  if (names.some(name => mensNames.has(name) || /^(?:mr\.?|sir|lord)$/.test(name))) return 'he';
  return undefined;
}

const MORE = new Map(
  'grandma woman|granny woman|grandson man|granddaughter woman|grandpa man|guy man|dad man|mom woman|mum woman|bride woman|groom man|gran woman|maiden woman|viking man|knight man|priest man|sheriff man|vicar man|butler man|maid woman|pharaoh man|samurai man|ronin man|midwife woman|grandfather man|gentleman man|lad man'
    .split('|')
    .map(row => row.split(' ') as [string, string]),
);
