/*
 * Turns parsed sentences into entities, events in the order they happen, and sights without an
 * event. Each piece of a sentence goes through `happen`, which settles the subject and the order
 * of side clauses; `addVerbEvent` then unwraps helper verbs until `push` records an event or
 * `addState` changes an entity. The mention tracker, the current words, the last subject and the
 * queue of postponed actions are shared by the nested functions. Order matters throughout, because
 * each resolved noun can change what later pronouns refer to.
 */
import { verbCategoriesOf } from '../hypernyms';
import { findFirstPronoun } from '../pronouns';
import { createMentionTracker, isReflexive } from './mentions';
import type { EntityRelation, MentionWithoutEvent, ParsedEvent, ParsedText } from './parsedText';
import {
  convertClausesToLocations,
  findEventInNounPhrase,
  findRequestedPictureContent,
  isImpersonalSentence,
  simplifyVerbPhrase,
} from './phrases';
import { createNounPhraseResolver, hasLivingBeing, isNegativeNounPhrase, isTimeOfDay } from './resolveNounPhrases';
import { splitSentenceIntoPieces } from './sentence';
import { findPossibleWordClass } from './sentenceParser';
import type { NounPhrase, VerbPhrase } from './tree';
import {
  AUXILIARY_VERBS,
  CONTINUATION_VERBS,
  EVENT_PHASE_OF_VERB,
  GIVING_VERBS,
  OBLIGATION_VERBS,
  PERCEPTION_VERBS,
  STATE_VERBS,
  VERBS_WITH_ACTING_OBJECT,
} from './verbLists';
import { objectUsageOfVerb } from './verbObjectUsage';
import {
  CAMERA_INSTRUCTION_VERBS,
  CAMERA_MOVEMENT_VERBS,
  CAMERA_ONLY_VERBS,
  FILM_TERMS,
  REQUEST_VERBS,
} from './videoWords';
import type { WordToken } from './words';

/** What is already known about an event before its verb is read. */
interface Scene {
  /**
   * For passive verbs these are the ids to whom it is done, until `addPassiveEvent` turns them
   * into objects.
   */
  by: readonly number[];
  /** Ids of the objects, if they were named before the verb, as in "the lamp that she passes". */
  what?: readonly number[];
  where?: readonly EntityRelation[];
  isMeanwhile?: boolean;
  /**
   * Negation from an outer verb; a negated inner verb cancels it.
   */
  isNot?: boolean;
  phase?: ParsedEvent['phase'];
  /**
   * Set when somebody causes or perceives the event; it also keeps the doer from becoming
   * `previousSubject`.
   */
  through?: ParsedEvent['through'];
}

