/*
 * Turns a parsed noun phrase into the ids of entities in a shared mention tracker, and adds an
 * entity where no earlier one fits. `who` resolves one phrase, follows its "and" chain, and then
 * reports the ids to the tracker. A phrase is tested in a fixed order: negation, pronoun, counting
 * word or film term, member of a group, and last an ordinary noun that is looked up or added.
 * Places and belongings go through `bind`, which calls `who` again, so nested phrases are resolved
 * by recursion. Drafts are changed in place.
 */
import { findFirstPronoun } from '../pronouns';
import { impliedGenderOf } from './impliedGender';
import type { ClauseRole, MentionTracker, UnfinishedNamedEntity } from './mentions';
import { categorizeNounWord, isAlive, isCompoundTerm } from './nounKinds';
import type { EntityKind } from './parsedText';
import type { NounPhrase, PrepositionalPhrase, VerbPhrase } from './tree';
import { FILM_TERMS } from './videoWords';

interface Naming {
  /** Returns the ids of the people and things in a noun phrase; empty for "nobody". */
  who(noun: NounPhrase, subject: readonly number[], role: ClauseRole): readonly number[];
  /** Adds a place or a belonging to a person or thing. */
  bind(draft: UnfinishedNamedEntity, lead: PrepositionalPhrase): void;
  camera(): number;
}

