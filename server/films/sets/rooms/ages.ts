import type { Where } from '../set';
import type { Floor, Wall } from './shell';

/** "The king's bedroom" has no lamp with a switch: homes are as old as what is told there. */

const OLD =
  /\b(?:medieval|middle ages|ancient|feudal|renaissance|fairy ?tales?|once upon a time|(?:1[0-8]|[1-9])th century|1[0-8]\d\d|vikings?|romans?|kings?|queens?|princess(?:es)?|princes?|knights?|squires?|dukes?|barons?|wizards?|witch(?:es)?|sorcer(?:er|ess)|warlocks?|orcs?|el(?:f|ves)|dwar(?:f|ves)|goblins?|trolls?|dragons?|monks?|alchemists?|samurai|minstrels?|bards?|jesters?|peasants?|blacksmiths?|medusa|gorgons?|emperors?|empress(?:es)?|gladiators?|centurions?|pharaohs?|nymphs?|goddess(?:es)?|zeus|aphrodite|odysseus|socrates)\b/i;
const NEW =
  /\b(?:phones?|smartphones?|telephones?|computers?|laptops?|tv|television|modern|cars?|bus(?:es)?|robots?|selfies?|fridge|microwave|cyberpunk|astronauts?|(?:19|20)\d\d|(?:19|20)th century|today)\b/i;

export const isOldIn = ({ told, company }: Where) => {
  const all = `${told} ${company.join(' ')}`;
  return OLD.test(all) && !NEW.test(all);
};

/** There is no skyline behind a village shop. */
export const isRuralIn = ({ told, place = '' }: Where) =>
  /\b(?:villages?|villagers?|countryside|farm\w*|cottages?|small town|vicar|colonel)\b/i.test(`${place} ${told}`);

/** What walls and floors were before wallpaper and tiles. */
const WALLS: Readonly<Partial<Record<Wall, Wall>>> = {
  plain: 'stones',
  halved: 'stones',
  striped: 'stones',
  tiles: 'stones',
};
const FLOORS: Readonly<Partial<Record<Floor, Floor>>> = { tiles: 'slabs', plain: 'slabs' };
export const shellThen = ([wall, floor]: readonly [Wall, Floor]): [Wall, Floor] => [
  WALLS[wall] ?? wall,
  FLOORS[floor] ?? floor,
];

/** Other rooms had the same use then. */
export const THEN: readonly (readonly [now: string, then: string])[] = [
  ['swimming pool', 'roman bath'],
  ['bar', 'tavern'],
  ['hotel room', 'inn'],
  ['police station', 'dungeon'],
  ['supermarket', 'market hall'],
];