export function resolveEntitiesAndEvents(text: string, sentences: readonly (readonly WordToken[])[]): ParsedText {
  const people = createMentionTracker();
  const { named } = people;
  const events: ParsedEvent[] = [];
  const sights: MentionWithoutEvent[] = [];
  // Positions in phrases are indexes into this sentence, so it has to be replaced before any
  // phrase of the next one is handled.
  let words: readonly WordToken[] = [];
  // Doer for verbs without a subject. It survives the end of a sentence, so "Walks on." still has
  // one.
  let previousSubject: readonly number[] = [];
  /**
   * Actions within a noun phrase, which are added after the main action: in "a girl holding a lantern walks", walking
   * comes first.
   */
  let later: { at: number; tellIt: () => void }[] = [];

  // `to` is exclusive, but at least one word is taken even if the range is empty. Line breaks
  // within the range become single spaces.
  const textOf = (from: number, to: number) => {
    const [first, last] = [words[from], words[Math.max(from, to - 1)]];
    return first && last ? text.slice(first.from, last.to).replace(/\s+/g, ' ') : '';
  };
  // The callback receives the deeds attached to a noun while that noun is being resolved, together
  // with its ids.
  const { who, bind, camera } = createNounPhraseResolver(people, textOf, (verbPhrase, ids) => {
    // In "a runner who fell", the fall happened before everything else in the sentence.
    if (verbPhrase.gap === 'by' && (verbPhrase.form === 'did' || verbPhrase.inner?.form === 'done'))
      happenTo(verbPhrase, ids);
    else later.push({ at: verbPhrase.from, tellIt: () => happenTo(verbPhrase, ids) });
  });

  // Each main action gets a queue of its own, so nested calls don't mix theirs. The outer queue is
  // put back before the postponed actions run, and these follow in text order.
  function addEventWithInnerActions(tellIt: () => void) {
    const waiting = later;
    later = [];
    tellIt();
    const own = later;
    later = waiting;
    for (const one of own.sort((a, b) => a.at - b.at)) one.tellIt();
  }

  function happenTo(verbPhrase: VerbPhrase, ids: readonly number[]) {
    if (verbPhrase.gap === 'by') return happen(verbPhrase, { by: ids, isMeanwhile: verbPhrase.form === 'doing' });
    // In "the room where she sleeps" the room becomes the place, and `happen` finds the doer from
    // the phrase itself.
    if (verbPhrase.gap === 'where') return happen(verbPhrase, { by: [], where: ids.map(id => ({ how: 'in', id })) });
    // "Covered in moss" is a state, but "held by a boy" is an action of the boy.
    if (!verbPhrase.by && verbPhrase.verb !== 'be' && !verbPhrase.leads.some(({ how }) => how === 'by'))
      return addState({ ...verbPhrase, qualities: [participleOf(verbPhrase), ...verbPhrase.qualities] }, ids, true);
    if (!verbPhrase.by) return addPassiveEvent(verbPhrase, { by: ids, isMeanwhile: true });
    // A clause about the viewer is no event, as in "something that we can't see".
    if (!/^(?:i|we|you)$/.test(verbPhrase.by.pronoun ?? ''))
      happen(verbPhrase, { by: [], what: ids, isMeanwhile: true });
  }

  // The order of the calls here is the order of the events: clauses in front, clauses introduced
  // by "when" or "after", the main action, the remaining clauses, and finally the verb joined by
  // "and".
  function happen(told: VerbPhrase, scene: Scene) {
    const verbPhrase = convertClausesToLocations(simplifyVerbPhrase(told));
    let by = scene.by;
    const fronted = verbPhrase.asides.filter(({ link }) => / first$/.test(link));
    // Whether a pronoun refers to a person who is named later, as in "Before she leaves, the nurse kisses him".
    const isAhead = fronted.some(
      ({ deed: { by: other } }) => other?.pronoun && !people.meant(other.pronoun, []).length,
    );
    // The nurse is resolved first, so that "she" has somebody to refer to. Below, the subject
    // isn't resolved a second time.
    if (isAhead && verbPhrase.by) by = who(verbPhrase.by, [], 'subject');
    // A fronted "before" clause is held back until the main action is told.
    for (const { link, deed: other } of fronted) if (!AFTER.test(link)) happen(other, { by });
    if (!verbPhrase.by && CAMERA_ONLY_VERBS.has(verbPhrase.verb)) by = [camera()];
    addEventWithInnerActions(() => {
      if (verbPhrase.by && !(isAhead && by.length))
        by =
          isImpersonalSentence(verbPhrase) || isViewerPerceiving(verbPhrase) ? [] : who(verbPhrase.by, [], 'subject');
      // In "she smiles when he arrives", the arrival is told first although it is written last.
      for (const { link, deed: other } of verbPhrase.asides) if (BEFORE.test(link)) happen(other, { by });
      // After "she makes him laugh and leaves", the one who leaves is she; the laughing has
      // `through` and doesn't replace her.
      if (by.length && !scene.through) previousSubject = by;
      // Two negations, one from the scene and one from the verb, cancel each other. A subject such
      // as "nobody" negates in any case.
      addVerbEvent(verbPhrase, {
        ...scene,
        by,
        isNot: (scene.isNot ?? false) !== (verbPhrase.isNot ?? false) || isNegativeNounPhrase(verbPhrase.by),
      });
    });
    // What comes after "before" or "until" follows the main action; other clauses, such as those
    // with "while", run at the same time. Comparisons such as "as if" are left out here.
    for (const { link, deed: other } of verbPhrase.asides)
      if (!isBefore(link) && !UNREAL.test(link)) happen(other, { by, isMeanwhile: !AFTER.test(link) });
    // The second verb shares the doers, and a negative subject such as "nobody" negates it too.
    if (verbPhrase.next) happen(verbPhrase.next, { by, isNot: isNegativeNounPhrase(verbPhrase.by) });
  }

  function addVerbEvent(verbPhrase: VerbPhrase, scene: Scene) {
    const { verb, inner, what } = verbPhrase;
    const { by } = scene;
    // In "sees a man running" the running is the event, the man its doer and the seeing goes to
    // `through`. The deed is cut from the noun first, or it would be told twice.
    const seen = what?.deeds.at(-1);
    if (PERCEPTION_VERBS.has(verb) && seen?.gap === 'by' && seen.form === 'doing' && what)
      return happen(seen, {
        ...scene,
        by: who({ ...what, deeds: what.deeds.slice(0, -1) }, by, 'object'),
        through: throughOf(verb, by),
      });
    // A sentence such as "but hers does" names no event of its own.
    if (verb === 'do' && !inner && !what) return;
    if (!inner) return isState(verbPhrase) ? addState(verbPhrase, by) : push(verbPhrase, scene);
    // The helper verb disappears, so its places, manner and start position are handed to the inner
    // verb.
    const whole: VerbPhrase = {
      ...inner,
      from: verbPhrase.from,
      leads: [...inner.leads, ...verbPhrase.leads],
      how: [...verbPhrase.how, ...inner.how],
      qualities: [...inner.qualities, ...verbPhrase.qualities],
    };
    if ((verb === 'be' || verb === 'get') && inner.form === 'done')
      // In "is supposed to leave", leaving is the event.
      return inner.inner && !inner.what && OBLIGATION_VERBS.has(inner.verb)
        ? happen(inner.inner, { ...scene, phase: 'try' })
        : addPassiveEvent(whole, scene);
    if (verb === 'be' && verbPhrase.particle) return happen(whole, { ...scene, phase: 'try' });
    // In "lets go of the balloon", "let go" is a single verb and the balloon its object.
    if (verb === 'let' && inner.verb === 'go' && !what) {
      const of = whole.leads.find(({ how }) => how === 'of');
      return push(
        { ...whole, verb, particle: 'go', what: of?.noun, leads: whole.leads.filter(lead => lead !== of) },
        scene,
      );
    }
    // "Stops dancing" ends the dancing, but "stops to look" doesn't end the looking, so the phase
    // is dropped there.
    const phase = EVENT_PHASE_OF_VERB[verb] === 'stop' && inner.form === 'do' ? undefined : EVENT_PHASE_OF_VERB[verb];
    // The phase of the nearer helper verb wins over one from further out.
    if (!what && (AUXILIARY_VERBS.has(verb) || phase || CONTINUATION_VERBS.has(verb)))
      return happen(whole, { ...scene, phase: phase ?? scene.phase });
    // In "makes him laugh", the object of the outer verb becomes the doer of the inner one.
    if (what && VERBS_WITH_ACTING_OBJECT.has(verb))
      return happen(whole, { ...scene, by: who(what, by, 'object'), through: throughOf(verb, by) });
    // Two separate events: in "sits reading" the second runs at the same time, while a purpose, as
    // in "climbs up to see", is only tried.
    push({ ...verbPhrase, inner: undefined }, scene);
    happen(inner, inner.form === 'doing' ? { by, isMeanwhile: true } : { by, phase: 'try' });
  }

  /**
   * Returns the verb that perceives an event, and its subjects. In "you can hear the ice sing", only the viewer hears
   * it, so there is none.
   */
  const throughOf = (verb: string, by: readonly number[]) =>
    !by.length || named[by[0]!]?.noun === 'camera' ? undefined : { verb, by };

  function addState(verbPhrase: VerbPhrase, by: readonly number[], isAside = false) {
    const had = verbPhrase.what ? who(verbPhrase.what, by, 'object') : [];
    // In "it is about a baker", "it" stands for nothing in the scene, so only the baker is added.
    if (!by.length) for (const { noun } of verbPhrase.leads) who(noun, by, 'object');
    // A state changes the entity instead of adding an event. "Isn't tired" is stored as "not
    // tired", and a negated state creates no bonds.
    for (const id of by) {
      const draft = named[id]!;
      const qualities = verbPhrase.qualities.map(one => (verbPhrase.isNot ? `not ${one}` : one));
      draft.qualities.push(...qualities.filter(one => !draft.qualities.includes(one)));
      if (!verbPhrase.isNot) {
        for (const lead of verbPhrase.leads) bind(draft, lead);
        // "Has a sword" becomes the bond "with", "is a wax figure" the bond "is". An entity never
        // gets such a bond to itself.
        const how = verbPhrase.verb === 'have' ? 'with' : 'is';
        draft.bonds.push(...had.filter(other => other !== id).map(other => ({ how, id: other })));
      }
    }
    if (!isAside) sights.push({ ids: [...by, ...had], told: textOf(verbPhrase.from, verbPhrase.to) });
  }

  // The parsed verb is in its dictionary form, so the word as written is looked up: "covered" for
  // "cover". If none is found, the dictionary form is used.
  const participleOf = ({ from, verb }: VerbPhrase) =>
    words.slice(from).find(word => findPossibleWordClass(word, 'verb')?.base === verb)?.word ?? verb;

  function addPassiveEvent(verbPhrase: VerbPhrase, scene: Scene) {
    const { by: whom } = scene;
    const doer = verbPhrase.leads.find(({ how }) => how === 'by');
    // "Is frightened" describes somebody, but "is frightened by a dog" has a doer and becomes an
    // event.
    if (!doer && isParticipleOfState(verbPhrase.verb))
      return addState({ ...verbPhrase, qualities: [participleOf(verbPhrase)] }, whom);
    // The phrase with "by" supplies the doer and is removed from `leads`, so that it isn't
    // recorded as a place. Without it `by` stays empty, as in "a window is broken".
    addEventWithInnerActions(() =>
      push(
        { ...verbPhrase, leads: verbPhrase.leads.filter(lead => lead !== doer) },
        { ...scene, by: doer ? who(doer.noun, whom, 'subject') : [], what: whom },
      ),
    );
    for (const { link, deed: other } of verbPhrase.asides)
      if (!UNREAL.test(link)) happen(other, { by: whom, isMeanwhile: true });
    // In "is lifted and carried", the second verb is passive too and happens to the same ones.
    if (verbPhrase.next) addPassiveEvent(verbPhrase.next, { by: whom });
  }

  function push(
    verbPhrase: VerbPhrase,
    { by, what = [], where: places = [], isMeanwhile, isNot, phase, through }: Scene,
  ) {
    // Pronouns in the objects and places are resolved in relation to the doers, or to those acted
    // on if no doer is known.
    const subject = by.length ? by : what;
    const first = verbPhrase.what ? who(verbPhrase.what, subject, 'object') : [];
    const second = verbPhrase.second && who(verbPhrase.second, subject, 'object');
    // With two objects the first one receives: in "gives her a letter", "her" goes to `to` and the
    // letter to `what`.
    const to = second ? [...first] : [];
    const where = [...places];
    const asWell: string[] = [];
    for (const { how, noun } of verbPhrase.leads) {
      // "In half", "by himself", "on her own" and "at night" name no place, so their text goes to
      // `how` and no entity is created.
      const isManner =
        (how === 'in' && /^(?:two|three|half)$/.test(noun.words.join())) ||
        (how === 'by' && isReflexive(noun.pronoun ?? '')) ||
        noun.words[0] === 'own' ||
        isTimeOfDay(how, noun);
      if (isManner) {
        // The range starts one word before the noun to include the preposition.
        asWell.push(textOf(noun.from - 1, noun.to));
        continue;
      }
      // In "puts a button in it", "it" can't be the button.
      const others = noun.pronoun && !isReflexive(noun.pronoun) ? [...subject, ...first] : subject;
      const own = PLACES_AROUND_PERSON.test(how) ? findSubjectOfPronoun(noun.pronoun, subject, first) : [];
      // The noun after "without" isn't resolved at all, which keeps absent things out of `named`.
      const ids = how === 'without' ? [] : own.length ? own : who(noun, others, 'place');
      // "Gives a letter to the girl" has a receiver; with a lifeless goal or another verb, "to"
      // remains a place.
      if (how === 'to' && GIVING_VERBS.has(verbPhrase.verb) && hasLivingBeing(named, ids)) to.push(...ids);
      else where.push(...ids.map(id => ({ how, id })));
    }
    // An event can't be simultaneous with a previous one if it is the first, so the flag needs a
    // non-empty list.
    events.push({
      verb: verbPhrase.verb,
      particle: verbPhrase.particle,
      by,
      what: [...what, ...(second ?? first)],
      to,
      where,
      how: [...verbPhrase.how, ...verbPhrase.qualities, ...asWell],
      says: verbPhrase.says,
      through,
      phase,
      isNot: Boolean(isNot) || isNegativeNounPhrase(verbPhrase.what),
      isMeanwhile: Boolean(isMeanwhile) && events.length > 0,
      told: textOf(verbPhrase.from, verbPhrase.to),
    });
  }

  // Lets "him" or "her" mean the subject itself, as in "he looks behind him". If somebody else
  // fits the pronoun, the result is empty and the caller resolves it in the usual way.
  function findSubjectOfPronoun(pronoun = '', subject: readonly number[], object: readonly number[]) {
    const sex = /^(?:him|her)$/.test(pronoun) ? findFirstPronoun(pronoun) : undefined;
    if (!sex || people.meant(pronoun, [...subject, ...object]).length) return [];
    // In "a ghost appears behind her", "her" can't be the ghost.
    return subject.filter(
      id => named[id]!.sex === sex || (object.length > 0 && people.meant(pronoun, object)[0] === id),
    );
  }

  function addVerblessNouns(noun: NounPhrase) {
    // The count tells afterwards whether the noun has brought events of its own. If so, no sight
    // is added.
    const before = events.length;
    const crashed = findEventInNounPhrase(noun);
    let ids: readonly number[] = [];
    if (crashed) happen(crashed, { by: [] });
    else
      addEventWithInnerActions(() => {
        ids = who(noun, [], 'subject');
        if (FILM_TERMS.has(noun.words.at(-1) ?? '')) previousSubject = [camera()];
        // The next verb belongs to the person who is described, as in "Kael, white hair, black coat, walks through the
        // snow".
        else if (hasLivingBeing(named, ids) || !hasLivingBeing(named, previousSubject)) previousSubject = ids;
      });
    // In "a girl holding a lantern" there is no main action that the holding could accompany, so
    // the flag is cleared.
    const first = events[before];
    if (first) first.isMeanwhile = false;
    else if (ids.length) sights.push({ ids, told: textOf(noun.from, noun.to) });
  }

  for (const sentence of sentences) {
    words = sentence;
    // Has to run before any noun of the new sentence is resolved.
    people.next();
    let isFirst = true;
    const pieces = splitSentenceIntoPieces(sentence);
    // `every` is also true for an empty list, hence the check of the length.
    if (pieces.length && pieces.every(piece => 'qualities' in piece))
      sights.push({ ids: [], told: textOf(0, sentence.length) });
    for (const piece of pieces) {
      if ('noun' in piece) addVerblessNouns(piece.noun);
      else if ('lead' in piece) addVerblessNouns(piece.lead.noun);
      else if ('deed' in piece) {
        const { deed: verbPhrase } = piece;
        // "We see a man" is handled like the plain "a man", so the viewer's seeing doesn't become
        // an event.
        const asked = findRequestedPictureContent(verbPhrase);
        if (asked) addVerblessNouns(asked);
        else if (!REQUEST_VERBS.has(verbPhrase.verb) || verbPhrase.by) {
          // Movement verbs mean the camera only at the start of a sentence; later ones belong to
          // the previous subject, unless they are plain-form instructions.
          const isFilming =
            (isFirst && CAMERA_MOVEMENT_VERBS.has(verbPhrase.verb)) ||
            (verbPhrase.form === 'do' && CAMERA_INSTRUCTION_VERBS.has(verbPhrase.verb));
          // If the phrase has its own subject, `by` is empty here, because `happen` resolves it.
          happen(verbPhrase, { by: verbPhrase.by ? [] : isFilming ? [camera()] : previousSubject });
        }
      }
      // Loose adjectives in front don't count, so a camera verb after them can still be the first
      // piece.
      if (!('qualities' in piece)) isFirst = false;
    }
  }
  return { named, events, sights };
}

