/*
 * Tells which things a place shows by its own backdrop, so that they need not be drawn a second
 * time. The names come from a table, or from the land that the palette carries, and the sun or
 * moon joins them where the sky is open.
 */
import { isBright, type Palette } from './heaven';
import { shownOf } from './land';
import type { PlaceName } from './places';
import { painted as rooms } from './rooms';

/** What places have by themselves, by the names of things: whoever films there need not draw it again. */
const HAVE: Partial<Record<PlaceName, string>> = {
  castle: 'castle castletower mountain',
  castlebridge: 'castle bridge river',
  overlook: 'castle village house mountain',
  courtyard: 'castletower castle',
  riverbridge: 'bridge river forest',
  bridgedeck: 'bridge river',
  canaltown: 'house river rowboat bridge',
  lake: 'lake mountain',
  shore: 'lake mountain',
  sea: 'sea',
  coast: 'sea rock',
  beach: 'sea palm',
  surf: 'sea',
  harbour: 'sea sailboat rowboat',
  fishingvillage: 'house village lake',
  village: 'house village church mountain forest',
  burningvillage: 'house village church campfire',
  waterfall: 'waterfall lake forest',
  forest: 'forest',
  forestpath: 'forest path',
  jungle: 'forest',
  moor: 'pond baretree',
  ruins: 'tombstone baretree',
  mountains: 'mountain forest',
  alp: 'mountain forest',
  snowfield: 'mountain fir',
  meadow: 'oak forest',
  garden: 'rosebush path',
  temple: 'temple torii blossomtree mountain',
  street: 'house streetlamp',
  lane: 'house streetlamp',
  alley: 'house streetlamp',
  city: 'skyscraper',
  rooftop: 'skyscraper',
  neonstreet: 'skyscraper sign',
  moonscape: 'planet earth',
  mars: 'mountain',
  space: 'planet',
  alienworld: 'planet moon',
  inferno: 'volcano mountain',
  eruption: 'volcano',
  christmasmarket: 'christmastree house marketstand',
  market: 'marketstand house',
  farmyard: 'barn house fence',
  skyislands: 'skyisland waterfall house',
  greatwall: 'mountain',
};
/** Nothing of the sky is seen there, or it has a sky of its own. */
const SKYLESS =
  /^(?:space|moonscape|mars|cave|underwater|sunken\w+|stage|studio|table\w+|hall|ballroom|jungle|inferno|underfoot|mossbed|wall|shopfront|alienworld|neonstreet)$/;

/**
 * A place without an entry has nothing of its own and starts from an empty list. Only `land` asks
 * the palette, and only if a land is set there.
 */
export function shownIn(place: PlaceName, p: Palette): string[] {
  const own = place === 'land' && p.land ? shownOf(p.land) : (HAVE[place]?.split(' ') ?? []);
  const isOpen = !SKYLESS.test(place) && !Object.hasOwn(rooms, place);
  // Only a sky that is not bright adds a light, the moon if there are stars and the sun if not.
  // Rain or `isMoonless` withholds either of them.
  const light = isOpen && !isBright(p) && !p.isRainy && !p.isMoonless ? [p.hasStars ? 'moon' : 'sun'] : [];
  // The set keeps each name once, with the place's own things before the light.
  return [...new Set([...own, ...light])];
}
