/*
 * Tells a witch's brewing as one picture and puts it in line with the readers of other old tales,
 * which come from the neighbouring modules. `brewing` settles who brews, then whether a brew is
 * really being told, and then parts everybody else into one who goes into the pot or comes out of
 * it and up to two who stand by. The exported list is ordered, and an earlier reader takes a wish
 * before a later one sees it.
 */
import { bestowing } from './bestowed';
import { beneath, rockbound, seafind, sealift } from './deeps';
import { hoard, muzzle, slaying, sneezing } from './dragons';
import { counting, sneezed } from './gusts';
import { enthroned, rising, underbed } from './haunted';
import { gridlock, machining, poolrules, thrown } from './machined';
import { spellduel, stuck, unsheathing } from './magic';
import { fealty, greening, trail } from './oaths';
import { idsOf, isIn, type Reader, type Reading, seenIn } from './reading';
import { renouncing } from './renounced';
import { absorbed, bedfairy, citadel, dining, fledgling, frogkiss, howling, mirrormirror, towering } from './tales';
import { broomflight, fireflies, portal, unearthed } from './undead';
import { perching, timid } from './wings';
import { bearded, jammed, overlooked } from './wizardry';
import { arrowflight, colossus, frozen, legged, letterflight, livemap, shoeless, woodenhorse } from './wonders';

/** What is told of witches, dragons and kings again and again. */

const BREW =
  /^(?:potion|brew|soup|stew|porridge|broth|elixir|cauldron|pot|kettle|bubble|smoke|steam|spoon|ladle|fire|herb|ceiling|colou?r|heart|cloud|explosion|face|green|pink|liquid|hut|it|stuff|something|everywhere|salt|salt shaker|recipe|hand|one|other|love|love potion|skin)s?$/;
/**
 * Not anchored, so a part of the noun is enough: "sorcer" covers both sorcerer and sorceress.
 */
const BREWERS = /witch|wizard|sorcer|warlock|alchemist|hag|mage|druid|enchant|goblin|troll/;
/** "A witch stirs her cauldron, and it bubbles over." */
const brewing: Reader = reading => {
  const pots = reading.called(/^(?:cauldron|pot|potion|brew|kettle|elixir|soup|stew)s?$/);
  const isCauldron = reading.says(/\bcauldrons?\b/i);
  // The event has to touch one of the pots and have a doer; stirring alone says nothing of a brew.
  const stirs = reading.event(
    /^(?:stir|brew|cook|mix|make|boil|prepare|heat|taste|drop|add|throw|put|watch)$/,
    one => pots.some(id => isIn(one, id)) && one.by.length > 0,
  );
  // Without such an event anybody alive may be the brewer. A plain cook with a pot is refused, but
  // a girl at a cauldron passes, because that word makes up for the noun.
  const by = reading
    .members(stirs?.by ?? reading.alive.map(({ named }) => named.id))
    .filter(one => one.named.kind === 'person' && (isCauldron || BREWERS.test(one.named.noun)))
    .slice(0, 1);
  // One name can stand for several of the cast, as "three witches" does.
  const isCoven = (by[0]?.ids.length ?? 0) > 1;
  // Whatever a witch cooks, she cooks it in that.
  const cooks = reading.event(/^(?:cook|brew|stir)$/, one =>
    reading.members(one.by).some(({ named }) => BREWERS.test(named.noun)),
  );
  const isAbout = stirs || cooks || (pots.length > 0 && reading.says(/\b(?:potion|cauldron)\b/i));
  if (!by.length || !isAbout || reading.says(/\b(?:oven|shelf|market|bottles?)\b/i)) return undefined;
  // Whoever has the same noun as the brewer is left out too, so a second witch named apart does
  // not become a guest.
  const others = reading.alive.filter(
    one => !by.includes(one) && !BREW.test(one.named.noun) && one.named.noun !== by[0]!.named.noun,
  );
  const leaves = comesOut(
    reading,
    others.map(({ named }) => named.id),
  );
  // "Drops a frog into it": that goes in, and nothing else does.
  const adds = reading.event(
    /^(?:drop|add|throw|put|toss|pour|sprinkle|dip|lower|give|hand|offer)$/,
    one => one.what.length > 0,
  );
  // Coming out wins over going in: if a frog is dropped in and a prince climbs out, the prince is
  // `what` and the living frog moves to `to`.
  const what =
    others.find(({ named }) => named.id === leaves) ??
    reading.members(adds?.what ?? []).find(one => !by.includes(one) && one.high < 1.2 && !BREW.test(one.named.noun));
  // `drawn` takes the lifeless things and those living ones that were refused as others. The hut
  // replaces a kitchen even where the wish names one.
  return {
    pose: 'brewing',
    by: idsOf(by),
    to: idsOf(others.filter(one => one !== what)).slice(0, 2),
    what: what?.ids[0],
    events: seenIn(reading, BREWS),
    drawn: idsOf(
      reading.all.filter(one => !by.includes(one) && one !== what && (!one.isAlive || !others.includes(one))),
    ),
    shows: [...reading.called(BREW), ...(isCoven ? reading.called(/^(?:phone|mobile phone|witch)e?s?$/) : [])],
    place: "witch's hut",
    isFixed: reading.isAnywhere || reading.says(/\bkitchen\b/i),
  };
};
/**
 * An event that the picture does not cover can become a shot of its own in `composed`, which is
 * why small deeds such as sipping and grinning stand here too.
 */
const BREWS =
  /^(?:stir|brew|cook|mix|make|boil|prepare|heat|taste|try|drop|add|throw|put|toss|pour|sprinkle|watch|come|crawl|climb|jump|hop|rise|emerge|leap|appear|fly|pop|turn|become|change|go|explode|burst|blow|bubble|overflow|spill|run|froth|smoke|steam|laugh|cackle|giggle|smile|give|hand|offer|need|argue|quarrel|shout|discuss|drink|sip|slurp|lick|love|smell|be|look|stand|sit|glow|grin|miss|sing)$/;
/**
 * The order of events decides, not that of `ids`: whoever comes out first in the telling is taken.
 */
const comesOut = ({ events }: Reading, ids: readonly number[]) =>
  events
    .filter(one => /^(?:jump|climb|crawl|hop|come|rise|emerge|leap|appear|fly|pop)$/.test(one.verb))
    .flatMap(one => one.by)
    .find(id => ids.includes(id));

/** The first that finds its own is it. */
export const legends: readonly Reader[] = [
  renouncing,
  machining,
  thrown,
  gridlock,
  poolrules,
  arrowflight,
  colossus,
  frozen,
  legged,
  letterflight,
  livemap,
  shoeless,
  woodenhorse,
  bearded,
  overlooked,
  jammed,
  bestowing,
  brewing,
  perching,
  timid,
  hoard,
  muzzle,
  sneezing,
  slaying,
  rising,
  underbed,
  enthroned,
  sealift,
  seafind,
  beneath,
  rockbound,
  stuck,
  unsheathing,
  spellduel,
  broomflight,
  unearthed,
  fealty,
  trail,
  greening,
  portal,
  fireflies,
  towering,
  mirrormirror,
  citadel,
  howling,
  frogkiss,
  bedfairy,
  dining,
  fledgling,
  absorbed,
  sneezed,
  counting,
];
