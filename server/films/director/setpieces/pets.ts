/*
 * Finds a picture for somebody who surfs, holds a small pet, hides behind something thin, alights
 * on a flower, prowls around another or wakes up. Each reader looks for the words or the event it
 * knows, gives up with undefined as soon as something told doesn't fit, and otherwise returns a
 * Found. They keep no state and go by the Reading alone, so one can be run again on a reduced
 * wish, as `proven` does. Two kinds of number run through them: `shows` holds ids, which index
 * `told.named`, while `by`, `to` and `drawn` hold the places in the cast that `castOf` makes of
 * them.
 */
import { castOf, isAlive, isAnimal, membersOf, type Reader, type Reading } from './reading';

/** Animals on a board, in somebody's arms, behind a tree and on a flower. */

const idsIn = (reading: Reading, kind: (id: number) => boolean) =>
  castOf(
    reading,
    reading.told.named.filter(({ id }) => kind(id)).map(({ id }) => id),
  );
/**
 * Nouns ending in "folk" pass `isAnimal` too, so whoever is called so counts as a pet here,
 * whatever their `kind`.
 */
const petsIn = (reading: Reading) => idsIn(reading, id => isAnimal(reading, id));
/**
 * Places, weather, ideas and parts of a body are of other kinds, so none of them gets into `drawn`
 * by this way.
 */
const thingsIn = (reading: Reading) => idsIn(reading, id => reading.told.named[id]!.kind === 'thing');

/**
 * The word in the text is enough; events serve only to refuse. With none at all `done.some` is
 * false and the picture still stands.
 */
const surfing: Reader = reading => {
  const { told, text } = reading;
  if (!/\bsurf\w*\b/i.test(text)) return undefined;
  const pets = petsIn(reading);
  // All the living are in here, animals included, so the limit of two below counts a dog as well
  // as its owner.
  const people = castOf(
    reading,
    told.named.filter(isAlive).map(({ id }) => id),
  );
  // Whoever is no animal comes first: with the living at places [0, 1] and the pet at 0, the
  // filter leaves [1], the pets add 0, and `by` is [1, 0].
  const by = [...new Set([...people.filter(id => !pets.includes(id)), ...pets])].slice(0, 2);
  const done = told.events.filter(one => !one.isNot);
  if (
    !by.length ||
    people.length > 2 ||
    done.some(
      one => !/^(?:surf|ride|stand|be|go|wave|wear|balance|jump|smile|laugh|see|shine|have|catch)$/.test(one.verb),
    )
  )
    return undefined;
  return {
    pose: 'surfing',
    by,
    drawn: thingsIn(reading).filter(id => !by.includes(id)),
    shows: reading.called(
      /surf|wave|board|sea|ocean|beach|sunglass|wetsuit|bathtub|^(?:bath|tub|sun|water|sunset|camera|hair)$/,
    ),
    events: done,
    place: 'sea',
    isAlone: true,
    isWhole: true,
  };
};

const HOLDS = /^(?:hug|cuddle|pick|lift|carry|hold|cradle|rescue|save|comfort|embrace|warm|wrap|adopt)$/;
/** "A girl picks him up and puts him in her jacket" */
const cradling: Reader = reading => {
  const { told } = reading;
  const pets = told.named.filter(one => one.kind === 'animal');
  const people = told.named.filter(one => one.kind === 'person' && !/folk$/.test(one.noun));
  const [pet] = pets;
  // One animal, told of as a single one, and one person: a pet with a count of 2 fails. `SMALL` is
  // declared further down, which works because it is read only when the reader runs, after the
  // module has loaded.
  if (pets.length !== 1 || people.length !== 1 || !pet || !SMALL.test(pet.noun) || pet.count !== 1) return undefined;
  // The direction matters: the person must be the doer and the pet be in `what` or `to`, so a dog
  // that rescues a girl isn't taken.
  const event = reading.event(
    HOLDS,
    one => one.by.includes(people[0]!.id) && [...one.what, ...one.to].includes(pet.id),
  );
  const done = told.events.filter(one => !one.isNot);
  if (
    !event ||
    done.some(
      one =>
        !(
          HOLDS.test(one.verb) ||
          /^(?:put|find|take|get|be|rain|snow|sit|cry|shiver|smile|lick|wrap|see|go|walk|come|love|wear)$/.test(
            one.verb,
          )
        ),
    )
  )
    return undefined;
  // Somebody told of may still have no place in the cast, and then there is nobody to pose. Where
  // a member has several places, the first is used.
  const by = castOf(reading, [people[0]!.id]).slice(0, 1);
  const to = castOf(reading, [pet.id]).slice(0, 1);
  if (!by.length || !to.length) return undefined;
  return {
    pose: 'carrying',
    by,
    to,
    drawn: thingsIn(reading),
    shows: reading.called(/jacket|coat|arm|blanket|scarf|rain|box|street/),
    events: done,
    place: 'park',
  };
};
const SMALL =
  /^(?:cat|kitten|dog|puppy|rabbit|bunny|hamster|mouse|hedgehog|duckling|duck|chick|lamb|fox|cub|owl|penguin|squirrel|koala|otter|raccoon|piglet|pig|corgi|pug|dachshund|terrier|chihuahua|beagle|poodle|frog|turtle|monkey)$/;

