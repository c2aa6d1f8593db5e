/*
 * Condenses what a prompt leads to into values that can be compared. createPlanFingerprint reads
 * the text with the fixed seed, drops fields and colours that must not count, and serialises the
 * rest together with the art style. listPlanProperties starts from a finished sketch instead and
 * collects flat "key value" strings, so two sketches can be compared property by property. Nothing
 * is stored between calls.
 */
import { animalAndThingDrawings } from '../../../art/creatures/kinds';
import { read } from '../reading';
import { createEmptySketch, type Sketch } from '../reading/sketch';
import { parseArtStyle } from '../retouch';

const set = (text: string) => new Set(text.trim().split(/\s+/));
/** Fixed random seed, so that the same prompt always results in the same people. */
export const JUDGING_SEED = 7;

const PLAIN = set('lantern violin bow turnip chart box letter radio logbook sprout diamond loaf microphone');
const drawings: Partial<Record<string, (colour?: string) => string>> = animalAndThingDrawings;
/**
 * Finds out whether a colour matters by drawing the thing in two different colours and comparing
 * the results. A drawing that ignores its argument gives equal strings and counts as untinted. A
 * name without a drawing counts as tinted, so its colour stays in the fingerprint, and names in
 * PLAIN are untinted without being drawn.
 */
const isTinted = (name: string) =>
  !PLAIN.has(name) && (!drawings[name] || drawings[name]('#123456') !== drawings[name]('#654321'));

/** If two prompts have the same fingerprint, they give the same picture. */
export function createPlanFingerprint(text: string) {
  // The fields named here are taken out so that a difference in them alone leaves the fingerprint
  // unchanged. Whatever else read returns lands in the rest object, so a newly added field counts
  // unless it is also listed here.
  const {
    missing: _,
    isMainMissing: _main,
    isActing: _acting,
    isFacing: _facing,
    isDressed: _dressed,
    haunt: _haunt,
    people,
    things,
    ...sketch
  } = read(text, createEmptySketch(), JUDGING_SEED, true);
  const drawn = things.map(({ colour, ...one }) => (colour && isTinted(one.name) ? { ...one, colour } : one));
  // The string depends on order: the same things or people in another sequence give another
  // fingerprint. Properties that are undefined vanish in JSON, so they equal absent ones.
  return JSON.stringify([
    sketch,
    drawn,
    people.map(({ isGuessed: _guessed, isOdd: _odd, ...one }) => one),
    parseArtStyle(text),
  ]);
}

export function listPlanProperties({
  people,
  things,
  pose,
  seat,
  station,
  act,
  together,
  between,
  isFlying,
  crowd,
}: Sketch) {
  const state = new Set<string>();
  // Only undefined and false are skipped, so zero still counts: an empty crowd array gives "crowd
  // 0", while a missing crowd gives nothing. The set merges repeats, so two things named "tree"
  // leave a single "name tree", and the number of things is lost.
  const say = (key: string, value: unknown) => value !== undefined && value !== false && state.add(`${key} ${value}`);
  for (const one of people) say('pose', one.pose);
  for (const one of things)
    for (const key of [
      'name',
      'on',
      'behind',
      'how',
      'gait',
      'isHeld',
      'isAloft',
      'isSwimming',
      'isOver',
      'isHurdle',
      'isStage',
    ] as const)
      say(key, one[key]);
  // Things that belong to the act use the same key as the other things, so the result doesn't tell
  // which of the two lists a name came from.
  for (const one of act?.things ?? []) say('name', one.name);
  for (const [key, value] of Object.entries({
    pose,
    seat,
    station,
    act: act?.name,
    together,
    between,
    isFlying,
    crowd: crowd?.length,
  }))
    say(key, value);
  return state;
}
