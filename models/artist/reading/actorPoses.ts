/*
 * Separate steps that recognise a special situation, such as lying down, reading by a lamp or
 * sharing an umbrella, and rebuild the sketch to show it. Each one checks its conditions first and
 * leaves the sketch alone if they don't hold. Since most of them require that no act or pairing is
 * set, a step that sets one keeps later steps away, and the order of calls matters. Most change
 * the sketch in place, but placePersonAtForge returns its result.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { trees } from '../../../art/creatures/kinds/plants';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { thingHeight, wingedAnimals } from '../../../art/things/thingProperties';
import { type PairAction, pairActions } from '../pairActions';
import type { Sketch, SketchThing } from './sketch';

/**
 * Things refer to their owner by position in `of`, and a missing `of` means the first person, so
 * the things must be renumbered whenever the people move.
 */
export function moveActorToStartOfList(sketch: Sketch, at: number) {
  if (at < 1 || !sketch.people[at]) return;
  sketch.people.unshift(...sketch.people.splice(at, 1));
  // With two people and `at` 1, the things of the old first person get `of: 1`, and those of the
  // person moved to the front lose their `of`.
  sketch.things = sketch.things.map(({ of, ...one }) => ({
    ...one,
    ...(of === undefined ? { of: 1 } : of === at ? {} : { of: of + 1 }),
  }));
}

export function readLyingPose(sketch: Sketch, text: string) {
  const isLying = /\b(?:lying|lies|laying|unconscious|collapsed|fainted)\b/i.test(text);
  const isFree = !sketch.act && !sketch.seat && !sketch.station && sketch.people.length === 1;
  if (!isFree || !(isLying || sketch.pose === 'doze')) return;
  // Words such as "lying" or "fainted" win over a dozing pose, which becomes a nap.
  sketch.act = isLying ? { name: 'lie', things: [], verb: 'lying' } : { name: 'nap', things: [], verb: 'sleeping' };
  sketch.pose = undefined;
  // A bed turns either case into sleep, even if the text only says "lying". The bed leaves the
  // list and the act takes its place.
  if (sketch.things.some(({ name }) => name === 'bed')) {
    sketch.act = { name: 'sleep', things: [], verb: 'sleeping' };
    sketch.things = sketch.things.filter(({ name }) => name !== 'bed').map(({ behind: _, ...one }) => one);
    sketch.place ??= 'bedroom';
  }
}

const LIGHTS = /^(?:candle|lantern|lamp|desklamp)$/;

export function setReadingByLamplight(sketch: Sketch, text: string) {
  const { people, things, act, seat, station, together, pose } = sketch;
  if (people.length !== 1 || act || seat || station || together || pose || !/\b(?:read|study)ing\b/i.test(text)) return;
  // Both a paper and a light are needed, and neither may be on another thing. If one is missing,
  // nothing changes.
  const [book, light] = [/^(?:logbook|letter|chart|newspaper)$/, LIGHTS].map(names =>
    things.find(one => names.test(one.name) && !one.on),
  );
  if (!book || !light) return;
  sketch.things = things.filter(one => one !== book && one !== light);
  sketch.act = { name: 'pore', things: [book, light], verb: 'reading' };
  sketch.place ??= 'hut';
}

const QUIET = /\b(?:read|knitt?|sew|embroider|daydream)ing\b/i;
const SOCIAL = /\b(?:laugh|talk|chat|gossip|giggl|flirt|having|drink|meet)\w{0,4}\b/i;
const STANDING = /\b(?:stand|walk|lean|run|wait|danc)(?:s|ing|ning|es)?\b|\bin bed\b/i;
const SERVED = /^(?:cafe|restaurant|kitchen)$/;
const OPEN = /^(?:meadow|forest|forestpath|garden|shore|hilltop|alp|temple)$/;