/** Actions within the phrase, as in "a girl holding a lantern", are passed to `onDeed`. */
export function createNounPhraseResolver(
  people: MentionTracker,
  textOf: (from: number, to: number) => string,
  onDeed: (verbPhrase: VerbPhrase, ids: readonly number[]) => void,
): Naming {
  // Taken once, so the code relies on the tracker growing this same array. Ids serve as indexes
  // into it.
  const { named } = people;

  // The phrase's own ids come before those joined by "and", so callers that take the first id get
  // the first person or thing named. The set drops an id that two joined phrases share. The joined
  // part is mentioned first by its own call, then the whole list.
  function who(noun: NounPhrase, subject: readonly number[], role: ClauseRole): readonly number[] {
    const own = oneOf(noun, subject, role);
    const ids = [...new Set([...own, ...(noun.and ? who(noun.and, subject, role) : [])])];
    people.mention(ids, role);
    return ids;
  }

  function oneOf(noun: NounPhrase, subject: readonly number[], role: ClauseRole): readonly number[] {
    if (noun.article === 'no') return [];
    if (noun.pronoun) return byPronoun(noun.pronoun, noun, subject);
    const word = noun.words.at(-1) ?? '';
    const [first, ...leads] = noun.leads;
    const of = first?.how === 'of' ? first.noun : undefined;
    // With "of", the second noun is the real subject. "A pair of dancers" becomes dancers with a
    // count of 2, "a crowd of dancers" becomes many. A film term is added as an entity of its own
    // but not returned, and the noun after it keeps its own count. Later places and actions move
    // to the inner noun, as they would otherwise be lost.
    if (of && !of.pronoun && (COUNTING.has(word) || FILM_TERMS.has(word))) {
      const isFilmTerm = FILM_TERMS.has(word);
      if (isFilmTerm) added({ ...noun, leads: [], deeds: [] }, undefined);
      const count = isFilmTerm ? of.count : word === 'pair' || word === 'couple' ? 2 : 'many';
      const inner = {
        ...of,
        count,
        isMany: of.isMany || !isFilmTerm,
        leads: [...of.leads, ...leads],
        deeds: [...of.deeds, ...noun.deeds],
      };
      // A counting phrase starts at the outer noun, so the quoted text includes "a pair of".
      return who(isFilmTerm ? inner : { ...inner, from: noun.from }, subject, 'object');
    }
    // Words such as "one" or "third" pick from a group already mentioned. "Second" does so only as
    // plain "the second". "The group on the hill" is an ordinary noun, because its first
    // preposition isn't "of".
    const isAmong =
      AMONG.test(word) &&
      (word !== 'second' || (noun.article === 'the' && !noun.qualities.length)) &&
      !(first && !of && PAIRS.test(word));
    if (isAmong && !noun.called) return [addMemberOfGroup(noun, of, subject, role)];
    // The owner must be resolved first, because the search for an earlier mention depends on it.
    const whose = noun.whose ? who(noun.whose, subject, 'place')[0] : ownerOf(noun, subject);
    const known = people.again(noun, whose);
    const id = known ?? added(noun, whose);
    const draft = named[id]!;
    // A new entity already received its qualities in `added`, so only a known one needs them
    // merged, without duplicates.
    if (known !== undefined) draft.qualities.push(...noun.qualities.filter(one => !draft.qualities.includes(one)));
    if (noun.also) addSecondDescription(draft, noun.also);
    return [addDetails(id, noun)];
  }

  // Places are bound before the actions are passed on, so `onDeed` finds them on the entity.
  function addDetails(id: number, { leads, deeds }: Pick<NounPhrase, 'leads' | 'deeds'>): number {
    for (const lead of leads) bind(named[id]!, lead);
    for (const verbPhrase of deeds) onDeed(verbPhrase, [id]);
    return id;
  }

  function ownerOf({ possessive, words }: NounPhrase, subject: readonly number[]): number | undefined {
    if (!possessive || /^(?:my|our|your|whose)$/.test(possessive)) return undefined;
    const [owner] = people.meant(possessive, subject, true);
    // Body parts need an owner, as in "his throat", because the picture shows this person; other belongings don't.
    const isBody = categorizeNounWord(words.at(-1) ?? '') === 'part' && /^(?:his|her)$/.test(possessive);
    return owner ?? (isBody ? people.expect(addPersonByPronoun(possessive)) : undefined);
  }

  // In "Anna, a tall sailor", the second description replaces the noun and name with "sailor". A
  // sex that is already known stays, and so do the kind and the quoted text.
  function addSecondDescription(draft: UnfinishedNamedEntity, also: NounPhrase) {
    draft.qualities.push(...also.qualities);
    const noun = also.words.at(-1);
    if (noun) [draft.noun, draft.name, draft.sex] = [noun, also.words.join(' '), draft.sex ?? impliedGenderOf(also)];
    addDetails(draft.id, also);
  }

  function bind(draft: UnfinishedNamedEntity, { how, noun }: PrepositionalPhrase) {
    // Skipped before `who` runs, because resolving would add entities: the absent thing after
    // "without", or a group member for the "seven" in "at seven".
    if (how === 'without' || isTimeOfDay(how, noun)) return;
    // The draft is the subject here, so a pronoun inside the phrase can mean it. The filter then
    // prevents a link from the draft to itself.
    const ids = who(noun, [draft.id], 'place').filter(id => id !== draft.id);
    // "Of" can be followed by an owner, as in "the steps of the manor", or by a content, as in "a cup of tea".
    const isOwned =
      how === 'of' &&
      draft.of === undefined &&
      ids.length > 0 &&
      Boolean(noun.article ?? noun.possessive ?? noun.whose ?? noun.called);
    if (isOwned) draft.of = ids[0];
    else draft.bonds.push(...ids.map(id => ({ how, id })));
  }

  function added(
    { words, qualities, called, count, isMany, from, to, deeds, article }: NounPhrase,
    of: number | undefined,
  ): number {
    const noun = words.at(-1) ?? '';
    const name = words.join(' ');
    // "Idea" doubles as "no useful compound kind", in which case the last noun alone decides.
    const whole = words.length > 1 && isCompoundTerm(name) ? categorizeNounWord(name) : 'idea';
    // "The camera" is the one that films, while "a camera" or "her camera" is an object in the
    // scene.
    const isFilmingCamera = noun === 'camera' && article !== 'a' && of === undefined;
    const isPlace = !noun && categorizeNounWord((called ?? '').toLowerCase()) === 'place';
    const own = isPlace ? 'place' : whole === 'idea' ? categorizeNounWord(noun) : whole;
    // A chest is furniture in "an old chest", and a body part in "his chest".
    const kind = own === 'part' && of === undefined && /^(?:chest|organ|trunk|horn|skull)$/.test(noun) ? 'thing' : own;
    const sex = impliedGenderOf({ words, called });
    // The quoted text stops before the first action, so "a girl holding a lantern" gives "a girl".
    // It keeps at least one word, even if the action starts at the same position.
    const end = deeds[0] ? Math.max(from + 1, deeds[0].from) : to;
    const draft = {
      kind: isFilmingCamera ? 'idea' : called && !isPlace && (!noun || kind === 'idea') ? 'person' : kind,
      noun: noun || (isPlace ? 'place' : sex === 'she' ? 'woman' : sex === 'he' ? 'man' : 'person'),
      name: name || called || '',
      told: textOf(from, end),
      qualities: qualities.filter(one => !/^(?:own|same|other)$/.test(one)),
      count: count ?? (isMany || article === 'every' ? 'many' : 1),
      sex,
      called,
      of,
      bonds: [],
    } satisfies Omit<UnfinishedNamedEntity, 'id'>;
    // The person may already be known as an owner, as in "Wind in her hair, a woman stands there".
    const expected = people.expected(draft);
    if (expected === undefined) return people.add(draft);
    // The draft has no id, so the entity keeps its own, and belongings that already point to it
    // stay correct.
    Object.assign(named[expected]!, draft);
    return expected;
  }

  // Always adds a new entity, which copies kind, noun, name and sex from the group's first member.
  // "Two of the dancers" becomes an entity of the dancers' kind that points to them through `of`.
  function addMemberOfGroup(
    noun: NounPhrase,
    of: NounPhrase | undefined,
    subject: readonly number[],
    role: ClauseRole,
  ): number {
    const group = of ? who(of, subject, 'place') : people.several(role !== 'subject');
    // In "from one ship to the other", the other one is also a ship.
    const one = named[group[0] ?? (role === 'subject' ? -1 : (people.meant('it', subject)[0] ?? named.length - 1))];
    const id = people.add({
      kind: one?.kind ?? 'person',
      noun: one?.noun ?? 'person',
      name: one?.name ?? 'person',
      told: textOf(noun.from, noun.deeds[0]?.from ?? noun.to),
      qualities: [...noun.qualities],
      count: noun.count ?? (noun.isMany ? 'many' : 1),
      sex: one?.sex,
      of: group[0],
      bonds: [],
    });
    // The "of" phrase was resolved above. Binding it again would resolve it twice and could link
    // the group a second time.
    return addDetails(id, { ...noun, leads: noun.leads.filter(({ noun }) => noun !== of) });
  }

  const plain = (kind: EntityKind, name: string, more: Partial<UnfinishedNamedEntity> = {}) =>
    people.add({ kind, noun: kind, name, told: name, qualities: [], count: 1, bonds: [], ...more });

  function byPronoun(pronoun: string, noun: NounPhrase, subject: readonly number[]): readonly number[] {
    if (/^(?:nobody|no one|nothing)$/.test(pronoun)) return [];
    // "Another" gets a made-up match, so that it counts as one person below. "Everything" gives a
    // thing with count "many".
    const anybody =
      /^(some|any|every)(one|body|thing)$/.exec(pronoun) ?? (pronoun === 'another' ? ['', '', 'one'] : undefined);
    if (anybody) {
      const id = plain(anybody[2] === 'thing' ? 'thing' : 'person', pronoun, {
        count: anybody[1] === 'every' ? 'many' : 1,
      });
      return [addDetails(id, noun)];
    }
    // "Us" means the camera, because the viewer looks through it.
    if (/^(?:us|you|yourself)$/.test(pronoun)) return [camera()];
    const isWe = /^(?:we|ourselves)$/.test(pronoun);
    if (isWe || /^(?:i|me|myself|mine)$/.test(pronoun)) {
      // The narrator is found by the name "I", so repeated first-person pronouns share one entity.
      // "We" adds the person who was added last, if there is one.
      const teller = named.find(({ name }) => name === 'I')?.id ?? plain('person', 'I');
      const other = named.findLast(({ kind, id }) => kind === 'person' && id !== teller);
      return isWe && other ? [teller, other.id] : [teller];
    }
    const found =
      noun.leads[0]?.how === 'of' ? who(noun.leads[0].noun, subject, 'place') : people.meant(pronoun, subject);
    if (found.length) for (const verbPhrase of noun.deeds) onDeed(verbPhrase, found);
    // An unresolved "it", "that" or "this" stays empty, while other pronouns go on to produce a
    // person.
    if (found.length || /^(?:it|that|this)$/.test(pronoun)) return found;
    // Some users who aren't native speakers write "him" for a thing.
    const thing = named.some(({ kind }) => isAlive(kind)) ? undefined : named.find(({ kind }) => kind === 'thing');
    if (thing && pronoun === 'him' && !subject.includes(thing.id)) return [thing.id];
    return [addPersonByPronoun(pronoun)];
  }

  // A pronoun that shows no sex, as a plural does, gives a "person" with count "many".
  function addPersonByPronoun(pronoun: string): number {
    const sex = findFirstPronoun(pronoun);
    const name = sex === 'she' ? 'woman' : sex === 'he' ? 'man' : 'person';
    const id = plain('person', name, { noun: name, told: pronoun, sex, count: sex ? 1 : 'many' });
    people.mention([id], 'place');
    return id;
  }

  // Looks for the same noun and kind that `added` gives the filming camera, so both ways lead to
  // one entity, and a camera that someone holds isn't mistaken for it.
  const camera = () =>
    named.find(({ noun, kind }) => noun === 'camera' && kind === 'idea')?.id ??
    plain('idea', 'camera', { noun: 'camera' });

  return { who, bind, camera };
}

