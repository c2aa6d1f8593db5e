/*
 * Remembers the people and things of a text and decides to whom or what later words refer.
 * Entities are added once and get an id; each use of them is then recorded with its role and
 * sentence. Pronouns are resolved by scoring these recorded mentions, while repeated nouns and
 * names are looked up among the entities themselves. The caller must announce each new sentence,
 * since older mentions lose score and an expected owner is valid only within its sentence.
 */
import { hypernymsOfNoun } from '../hypernyms';
import { findFirstPronoun, genderImpliedByWords } from '../pronouns';
import { categorizeNounWord, isAlive } from './nounKinds';
import type { EntityRelation, NamedEntity } from './parsedText';
import type { NounPhrase } from './tree';

export interface UnfinishedNamedEntity extends NamedEntity {
  qualities: string[];
  bonds: EntityRelation[];
  sex?: 'he' | 'she';
}

export type ClauseRole = 'subject' | 'object' | 'place';

export interface MentionTracker {
  named: UnfinishedNamedEntity[];
  /** Must be called before each new sentence. */
  next(): void;
  add(draft: Omit<UnfinishedNamedEntity, 'id'>): number;
  /** Adds an owner who is named only later, as in "Her hair in the wind, a woman stands there". */
  expect(id: number): number;
  expected(draft: Omit<UnfinishedNamedEntity, 'id'>): number | undefined;
  mention(ids: readonly number[], role: ClauseRole): void;
  /** Returns the ids of the people or things to which a pronoun refers; empty if none fits. */
  meant(pronoun: string, subject: readonly number[], isOwner?: boolean): readonly number[];
  /** Finds an earlier mention of the same person or thing, such as "an old man" for "the old man". */
  again(noun: NounPhrase, of: number | undefined): number | undefined;
  /** Returns the last group that was mentioned, or else the last two people or things. */
  several(isAnything?: boolean): readonly number[];
}

interface Mention {
  ids: readonly number[];
  role: ClauseRole;
  sentence: number;
}

/**
 * This limits the number of stored mentions, not of words.
 */
const MAX_DISTANCE_WORDS = 60;

