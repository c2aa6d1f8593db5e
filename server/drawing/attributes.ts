import type { Sketch } from './reading';
import type { ThingName } from './things';

/** What people are known by who have nothing else in their hands. */
const ATTRIBUTES: [RegExp, ThingName][] = [
  [
    /\b(?:samurai|ronin|knights?|paladin|gladiator|warrior|swordsman|swordswoman|musketeer|pirate|ninja|assassin)\b/,
    'sword',
  ],
  [/\b(?:viking|orc|barbarian|dwarf|lumberjack|woodcutter|executioner)\b/, 'axe'],
  [/\b(?:wizard|mage|sorcerer|sorceress|druid|warlock|shaman|shepherd)\b/, 'staff'],
  [/\b(?:blacksmith|carpenter)\b/, 'hammer'],
  [/\b(?:archer|ranger|huntress)\b/, 'bowandarrow'],
  [/\b(?:witch|janitor|chimney ?sweep)\b/, 'broom'],
  [/\bfairy\b/, 'magicwand'],
  [/\b(?:detective|investigator)\b/, 'magnifier'],
  [/\bfisher(?:man|woman)\b/, 'fishingrod'],
  [/\bgardener\b/, 'wateringcan'],
];

/** Whoever does nothing in particular has the tool of their trade, so that one sees who they are. */
export function equipped(sketch: Sketch, text: string): Sketch {
  const { people, things, pose, act, seat, station, together, isNear, crowd } = sketch;
  const [one] = people;
  const isBusy = pose || act || seat || station || together || isNear || crowd || one?.pose;
  const isPlain = people.length === 1 && one && !one.beast && !one.isAway && one.build !== 'child';
  if (!isPlain || isBusy || things.some(({ on, isBeside }) => !on && !isBeside)) return sketch;
  const tool = ATTRIBUTES.find(([trade]) => trade.test(text))?.[1];
  if (!tool) return sketch;
  // A smith without an anvil is anybody with a hammer.
  if (/\bblacksmith\b/.test(text))
    return {
      ...sketch,
      station: 'anvil',
      things: [...things, { name: tool, isHeld: true }, { name: 'anvil' }],
    };
  return { ...sketch, things: [...things, { name: tool, isHeld: true }] };
}
