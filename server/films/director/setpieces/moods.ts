/*
 * Stages small animal scenes in which a face or a gesture is the whole point. A reader usually
 * tests the raw text first, then counts the animals and people, and then looks at what happens.
 * Most of them check the events that are not negated against a list of verbs, and a single verb
 * outside it refuses the whole scene, so that a longer story isn't cut down to a cute picture.
 * PLAIN, animalsIn, thingsIn and peopleIn are shared, and changing one of them shifts several
 * scenes at once. The ids in by, to, what and drawn are cast ids, those in shows belong to told
 * nouns.
 */
import { besides, castOf, isAlive, isAnimal, type Reader, type Reading } from './reading';

/** Animals of whom one wants to see the face. */

const animalsIn = (reading: Reading) =>
  castOf(
    reading,
    reading.told.named.filter(one => isAnimal(reading, one.id)).map(({ id }) => id),
  );
const thingsIn = (reading: Reading) =>
  castOf(
    reading,
    reading.told.named.filter(one => one.kind === 'thing').map(({ id }) => id),
  );

/**
 * Allows for both kinds of apostrophe and for none in "doesn't", and for phrases such as "not even
 * impressed".
 */
const CALM =
  /\b(?:does ?n['’o]?t (?:even )?(?:care|move|react|look|blink|notice)|not (?:even )?(?:impressed|scared|afraid|bothered|care|caring)|unimpressed|ignores?|couldn['’]t care less|yawns?|licks? (?:its|his|her) paws?)\b/i;
/** "A ghost tries to scare a cat, the cat doesn't care" */
const unmoved: Reader = reading => {
  const { text } = reading;
  if (!CALM.test(text)) return undefined;
  const event = reading.event(
    /^(?:scare|frighten|roar|growl|shout|dance|threaten|impress|attack|try|scream|haunt|spook|bark|yell)$/,
  );
  const pets = animalsIn(reading);
  const by = event ? castOf(reading, event.by).slice(0, 1) : [];
  // The one who scares may be an animal too: when a dog barks at a cat, the dog is in by and is
  // skipped here, which leaves the cat.
  const to = pets.filter(id => !by.includes(id)).slice(0, 1);
  if (!event || !by.length || !to.length) return undefined;
  return {
    pose: 'unmoved',
    by,
    to,
    drawn: thingsIn(reading).filter(id => !by.includes(id) && !to.includes(id)),
    events: besides(reading, [event], /^(?:scare|frighten|care|be|yawn|lick|ignore|look|sleep|try|leave|give|sit)$/),
    place: 'living room',
  };
};