export function createMentionTracker(): MentionTracker {
  const named: UnfinishedNamedEntity[] = [];
  const mentions: Mention[] = [];
  let sentence = 0;
  let unnamed: number | undefined;
  // A single entity also counts as several if its count isn't exactly 1, as with "two men" or an
  // unknown number.
  const isSeveral = (ids: readonly number[]) => ids.length > 1 || named[ids[0]!]?.count !== 1;
  const areAlive = (ids: readonly number[]) => ids.some(id => isAlive(named[id]!.kind));

  // Groups with a living member come before groups of things. If there is none, two separately
  // mentioned individuals form the group: after "a man" and "a woman", "they" means both.
  const several = (isAnything = false): readonly number[] => {
    const groups = mentions.filter(({ ids }) => isSeveral(ids));
    if (isAnything && groups.length) return groups.at(-1)!.ids;
    const found = groups.findLast(({ ids }) => areAlive(ids));
    if (found) return found.ids;
    const all = [...new Set(mentions.flatMap(({ ids }) => ids))].filter(id => isAlive(named[id]!.kind));
    return all.length > 1 ? all.slice(-2) : (groups.at(-1)?.ids ?? []);
  };

  const chooseLikeliestCandidate = (
    fitOf: (draft: UnfinishedNamedEntity) => number,
    roles: Record<ClauseRole, number>,
    but: readonly number[],
  ) => {
    let found: { id: number; score: number } | undefined;
    for (const [i, { ids, role, sentence: told }] of mentions.entries())
      for (const id of ids) {
        const fit = but.includes(id) ? 0 : fitOf(named[id]!);
        // Each later mention adds 0.15 and each sentence in between takes away 1. In "the ball
        // hits the window and it breaks", the ball gets 5 + 1.2 = 6.2 and the window 5 + 1.6 +
        // 0.15 = 6.75, so the window is chosen. On a tie, the later mention wins.
        const score = fit + roles[role] + i * 0.15 + (told - sentence);
        if (fit > 0 && (!found || score >= found.score)) found = { id, score };
      }
    return found ? [found.id] : [];
  };

  // The first pronoun fixes the gender for good. Nouns such as "robot" are left out, because a
  // stored gender would keep them from being called "it" later.
  const storeGender = (id: number, sex: 'he' | 'she') => {
    const one = named[id]!;
    if (one.kind === 'person' && !NOUNS_ALSO_CALLED_IT.has(one.noun)) one.sex ??= sex;
  };

  const meant = (pronoun: string, subject: readonly number[], isOwner = false): readonly number[] => {
    if (isReflexive(pronoun)) return subject;
    if (/^(?:they|them|theirs?|both|all|these|those|neither|some|none)$/.test(pronoun)) {
      if (pronoun === 'their' && subject.length && isSeveral(subject)) return subject;
      const group = several();
      // Without any group, "they" can mean one living being.
      return group.length ? group : chooseLikeliestCandidate(({ kind }) => (isAlive(kind) ? 1 : 0), AS_SUBJECT, []);
    }
    const sex = findFirstPronoun(pronoun);
    const fitOf = sex ? fitFor(sex) : fitForIt;
    // An owner is usually the subject: in "the man raises his hand", "his" is the man's. The
    // thresholds demand a good fit, so a person doesn't own through "its" unless the noun is one
    // also called "it".
    if (isOwner && subject.length === 1 && fitOf(named[subject[0]!]!) >= (sex ? 4 : 3)) {
      if (sex) storeGender(subject[0]!, sex);
      return subject;
    }
    // Unless it is an owner, the pronoun can't mean the subject of its own clause: in "he sees
    // him", "him" is somebody else.
    const found = chooseLikeliestCandidate(
      fitOf,
      pronoun === 'it' ? AS_THING : /^s?he$/.test(pronoun) ? AS_SUBJECT : AS_OBJECT,
      isOwner ? [] : subject,
    );
    if (sex) for (const id of found) storeGender(id, sex);
    return found;
  };

  return {
    named,
    next: () => {
      sentence++;
      unnamed = undefined;
    },
    // The id is the index in `named`, and lookups rely on this, so entities must never be removed
    // or reordered.
    add: draft => named.push({ ...draft, id: named.length }) - 1,
    expect: id => {
      unnamed = id;
      return id;
    },
    // The awaited owner is handed out once, and only to a single person whose known gender agrees
    // with the one already stored.
    expected: ({ kind, sex, count }) => {
      const id = unnamed;
      if (id === undefined || kind !== 'person' || count !== 1 || (sex && sex !== named[id]!.sex)) return undefined;
      unnamed = undefined;
      return id;
    },
    // When the oldest mention is dropped, its entity stays in `named`, so a repeated noun can
    // still find it although pronouns can't.
    mention: (ids, role) => {
      if (ids.length) mentions.push({ ids, role, sentence });
      if (mentions.length > MAX_DISTANCE_WORDS) mentions.shift();
    },
    meant,
    again: (noun, of) => againIn(named, noun, of),
    several,
  };
}

export const isReflexive = (pronoun: string) => /sel(?:f|ves)$|^(?:each other|one another)$/.test(pronoun);

const AS_SUBJECT = { subject: 2, object: 1.5, place: 0 };
/**
 * Weight of each role if the pronoun is "it". The object is more likely than the subject: in "the ball hits the window
 * and it breaks", the window breaks.
 */
const AS_THING = { subject: 1.2, object: 1.6, place: 0 };
const AS_OBJECT = { subject: 0.5, object: 1.5, place: 0 };

const fitFor =
  (wanted: 'he' | 'she') =>
  ({ kind, sex, count, noun, name }: UnfinishedNamedEntity) => {
    // Groups, the speaker and anyone of the other gender are ruled out. Below, a known gender
    // counts more than a person whose gender is still open.
    if (count !== 1 || (sex && sex !== wanted) || name === 'I') return 0;
    // "He" and "she" can also mean a thing that looks alive, such as a teddy bear.
    return sex ? 8 : kind === 'person' ? 6 : kind === 'animal' ? 4 : isAlive(categorizeNounWord(noun)) ? 3 : 0;
  };