export function seatPeople(sketch: Sketch, text: string) {
  const { people, things, act, seat, station, together, pose, place = '' } = sketch;
  // Any sign of how the people are posed, in the sketch or in words such as "walking", stops this
  // step.
  if (act || seat || station || together || pose || people.some(one => one.pose) || STANDING.test(text)) return;
  const isQuiet = people.length === 1 && QUIET.test(text);
  // A seat already in the sketch is reused, so a second armchair isn't added.
  const take = (name: SketchThing['name']) => {
    if (!things.some(one => one.name === name)) sketch.things.push({ name });
    Object.assign(sketch, { pose: 'sit', seat: name });
  };
  if (SERVED.test(place) && (isQuiet || (people.length === 2 && SOCIAL.test(text)))) {
    // Each person after the first adds two cups: a quiet reader alone gets none, a couple gets one
    // each.
    sketch.things.push(
      { name: 'table' },
      ...people.slice(1).flatMap(() => [0, 1].map(() => ({ name: 'cup', on: 'table' }) as const)),
    );
    Object.assign(sketch, { pose: 'sit', station: 'table' });
  } else if (isQuiet && (OPEN.test(place) || things.some(({ name }) => name in trees))) {
    take('stump');
    // The place can still be open here, when a tree alone led to the stump.
    sketch.place ??= 'meadow';
  } else if (isQuiet && /^(?:|livingroom|library|den|chamber|room|hut)$/.test(place)) take('armchair');
}

/**
 * The sketch passed in isn't changed, so the caller has to use the returned one. If the case
 * doesn't fit, that is the same object.
 */
export function placePersonAtForge(sketch: Sketch): Sketch {
  const { people, things, act, seat, together, station } = sketch;
  if (station !== 'anvil' || people.length !== 1 || !people[0]!.isLively || act || seat || together) return sketch;
  // Everything on the anvil or in the hand is taken from the scene, but only the first piece is
  // forged. If there is none, a glowing sword is used.
  const work = things.filter(({ name, on, isHeld }) => name !== 'hammer' && (on === 'anvil' || isHeld));
  const hot: SketchThing = { name: 'sword', colour: '#F2842E', isLit: true };
  return {
    ...sketch,
    things: things.filter(one => !work.includes(one) && !/^(?:anvil|hammer)$/.test(one.name)),
    act: {
      name: 'forge',
      things: (work.length ? work.slice(0, 1) : [hot]).map(({ on: _, isHeld: __, ...one }) => ({
        ...one,
        ...(LYING.test(one.name) && { turn: 90 }),
      })),
      verb: 'hammering',
    },
    place: sketch.place ?? 'workshop',
    pose: undefined,
    station: undefined,
  };
}
/**
 * These long things are turned by 90 degrees to lie on the anvil.
 */
const LYING = /^(?:sword|katana|dagger|knife|axe|spear|staff)$/;

/**
 * Verbs such as "kidnap" or "snatch" are enough by themselves. "Carrying" or "holding" also needs
 * a word such as "away" or "claws" after the victim, so "carrying a man" alone doesn't match.
 */
const SEIZING =
  /\b(?:carry|kidnap|abduct|snatch|grab|steal|seiz|captur|hold|fly)\w{0,5} (?:(?:off|away|up) )?(?:with )?(?:an?|the|his|her) [^,.;]{2,40}\b(?:claws|talons|away|off|over|through|above|to)\b|\b(?:kidnap|abduct|snatch|seiz)\w{0,5} (?:an?|the|his|her)\b/i;

export function readPersonSeizedByFlyingAnimal(sketch: Sketch, said: string) {
  const { people, things, act, together } = sketch;
  const flyer = things.find(one => wingedAnimals.has(one.name) && !one.on && !one.isPerched);
  if (!flyer || people.length !== 1 || act || together || !people[0]!.isLively || !SEIZING.test(said)) return;
  // In "a knight carrying an eagle", the knight holds the eagle; in "an eagle carrying a knight", the eagle flies with
  // the knight.
  const [first, second] = [said.search(SEIZING), said.search(new RegExp(`\\b${escapeRegExp(flyer.name)}`, 'i'))];
  // The animal must be named before the verb. In "an eagle carrying a knight away", the eagle is
  // at 3 and the verb at 9, so it goes on. An animal whose name isn't in the text gives -1 and
  // stops here.
  if (second < 0 || second > first) return;
  sketch.things = things.map(one => (one === flyer ? { ...one, hasPrey: true, gait: 'run', isAloft: true } : one));
  // The seat ties the person to the animal that carries them, so the old pose and gesture have to
  // go.
  Object.assign(sketch, { seat: flyer.name, pose: undefined, gesture: undefined });
  const [prey] = people;
  // A missing mouth counts as happy and turns to fear; another expression is kept.
  if (/^happy/.test(prey!.mouth ?? 'happy')) sketch.people = [{ ...prey!, mouth: 'fear' }];
}

