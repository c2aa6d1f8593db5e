/*
 * Gives a weapon to the doings that fight and have no tool yet, and leaves the others as they are.
 * Without a fight, or without a weapon to be found, the caller gets a plain copy.
 */
import { thingFor } from '../takes/things';
import { isWeapon } from '../takes/weapons';
import type { Doing, Told } from './rows';

/** What those have in their hands who fight: as it is told, or as people like them have. */

const FIGHTING = /^(?:fight|battle)$/;
const ARMED: readonly (readonly [tool: string, names: RegExp])[] = [
  ['katana', /^(?:samurai|ninja|ronin|shogun)$/],
  ['sword', /^(?:knight|pirate|musketeer|swords(?:wo)?man|swordfighter|fencer|gladiator|viking|crusader|warrior)$/],
  ['gun', /^(?:cowboy|cowgirl|gunslinger|gunfighter|outlaw|sheriff)$/],
  ['magicwand', /^(?:wizard|witch|sorcerer|sorceress|mage|warlock)$/],
];

const drawnAs = (word: string) => {
  const name = thingFor(word)?.thing.name;
  return name && isWeapon(name) ? name : undefined;
};

export function armed(doings: readonly Doing[], { event, by, at }: Told): Doing[] {
  if (!doings.some(({ deed }) => FIGHTING.test(deed))) return [...doings];
  const held = at.filter(({ how, name, isAlive }) => /^(?:with|using)$/.test(how) && !isAlive && isWeapon(name));
  const own = ARMED.find(([, names]) => by.some(({ named }) => names.test(named.noun)))?.[0];
  // What is told goes before what is usual: a knight who fights with a katana gets no sword. One
  // tool serves all the fighting doings of the event.
  const tool = held[0]?.name ?? event.how.map(drawnAs).find(Boolean) ?? own;
  if (!tool) return [...doings];
  // What is held as a weapon is no opponent, so it mustn't stay among those the fight is aimed at.
  const ids = new Set(held.flatMap(one => one.ids));
  return doings.map(doing =>
    FIGHTING.test(doing.deed) && !doing.tool ? { ...doing, tool, to: doing.to?.filter(id => !ids.has(id)) } : doing,
  );
}