/**
 * Verbs without a usage entry count as 1 and can qualify only through their first two categories.
 */
const isParticipleOfState = (verb: string) =>
  (objectUsageOfVerb(verb)?.withObject ?? 1) < 0.2 ||
  verbCategoriesOf(verb)
    .slice(0, 2)
    .some(one => one === 'emotion' || one === 'thought');

const isViewerPerceiving = ({ by, verb }: VerbPhrase) =>
  /^(?:we|you)$/.test(by?.pronoun ?? '') && PERCEPTION_VERBS.has(verb);

const PLACES_AROUND_PERSON =
  /^(?:behind|around|round|beside|before|in front of|above|over|under|below|beneath|next to|near|with|after)$/;

/**
 * The names tell when the clause happens, not which word introduces it: what follows "after" lies
 * before the main action, and what follows "before" lies after it.
 */
const BEFORE = /^(?:after|when|whenever|because|since|once)$/;
/**
 * Must cover exactly the clauses that `happen` tells ahead of the main action, or they would be
 * told twice or not at all.
 */
const isBefore = (link: string) => (/ first$/.test(link) && !AFTER.test(link)) || BEFORE.test(link);
const AFTER = /^(?:before|until|till|so|so that)(?: first)?$/;
const UNREAL = /^(?:as if|as though|if|like|without|than)$/;

/**
 * "Looks tired" is a state, but "looks tired at the door" has a place and stays an event.
 */
const isState = ({ verb, qualities, what, leads, particle }: VerbPhrase) =>
  verb === 'be' ||
  (verb === 'have' && what !== undefined) ||
  (qualities.length > 0 && STATE_VERBS.has(verb) && !what && !leads.length && !particle);