const hiding: Reader = reading => {
  const { told, text } = reading;
  // "Try" is let in for "tries to hide", so the event alone proves nothing and the text below has
  // to speak of hiding.
  const event = reading.event(/^(?:hide|try)$/, one => one.by.some(id => isAnimal(reading, id)));
  // Up to four words may stand before the tree: in "hiding behind a very thin tree" they are "a
  // very thin". The gap before "behind" can't cross the end of a sentence.
  if (
    !event ||
    !/\bhid(?:e|es|ing|den)\b[^.!?]{0,20}\bbehind (?:\p{L}+ ){0,4}?(?:tree|pole|post|lamppost|lamp|stick|sapling|birch)\b/iu.test(
      text,
    )
  )
    return undefined;
  const by = castOf(reading, event.by).slice(0, 1);
  const done = told.events.filter(one => !one.isNot);
  if (!by.length || done.some(one => !/^(?:hide|try|be|look|peek|see|laugh|search|seek|find|walk)$/.test(one.verb)))
    return undefined;
  return {
    pose: 'hiding',
    by,
    to: idsIn(reading, id => isAlive(told.named[id]!))
      .filter(id => !by.includes(id))
      .slice(0, 1),
    drawn: thingsIn(reading).filter(id => !by.includes(id)),
    shows: reading.called(/tree|pole|post|lamp|stick/),
    events: done,
  };
};

const alighting: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:land|sit|settle|perch|alight)$/, one =>
    one.by.some(id =>
      /^(?:bee|butterfly|bumblebee|ladybird|ladybug|dragonfly|hummingbird)$/.test(told.named[id]!.noun),
    ),
  );
  if (!event) return undefined;
  const by = castOf(reading, event.by).slice(0, 1);
  // The words aren't anchored, so "sunflower" passes by its "flower". The first match with a place
  // in the cast is taken, since `what` needs one.
  const flower = membersOf(
    reading,
    told.named
      .filter(one => /flower|rose|tulip|daisy|poppy|blossom|lily|lavender|leaf|daffodil/.test(one.noun))
      .map(({ id }) => id),
  ).find(one => one.ids.length > 0);
  // A person told of anywhere ends it, even one who has no part in the event.
  if (!by.length || !flower || told.named.some(one => one.kind === 'person')) return undefined;
  return {
    pose: 'alighting',
    by,
    what: flower.ids[0],
    drawn: thingsIn(reading).filter(id => !by.includes(id) && id !== flower.ids[0]),
    shows: told.named.filter(one => one.kind !== 'animal').map(({ id }) => id),
    events: told.events.filter(one => !one.isNot),
    place: 'garden',
  };
};

/** "Two wolves circling each other" */
const prowling: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:circle|stalk|face|surround|eye)$/, one => one.by.some(id => isAnimal(reading, id)));
  // These are all the animals told of, not just the event's doers. A single member with two places
  // in the cast fills both places of `by`.
  const by = petsIn(reading);
  if (
    !event ||
    !by.length ||
    !/\beach other\b|\bone another\b/i.test(text) ||
    told.named.some(one => one.kind === 'person' && !/folk$/.test(one.noun))
  )
    return undefined;
  // Other verbs don't refuse the wish here, as they do when surfing or hiding; they are merely
  // left out of `events`.
  return {
    pose: 'prowling',
    by: by.slice(0, 2),
    drawn: thingsIn(reading).filter(id => !by.includes(id)),
    shows: told.named.filter(one => isAnimal(reading, one.id)).map(({ id }) => id),
    events: told.events.filter(
      one => !one.isNot && /^(?:circle|stalk|face|surround|eye|growl|snarl|be|look|snow)$/.test(one.verb),
    ),
  };
};

/** "A bear wakes up and stretches" */
const stretching: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:wake|stretch|yawn|awake|awaken)$/, one => one.by.some(id => isAnimal(reading, id)));
  const by = event ? castOf(reading, event.by).slice(0, 1) : [];
  const done = told.events.filter(one => !one.isNot);
  // `reading.alive` counts members, not places, so one member with several places passes and `by`
  // keeps the first. Without an event `by` is empty, which refuses as well.
  if (
    !by.length ||
    reading.alive.length !== 1 ||
    done.some(one => !/^(?:wake|stretch|yawn|awake|awaken|sleep|be|look|blink|open|get|stand|smile)$/.test(one.verb))
  )
    return undefined;
  return {
    pose: 'stretching',
    by,
    drawn: thingsIn(reading).filter(id => !by.includes(id)),
    shows: reading.called(/sleep|winter|eye|arm|morning|nap|bed|cave|den/),
    events: done,
  };
};

export const pets: readonly Reader[] = [stretching, prowling, surfing, cradling, hiding, alighting];