const AROUND =
  /\b(?:curl|coil|wrap|sleep|lie|ly|wound|wind)\w{0,3} (?:itself |up |protectively |asleep ){0,2}a?round (?:an?|the|his|her) /i;

export function readPersonNestledAgainstAnimal(sketch: Sketch, said: string) {
  const beast = sketch.things.find(one => findAnimalHeadArea(one.name) && !one.on && !one.isHeld);
  if (!beast || sketch.people.length !== 1 || sketch.together || !AROUND.test(said)) return;
  sketch.things = sketch.things.map(one => (one === beast ? { ...one, isAround: true, gait: 'sleep' } : one));
  const isAsleep = /\b(?:asleep|sleeping)\b/i.test(said);
  // An act found earlier stays; only its pose and seat are cleared below.
  if (!sketch.act)
    sketch.act = { name: isAsleep ? 'nap' : 'warm', things: [], verb: isAsleep ? 'sleeping' : 'sitting' };
  Object.assign(sketch, { pose: undefined, seat: undefined, station: undefined });
}

export function readLoadCarriedByTwoPeople(sketch: Sketch, text: string) {
  const { people, things, act, seat, station, together } = sketch;
  if (people.length !== 2 || act || seat || station || together || !SHARED.test(text)) return;
  // A load is worth two people if it is at least 0.28 high, is enlarged beyond 1.2, or the text
  // has a word such as "heavy". That word may describe something else in the text.
  const load = things.find(
    one => one.isHeld && !one.on && (thingHeight(one.name) >= 0.28 || (one.size ?? 1) > 1.2 || HEAVY.test(text)),
  );
  if (load && !findAnimalHeadArea(load.name)) Object.assign(sketch, { together: 'haul', pose: undefined });
}
const HEAVY = /\b(?:big|large|huge|heavy|giant|enormous|gigantic|long)\b/i;
const SHARED =
  /\b(?:two|both|couple|twins|and)\b[^.;]{2,60}\b(?:carry|lift|haul|dragg|mov|hold)ing (?:an?|the|their) /i;

export function readUmbrellaOverTwoPeople(sketch: Sketch) {
  const { people, things, act, seat, station, together } = sketch;
  const cover = things.find(one => one.name === 'umbrella' && one.isOver);
  if (!cover || act || seat || station || !people.every(one => one.isLively)) return;
  // A pair that clasps each other keeps its own pairing. The umbrella only changes from being over
  // them to being held by person 0.
  const { isClasped }: Partial<PairAction> = together ? pairActions[together] : {};
  if (isClasped)
    sketch.things = things.map(one => (one === cover ? { ...one, isOver: undefined, isHeld: true, of: 0 } : one));
  if (people.length !== 2 || together) return;
  const grown = people.findIndex(one => one.build !== 'child');
  const isMixed = people.some(one => one.build === 'child') && grown >= 0;
  const isHuddled = people.every(one => one.build !== 'child' && (one.size ?? 1) === 1);
  const holder = cover.of ?? 0;
  // An adult goes before a child and holds the umbrella. For two adults, the one without it goes
  // first: with holder 0, person 1 moves to the front and the holder becomes 1; with holder 1,
  // nothing moves. That is why the huddle can set `of: 1` below.
  moveActorToStartOfList(sketch, isMixed ? grown : isHuddled ? 1 - holder : holder);
  sketch.things = sketch.things.map(one =>
    one.name === 'umbrella'
      ? { ...one, isOver: undefined, isHeld: true, of: isHuddled ? 1 : undefined, size: 1.3 }
      : one,
  );
  // The pairing decides how both stand, so poses of their own would conflict with it.
  sketch.people = sketch.people.map(({ pose: _, ...one }) => one);
  Object.assign(sketch, { together: isHuddled ? 'huddle' : 'umbrella', pose: undefined });
}