const set = (words: string) => new Set(words.split(' '));
const COUNTING = set(
  'hundred thousand million dozen hundreds thousands dozens millions lot lots pair couple group bunch crowd swarm flock herd pack number handful row kind sort choir team troupe gang crew queue line army horde band family class trio circle',
);
const PAIRS = /^(?:pair|group)$/;
/**
 * Matches the whole word, and numbers only up to two digits, so "100" doesn't pick from a group.
 */
const AMONG =
  /^(?:pair|group|one|ones|two|three|four|five|six|seven|eight|nine|ten|\d{1,2}|others?|first|second|third|fourth|last|next|eldest|youngest|smallest|biggest|oldest|tallest)$/;

/**
 * A bare number after these prepositions, as in "at seven" or "until ten".
 */
export const isTimeOfDay = (how: string, { words, count }: NounPhrase) =>
  (how === 'at' || how === 'until' || how === 'after' || how === 'for') &&
  words.length === 1 &&
  count !== undefined &&
  AMONG.test(words[0]!);

export const isNegativeNounPhrase = (noun: NounPhrase | undefined) =>
  noun !== undefined && (noun.article === 'no' || /^(?:nobody|no one|nothing|none|neither)$/.test(noun.pronoun ?? ''));
export const hasLivingBeing = (named: readonly UnfinishedNamedEntity[], ids: readonly number[]) =>
  ids.some(id => isAlive(named[id]!.kind));
