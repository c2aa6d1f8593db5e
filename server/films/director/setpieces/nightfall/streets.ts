/*
 * Turns odd sights outdoors into fixed scenes, each with its own hour, which is why the shared
 * flags leave the hour out. A reader looks for what makes the sight odd, if need be for its
 * surroundings too, and returns undefined when something is missing. A passer-by or a zombie goes
 * to `by`, while a sea creature leaves it empty and is put in `shows`.
 */
import { besides, idsOf, type Reader, rest } from '../reading';

const whole = { isFixed: true, isAlone: true, isOwn: true } as const;

/** "A chalk outline on the pavement, and a pigeon walks through it." */
const outlined: Reader = reading => {
  if (!reading.says(/\b(?:chalk|body|crime scene) outline\b|\boutline of a (?:body|man|person)\b|\bbody outline\b/i))
    return undefined;
  // An animal comes before a person, wherever they stand in the list. With neither, the outline
  // still makes a scene and `by` is empty.
  const one =
    reading.alive.find(({ named }) => named.kind === 'animal') ??
    reading.alive.find(({ named }) => named.kind === 'person');
  return {
    ...whole,
    pose: 'outlined',
    by: idsOf(one ? [one] : []).slice(0, 1),
    drawn: rest(reading, one),
    shows: reading.called(/(?:outline|chalk|pavement|sidewalk|street|body|crime scene|tape|police tape|floor|road)s?$/),
    events: besides(reading, [], /^(?:walk|go|cross|run|step|strut|be|stroll|waddle|come|pass)$/),
    place: 'street',
    hour: 'night',
  };
};

/** "Zombies come out of the subway, and nobody notices." */
const commuting: Reader = reading => {
  const dead = reading.alive.find(({ named }) => /^zombies?$/.test(named.noun));
  if (!dead || !reading.says(/\b(?:subway|metro|underground|tube|rush hour|train station)\b/i)) return undefined;
  // Negated events are added from `told`, so that what isn't done stays part of the scene. The
  // zombie's own id is kept out of `shows`, as `by` is where it belongs.
  return {
    ...whole,
    pose: 'commuting',
    by: idsOf([dead]).slice(0, 1),
    drawn: rest(reading, dead),
    shows: reading.told.named
      .filter(
        ({ noun, id }) =>
          id !== dead.named.id &&
          /^(?:subway|metro|underground|tube|station|rush hour|hour|rush|nobody|person|commuter|people|train|phone|work|street|city)s?$/.test(
            noun,
          ),
      )
      .map(({ id }) => id),
    events: [
      ...reading.told.events.filter(one => one.isNot),
      ...besides(reading, [], /^(?:come|go|walk|notice|ride|be|commute|get|leave|emerge|look|care|step)$/),
    ],
    place: 'street',
    hour: 'day',
  };
};

/** "A giant octopus hugs a lighthouse." */
const clinging: Reader = reading => {
  const beast = reading.named(/^(?:octopus|kraken|squid)$/);
  // The creature must be the one that hugs: a sailor who hugs the octopus doesn't count.
  const hugs =
    beast &&
    reading.event(/^(?:hug|cuddle|embrace|hold|love|kiss|squeeze|wrap|cling|grab)$/, one => one.by.includes(beast.id));
  if (!hugs || !reading.says(/\blight ?house\b/i)) return undefined;
  return {
    ...whole,
    pose: 'clinging',
    by: [],
    drawn: rest(reading),
    shows: [
      beast.id,
      ...reading.called(/^(?:lighthouse|light|lamp|sea|arm|tentacle|heart|storm|night|sunset|ocean)s?$/),
    ],
    events: besides(reading, [hugs], /^(?:be|rise|come|love|shine|blink|smile)$/),
    place: 'sea',
    hour: 'dusk',
  };
};

export const streets: readonly Reader[] = [outlined, commuting, clinging];