/** Two dogs that kiss, a cat and a mouse that cuddle. */
const cuddling: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:kiss|hug|cuddle|snuggle|nuzzle|embrace|love)$/, one =>
    one.by.some(id => isAnimal(reading, id)),
  );
  const pets = animalsIn(reading);
  // The event was found with some animal among its doers; now all of them must be animals, so "a
  // girl and a dog hug" is refused. A missing event ends here as well.
  if (!event?.by.every(id => isAnimal(reading, id))) return undefined;
  // Holds whoever receives the hug, told either as object or with "to". Nouns ending in "folk" are
  // not counted as people, here and in the readers below.
  const to = told.named.filter(one => event.what.includes(one.id) || event.to.includes(one.id));
  // Whoever hugs a person does so elsewhere.
  if (
    to.some(one => one.kind === 'person' && !/folk$/.test(one.noun)) ||
    !pets.length ||
    (pets.length < 2 && !/\beach other\b/i.test(text))
  )
    return undefined;
  // People may stand by without being part of the cuddle, two at most.
  const people = castOf(
    reading,
    told.named.filter(one => isAlive(one) && !isAnimal(reading, one.id)).map(({ id }) => id),
  ).slice(0, 2);
  const done = told.events.filter(one => !one.isNot);
  // With people present their doings must fit the scene as well: a couple may quarrel or kiss
  // behind the dogs, but if somebody cooks, the scene is refused. Without people the verbs are not
  // checked.
  if (
    people.length &&
    done.some(
      one =>
        !/^(?:kiss|hug|cuddle|snuggle|nuzzle|embrace|love|shout|argue|fight|yell|scream|quarrel|talk|be)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  // The first two animals cuddle, further ones are drawn with the things. The people move the
  // scene from the meadow to the garden.
  return {
    pose: 'cuddling',
    by: pets.slice(0, 2),
    to: people,
    drawn: [...pets.slice(2), ...thingsIn(reading)].filter(id => !people.includes(id)),
    shows: reading.called(/hedge|fence|heart|dog/),
    events: done,
    place: people.length ? 'garden' : 'meadow',
  };
};

/** "Kitten discovers snow for the first time" */
const discovering: Reader = reading => {
  const { told, text } = reading;
  if (!/\b(?:discover\w*|first time|first snow|never seen|sees? (?:the )?(?:snow|sea|rain))\b/i.test(text))
    return undefined;
  const by = animalsIn(reading).slice(0, 1);
  const done = told.events.filter(one => !one.isNot);
  // No person may be told, and each event that is not negated must be a way of meeting something
  // new. No events at all is fine, since the text has already spoken of the discovery.
  if (
    !by.length ||
    told.named.some(one => one.kind === 'person' && !/folk$/.test(one.noun)) ||
    done.some(
      one =>
        !/^(?:discover|see|look|touch|put|pull|feel|smell|sniff|find|jump|play|be|step|try|taste|meet|snow|run|sneeze|experience|watch)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  // The first thing told is the discovery; it stays undefined when there is none.
  const [what] = thingsIn(reading).filter(id => !by.includes(id));
  return {
    pose: 'discovering',
    by,
    what,
    shows: reading.called(/snow|paw|time|water|sea|wave|rain|puddle|mirror/),
    events: done,
    place: 'garden',
  };
};

/**
 * Matches the whole noun, so a species that isn't spelled out here is refused by the readers that
 * ask for it.
 */
const PLAIN =
  /^(?:cat|kitten|dog|puppy|fox|bear|panda|raccoon|rabbit|bunny|mouse|koala|pig|monkey|frog|owl|duck|duckling|goose|penguin|otter|squirrel|hedgehog|hamster|sloth|sheep|lamb|cow|goat|hippo|chicken|hen|pigeon|corgi|pug|poodle|dachshund|labrador|retriever|beagle|bulldog|chihuahua|tiger|lion|elephant|crocodile|wolf|turtle|tortoise)$/;
const drinking: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:drink|lap|sip)$/, one => one.by.some(id => isAnimal(reading, id)));
  const by = event ? castOf(reading, event.by).slice(0, 1) : [];
  // The noun is needed beside the cast id because PLAIN tests its wording. The index is sound: an
  // event is only found when its doers include an animal.
  const who = event && told.named[event.by[0]!];
  // Open water must be in the text, so a cat that sips coffee in a café is refused.
  if (
    !by.length ||
    !who ||
    !PLAIN.test(who.noun) ||
    !/\b(?:water|river|lake|stream|pond|puddle|waterhole)\b/i.test(text)
  )
    return undefined;
  const done = told.events.filter(one => !one.isNot);
  if (
    done.some(
      one => !/^(?:drink|lap|sip|look|stare|see|be|come|go|walk|raise|lift|turn|notice|watch|smile)$/.test(one.verb),
    ) ||
    told.named.some(one => one.kind === 'person' && !/folk$/.test(one.noun))
  )
    return undefined;
  // Up to two other animals keep the drinker company.
  return {
    pose: 'drinking',
    by,
    to: animalsIn(reading)
      .filter(id => !by.includes(id))
      .slice(0, 2),
    drawn: thingsIn(reading).filter(id => !by.includes(id)),
    shows: reading.called(/water|river|lake|stream|pond|puddle|camera|head/),
    events: done,
    place: 'river',
  };
};

const peopleIn = (reading: Reading) =>
  castOf(
    reading,
    reading.told.named.filter(one => one.kind === 'person' && !/folk$/.test(one.noun)).map(({ id }) => id),
  );