const NOUNS_ALSO_CALLED_IT = new Set(
  'monster robot android ghost skeleton golem giant doll baby snowman statue zombie alien creature figure spirit scarecrow'.split(
    ' ',
  ),
);

/**
 * Groups keep a tiny score, so that "it" can mean them if nothing else fits. People with a name or
 * gender are ruled out.
 */
function fitForIt({ kind, count, sex, called, noun }: UnfinishedNamedEntity): number {
  if (count !== 1) return 0.2;
  if (kind === 'person') return called || sex ? 0 : NOUNS_ALSO_CALLED_IT.has(noun) ? 5 : 1;
  if (kind === 'time') return 0;
  return kind === 'animal' ? 6 : kind === 'thing' ? 5 : kind === 'part' ? 4 : kind === 'place' ? 3 : 1;
}

const DIFFERENT = new Set('other another second next last third fourth new'.split(' '));
/** General nouns that can mean a person who was first mentioned with another noun: "the man" after "a baker". */
const PLAIN = new Set('man woman person'.split(' '));

/**
 * Tries the strictest match first and then looser ones: name, same noun, end of a compound, more
 * general noun. Undefined means that the phrase introduces somebody or something new.
 */
function againIn(
  named: readonly UnfinishedNamedEntity[],
  noun: NounPhrase,
  of: number | undefined,
): number | undefined {
  const { article, possessive, whose, called, count, words, qualities, isMany } = noun;
  if (called) {
    const wanted = called.toLowerCase();
    // Either name may contain the other, so "Anna" finds "Anna Smith" and the reverse.
    return named.findLast(one => {
      const own = one.called?.toLowerCase();
      return own !== undefined && (own.includes(wanted) || wanted.includes(own));
    })?.id;
  }
  const isBare = !article && !possessive && !whose && count === undefined;
  // Phrases such as "a man" or "two men" introduce somebody new unless an owner is given.
  if (!(article && /^(?:the|that|this|these|those)$/.test(article)) && of === undefined && !isBare) return undefined;
  if (qualities.some(one => DIFFERENT.has(one))) return undefined;
  const word = words.at(-1) ?? '';
  // After "the", new qualities are allowed: "the angry man" can be "an old man". Without an
  // article, every quality must already be known.
  const known = named.findLast(
    one =>
      one.noun === word &&
      (of === undefined || one.of === of) &&
      (one.count !== 1) === isMany &&
      (words.length === 1 || one.name === words.join(' ')) &&
      (!isBare || qualities.every(quality => one.qualities.includes(quality))),
  );
  if (known) return known.id;
  // Finds a compound by its end, such as "rowboat" for "the boat". Short words are excluded
  // because too many others end in them.
  const isShortForm = (one: UnfinishedNamedEntity) =>
    word.length > 3 && one.kind === 'thing' && one.noun !== word && one.noun.endsWith(word) && one.count === 1;
  const whole = article === 'the' && !isMany && words.length === 1 ? named.findLast(isShortForm) : undefined;
  if (whole) return whole.id;
  if (article !== 'the' || isMany || qualities.length || of !== undefined) return undefined;
  const sex = genderImpliedByWords([word]);
  const alike = named.filter(one => {
    if (one.count !== 1 || !isAlive(one.kind)) return false;
    const isPlainly =
      PLAIN.has(word) &&
      one.kind === 'person' &&
      (!one.sex || one.sex === sex) &&
      !PLAIN.has(one.noun) &&
      !NOUNS_ALSO_CALLED_IT.has(one.noun);
    return isPlainly || hypernymsOfNoun(one.noun).includes(word);
  });
  // With two or more candidates the reference is ambiguous, so none is chosen.
  return alike.length === 1 ? alike[0]!.id : undefined;
}
