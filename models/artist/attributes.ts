/*
 * Gives people in a sketch the gear or pose that the words of the text suggest. A fight between
 * two people is settled first and arms them from the text; otherwise only a single, idle,
 * empty-handed person gets a dance pose or a tool. The sketch passed in is never changed:
 * additions come back in a copy, and without any the same object is returned.
 */
import type { ThingName } from '../../art/things/drawings';
import { handheldThings, thingHeight } from '../../art/things/thingProperties';
import type { Sketch } from './reading/sketch';

/**
 * The first matching row wins, so order matters: "ninja assassin" gives a katana, not a sword.
 * Patterns are lowercase and case-sensitive.
 */
const TOOLS_BY_PROFESSION: [RegExp, ThingName][] = [
  [/\b(?:samurais?|ronins?|ninjas?)\b/, 'katana'],
  [/\b(?:pirates?|buccaneers?|corsairs?|janissar(?:y|ies)|sultans?)\b/, 'cutlass'],
  [
    /\b(?:knights?|swordsm[ae]n|mercenary|paladin|gladiator|warrior|swordsman|swordswoman|musketeer|pirate|assassin)\b/,
    'sword',
  ],
  [/\b(?:viking|orc|barbarian|dwarf|lumberjack|woodcutter|executioner)\b/, 'axe'],
  [/\b(?:wizards?|mages?|sorcerers?|sorceress|druid|warlock|shaman|shepherd)\b/, 'staff'],
  [/\b(?:blacksmith|carpenter)\b/, 'hammer'],
  [/\b(?:archer|ranger|huntress)\b/, 'bowandarrow'],
  [/\b(?:witch|janitor|chimney ?sweep)\b/, 'broom'],
  [/\bfairy\b/, 'magicwand'],
  [/\b(?:detective|investigator)\b/, 'magnifier'],
  [/\bfisher(?:man|woman)\b/, 'fishingrod'],
  [/\bgardener\b/, 'wateringcan'],
];

const SHOOTING =
  /\b(?:cowboys?|cowgirls?|gunslingers?|sheriffs?|outlaws?|gangsters?|mobsters?|gunfight\w*|shoot-?out)\b/;

export function equipped(sketch: Sketch, text: string): Sketch {
  const { people, things, pose, act, seat, station, together, isNear, crowd } = sketch;
  const [one, other] = people;
  if (
    together === 'fight' &&
    one &&
    other &&
    !things.some(one => !one.on && (thingHeight(one.name) < 0.3 || handheldThings.has(one.name)))
  ) {
    const weapon = SHOOTING.test(text) ? 'gun' : TOOLS_BY_PROFESSION.find(([trade]) => trade.test(text))?.[1];
    // The second fighter is armed only if dressed like the first; `of` is then the index in
    // `people`, 0 or 1.
    const armed = [one, other].filter(({ dress }) => dress === one.dress);
    return weapon
      ? { ...sketch, things: [...things, ...armed.map((_, of) => ({ name: weapon, isHeld: true, of }))] }
      : sketch;
  }
  const isBusy =
    (pose && pose !== 'stand') ||
    act ||
    seat ||
    station ||
    together ||
    isNear ||
    crowd ||
    (one?.pose && one.pose !== 'stand');
  const isPlain = people.length === 1 && one && !one.beast && !one.isAway && !one.hasHook && one.build !== 'child';
  // A thing lower than 1.3 counts as carried even without `isHeld`, unless it is on or beside
  // something.
  const isArmless = things.some(one => !one.on && !one.isBeside && (one.isHeld || thingHeight(one.name) < 1.3));
  if (!isPlain || isBusy || isArmless) return sketch;
  // Tested before the tools, so a "fairy dancer" dances without a wand.
  if (/\b(?:dancers?|ballerinas?)\b/.test(text)) return { ...sketch, pose: 'dance' };
  const tool = TOOLS_BY_PROFESSION.find(([trade]) => trade.test(text))?.[1];
  if (!tool) return sketch;
  if (/\bblacksmith\b/.test(text))
    return {
      ...sketch,
      station: 'anvil',
      things: [...things, { name: tool, isHeld: true }, { name: 'anvil' }],
    };
  return { ...sketch, things: [...things, { name: tool, isHeld: true }] };
}