/** A dog at the door, and who it was for. */
const greeted: Reader = reading => {
  const { told, text } = reading;
  const pets = told.named.filter(one => one.kind === 'animal');
  if (
    pets.length !== 1 ||
    !PLAIN.test(pets[0]!.noun) ||
    !/\bdoor\b|\bcomes? (?:back )?home\b|\brecogni[sz]es?\b|\bgreets?\b/i.test(text)
  )
    return undefined;
  const people = peopleIn(reading);
  const done = told.events.filter(one => !one.isNot);
  // The pet itself must wait or greet. If only the person comes home and the dog does nothing
  // told, it is refused.
  const waits = done.some(
    one => one.by.includes(pets[0]!.id) && /^(?:wait|greet|recogni[sz]e|welcome|sit|jump|run|wag|lie)$/.test(one.verb),
  );
  if (
    !waits ||
    people.length > 1 ||
    done.some(
      one =>
        !/^(?:wait|greet|recogni[sz]e|welcome|sit|jump|run|wag|come|return|arrive|open|be|bark|lie|get|lick|hug|cry)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  // These words point to a wait or a chase away from home, which wouldn't fit the living room.
  if (/\b(?:bus|train|station|shop|school|supermarket|steals?|chas\w+)\b/i.test(text)) return undefined;
  return {
    pose: 'greeted',
    by: castOf(reading, [pets[0]!.id]).slice(0, 1),
    to: people.slice(0, 1),
    drawn: thingsIn(reading),
    shows: reading.called(/door|tail|home|house|work|war|year|i|me/),
    events: done,
    place: 'living room',
  };
};

/** "The cat sits on the laptop while I'm working" */
const pestering: Reader = reading => {
  const { told, text } = reading;
  if (
    !/\b(?:laptop|keyboard|computer|homework|newspaper)\b/i.test(text) ||
    !/\b(?:sits?|sitting|lies|lying|walks?|walking|sleep\w*|jumps?) (?:down )?(?:on|onto|over|across)\b/i.test(text)
  )
    return undefined;
  const pets = told.named.filter(one => one.kind === 'animal');
  const people = peopleIn(reading);
  if (pets.length !== 1 || people.length > 1 || !PLAIN.test(pets[0]!.noun)) return undefined;
  const done = told.events.filter(one => !one.isNot);
  // Verbs of the pet and of the person share one list, so "sit" and "work" pass together while
  // "throw" refuses the scene.
  if (done.some(one => !/^(?:sit|lie|walk|sleep|jump|work|try|type|write|be|look|do|study|read|want)$/.test(one.verb)))
    return undefined;
  return {
    pose: 'pestering',
    by: castOf(reading, [pets[0]!.id]).slice(0, 1),
    to: people.slice(0, 1),
    drawn: thingsIn(reading),
    shows: reading.called(/laptop|keyboard|computer|work|desk|home|homework|newspaper/),
    events: done,
    place: 'office',
  };
};

const MOOD =
  /\b(?:grumpy|angry|sad|lonely|sleepy|tired|happy|smug|proud|bored|surprised|shocked|confused|scared|nervous|shy|annoyed|unimpressed|not impressed|judging|judgmental|cute|fat|chubby|fluffy|looks? (?:straight |right )?(?:at|into) (?:me|us|you|the camera)|smil\w+|yawn\w*|blink\w*|wink\w*)\b/i;
/** "A grumpy cat": nothing happens but what is in its face. */
const portrait: Reader = reading => {
  const { told, text } = reading;
  const pets = told.named.filter(one => one.kind === 'animal');
  const [one] = pets;
  // The count keeps out "two grumpy cats", which are one noun but not one face.
  if (!one || pets.length > 1 || one.count !== 1 || !PLAIN.test(one.noun) || !MOOD.test(text)) return undefined;
  // Parts, places, weather, times and ideas may be told alongside; another animal, a person or a
  // thing would draw the eye away and refuses the portrait.
  if (told.named.some(other => other !== one && !/^(?:part|place|weather|time|idea)$/.test(other.kind)))
    return undefined;
  const done = told.events.filter(each => !each.isNot);
  // An empty list passes, which is what lets "a grumpy cat" through without any event.
  if (
    done.some(
      each =>
        !/^(?:be|look|stare|sit|smile|yawn|blink|wink|feel|judge|wait|frown|grin|stand|watch|bark|meow|purr|growl|quack|moo|sing|shout|scream|laugh|cry)$/.test(
          each.verb,
        ),
    )
  )
    return undefined;
  // If the animal has no cast id there is no face to show, and the reader gives undefined. No
  // place is set here, unlike in the other moods.
  const by = castOf(reading, [one.id]).slice(0, 1);
  return by.length
    ? { pose: 'portrait', by, shows: reading.called(/face|eye|camera|smile|look/), events: done }
    : undefined;
};

/**
 * Only this list leaves the module, so a mood that isn't entered here can't be used elsewhere.
 */
export const faces: readonly Reader[] = [greeted, pestering, drinking, unmoved, cuddling, discovering, portrait];
