/**
 * Turns the words of a wish into a description of a landscape, and later tells whether a given
 * word is visible in it. parseLandscape matches the text against PARTS, notes the preposition in
 * front of each match, and derives ground, heights, water and the rest from both.
 * isShownInLandscape runs a word through the same patterns and compares the parts it names with
 * the finished description. A recognised part isn't necessarily painted, since fields such as
 * water or built hold a single value. No state is kept between calls.
 */
export interface LandscapeParts {
  /**
   * What lies in the foreground. It is the one field that is always set, with grass as the
   * fallback.
   */
  ground: 'grass' | 'sand' | 'rock' | 'summit' | 'wood' | 'marsh' | 'yard' | 'corn' | 'bridge' | 'water';
  heights?: 'mountains' | 'hills' | 'cliff' | 'gorge' | 'volcano' | 'iceberg';
  /**
   * Set for a valley, or when "between" leads to the mountains.
   */
  isBetween?: true;
  water?: 'sea' | 'lake' | 'river' | 'stream' | 'waterfall';
  growth?: 'forest' | 'jungle' | 'palms';
  built?: 'city' | 'village' | 'farm' | 'camp' | 'graveyard';
  /**
   * What a building stands on. An isle can also be set without a building, if nobody is in the
   * picture.
   */
  site?: 'cliff' | 'hill' | 'isle';
  isFrozen?: true;
  hasPath?: true;
  /**
   * parseLandscape sets this only together with the site "hill": for a building on a mountain, or
   * a hill called rocky or craggy.
   */
  isCraggy?: true;
  hasKeep?: true;
  tone?: string;
}

/**
 * Rejects a landscape word that merely describes the next word, as in "sea captain" or "mountain
 * lion". There is no word boundary at the end, so plurals such as "mountain goats" are rejected as
 * well.
 */
const OTHERS =
  '(?! (?:child|children|kid|urchin|ball|bag|cat|dog|lion|goat|bike|climber|mouse|girl|boy|elf|elves|spirit|witch|guardian|nymph|gnome|knife|monster|serpent|dragon|captain|creature|turtle|eagle|fox|rose|style|salt|food|shell|king|queen|god|goddess|table|floor|instrument|boots|lizard|scout|guide))';
/**
 * The patterns carry no g flag, so they hold no position between calls and can be shared by exec
 * and test.
 */
const said = (words: string) => new RegExp(`\\b(?:${words})\\b${OTHERS}`);

/**
 * One word may match several parts: "fjord" is both valley and sea, "mountain top" both summit and
 * mountains. parseLandscape removes some of these doubles afterwards.
 */
const PARTS = {
  summit: said(
    'mountain ?tops?|(?:top|tip) of (?:an?|the|some) (?:[\\w-]{2,12} ){0,2}(?:mountains?|rock)|(?<=\\b(?:on|atop|upon) (?:an?|the) (?:[\\w-]{2,12} ){0,2})(?:peak|summit)',
  ),
  cliff: said(
    'cliffs?|cliff ?(?:top|edge|side)|crags?|precipice|(?:mountain )?(?:ridges?|ledges?)|(?<=\\b(?:castle|fortress|palace|church|chapel|monastery|abbey|convent|tower|house|village|town|lighthouse)s? (?:high )?(?:up )?(?:on|atop|upon) (?:top of )?(?:an?|the) (?:[\\w-]{2,12} ){0,2})rock',
  ),
  gorge: said(
    '(?<=\\bbridge\\b[^.;]{0,30})canyons?|rope ?bridges?|gorges?|ravines?|chasms?|abyss|(?<=\\b(?:over|above|across|spanning) (?:an?|the) )deep (?:[\\w-]{2,12} )?valleys?',
  ),
  valley: said('fjords?|valleys?|vales?|glens?|dales?'),
  mountains: said('mountains?|mountain ?(?:range|side)s?|peaks|alps|summits'),
  hills: said('hills?|hillsides?|hill ?tops?|knolls?'),
  volcano: said('volcano(?:es)?'),
  iceberg: said('icebergs?'),
  isle: said('(?<!\\b(?:floating|flying|hovering|sky) )(?:islands?|islets?|isles?)'),
  sea: said(
    '(?<!\\b(?:heat|sound|hair|brain|radio|light) )waves|fishing (?:village|town)s?|harbou?r towns?|sea|seas|oceans?|coasts?|coastline|seaside|bay|fjords?|seashore',
  ),
  lake: said('ponds?|lakes?|lakeside|tarns?|lochs?'),
  river: said('rivers?|river ?(?:side|banks?)'),
  stream: said('streams?|brooks?|creeks?'),
  waterfall: said('waterfalls?'),
  beach: said('beach(?:es)?'),
  desert: said('deserts?|dunes?|sahara'),
  marsh: said('swamps?|marsh(?:es)?|bogs?'),
  jungle: said('jungles?|rainforests?'),
  forest: said('forests?|woods|woodlands?|(?:pine|fir|birch|oak) ?trees|pines|firs'),
  meadow: said('meadows?|pastures?|fields?|plains?|prairies?|grasslands?'),
  corn: said('corn ?fields?|maize fields?|fields? of (?:corn|maize)'),
  village: said('villages?|hamlets?|settlements?|towns?'),
  city: said('(?<!\\bharbou?r )cit(?:y|ies)|skylines?|metropolis'),
  farm: said('farm ?yards?|barn ?yards?|farms?|ranch'),
  graveyard: said('grave ?yards?|cemeter(?:y|ies)'),
  camp: said('camps?|encampments?|camp ?sites?|tents'),
  path: said('paths?|roads?|trails?|footpaths?|lanes?|streets?'),
  bridge: said('(?:rope)?bridges?'),
} as const;
type Part = keyof typeof PARTS;
/**
 * The order is the priority, because the first match is the one painted: with a lake and the sea
 * in one wish, the sea wins.
 */
const WATERS = ['sea', 'lake', 'river', 'stream', 'waterfall'] as const;
/**
 * These take precedence over a cliff, mountains and hills when the heights are chosen.
 */
const GREAT = ['gorge', 'iceberg', 'volcano'] as const;
/**
 * Also a priority list: a wish with a farm and a village gets the farm.
 */
const BUILT = ['farm', 'camp', 'graveyard', 'village', 'city'] as const;

const BUILDING =
  'castle|castlebuilding|fortress|citadel|palace|church|chapel|monastery|abbey|convent|cathedral|temple|shrine|tower|house|cottage|cabin|hut|mansion|manor|inn|village|town|city|lighthouse|windmill|mill|ruins?|observatory|villa|farmhouse';
/**
 * Captures the word for what the building stands on. "castle standing on the edge of a steep
 * cliff" gives "cliff"; up to three words may come between the article and that word.
 */
const SITED = new RegExp(
  `\\b(?:${BUILDING})s?(?: (?:standing|perched|built|sitting|high|up)){0,2} (?:on|atop|upon|above) (?:the (?:top|edge) of |top of )?(?:(?:an?|the|some) )?(?:[\\w-]{2,12} ){0,3}(cliffs?|crag|rock|precipice|hills?|hill ?top|islands?|isle|islet|mountains?)\\b`,
);

/**
 * A building in the middle of a lake or sea needs land under it, so parseLandscape treats this
 * match as an island.
 */
const SURROUNDED = new RegExp(
  `\\b(?:${BUILDING})s? (?:[\\w-]{2,12} ){0,2}(?:in|on) the middle of (?:an?|the) (?:[\\w-]{2,12} ){0,2}(?:lake|sea|ocean|water|pond)\\b`,
);

/**
 * Where a phrase such as "foot of" matches, the group holds its first word alone. The g flag is
 * required by matchAll, which works on a copy and leaves this pattern's position untouched.
 */
const LEADS =
  /\b(?:(foot|base|edge|top|side|end|middle) of|on|atop|upon|below|under|beneath|in|into|inside|through|across|deep|between|among|amid|by|at|near|beside|along|above|over|behind|from|of|with|and)\b/g;
const BUILT_BY = new RegExp(
  `\\b(?:${BUILDING})s?\\b(?: \\w{2,12}){0,2} (?:by|at|near|on|beside|in|above|over) |\\b(?:isles?|islands?|islet) with (?:an? )?(?:[\\w-]{2,12} )?(?:${BUILDING})`,
);

export const BUILDING_AT_ROAD_END_PATTERN = new RegExp(
  `\\b(?:${BUILDING})s? at the end of (?:an?|the) (?:[\\w-]{2,12} ){0,2}(?:street|road|path|lane|trail)\\b`,
);

/**
 * Finds the last preposition before a word, within the same clause. For "a fishing village at the
 * foot of a " the matches are "at" and "foot of", so the result is "foot". Without a preposition
 * it is an empty string.
 */
const leadOf = (before: string) => {
  const found = [...(/[^,.;]*$/.exec(before)?.[0] ?? '').matchAll(LEADS)].at(-1);
  return found?.[1] ?? found?.[0] ?? '';
};
const isUnder = (lead = '') => /^(?:foot|base|below|under|beneath|behind)$/.test(lead);
/**
 * The empty alternative at the end is deliberate in effect: a word with no preposition before it
 * counts as the surroundings, just like one after "in".
 */
const isIn = (lead = '') => /^(?:in|into|inside|through|across|deep|among|amid|of|with|and|)$/.test(lead);

/**
 * Parts that make a landscape on their own, without a second part or a building.
 */
const ALONE = /^(?:summit|gorge|corn|farm|camp|valley)$/;
/**
 * Combinations that parseLandscape turns down, unless a site or an isle is found too. "a village
 * in the mountains" gives "mountains village" and so returns undefined.
 */
const KNOWN = new Set([
  'mountains village',
  'hills village',
  'village valley',
  'meadow village',
  'forest village',
  'lake mountains',
  'beach sea',
  'beach isle',
  'beach isle sea',
  'isle sea',
  'jungle waterfall',
  'forest waterfall',
  'hills meadow',
  'forest hills',
  'forest mountains',
  'meadow mountains',
  'sea village',
  'corn meadow',
]);

/** Returns undefined if a single word describes the landscape. */
export function parseLandscape(wish: string, hasSomebody: boolean): LandscapeParts | undefined {
  // The patterns are written in lower case and have no i flag.
  const text = wish.toLowerCase();
  const leads = new Map<Part, string>();
  for (const [part, words] of Object.entries(PARTS) as [Part, RegExp][]) {
    const found = words.exec(text);
    // Only the first match of each part counts, and at most 70 characters before it are searched
    // for a preposition.
    if (found) leads.set(part, leadOf(text.slice(Math.max(0, found.index - 70), found.index)));
  }
  const has = (part: Part) => leads.has(part);
  // In "a castle on a mountain top" with nobody present, the viewer isn't on the summit but looks
  // at the castle. The summit becomes mountains, and the site found below turns into a craggy
  // hill.
  if (has('summit') && SITED.test(text) && !hasSomebody) {
    leads.delete('summit');
    leads.set('mountains', 'on');
  }
  // The more specific part replaces the general one that matched the same words, so that it isn't
  // counted twice in parts.
  if (has('summit')) leads.delete('mountains');
  if (has('gorge')) leads.delete('valley');
  if (has('corn')) leads.delete('meadow');
  const site = SITED.exec(text)?.[1] ?? (SURROUNDED.test(text) ? 'island' : undefined);
  // Sorting makes the joined key independent of the order in PARTS. Bridge and path are left out,
  // as neither makes a landscape by itself.
  const parts = [...leads.keys()].filter(one => one !== 'bridge' && one !== 'path').toSorted();
  const isBuiltBy =
    BUILT_BY.test(text) && parts.some(one => /^(?:isle|lake|river|stream|marsh|sea|mountains)$/.test(one));
  const isAdrift =
    has('iceberg') && /\b(?:boats?|ships?|\w+boat|canoe|kayak|whales?|submarine|swimming|floating)\b/.test(text);
  const isAtEnd = BUILDING_AT_ROAD_END_PATTERN.test(text);
  // Any one of these reasons is enough. "a mill by the river" has a single part but passes through
  // isBuiltBy, while "a girl in a meadow" meets none of them and returns undefined.
  const isWhole =
    isAtEnd ||
    isAdrift ||
    isBuiltBy ||
    ((has('river') || has('stream')) && /\b(?:frozen|icy)\b/.test(text)) ||
    site !== undefined ||
    parts.some(one => ALONE.test(one)) ||
    parts.length > 1 ||
    /^(?:cliff|crag|rock|preci|isl)/.test(site ?? '');
  if (!isWhole || (!site && !has('isle') && KNOWN.has(parts.join(' ')))) return undefined;
  // Decides between standing in the forest and seeing it from outside. "at the edge of a forest"
  // leads with "edge" and stays on grass; "from a forest stream" fails on "from" but passes
  // through the second pattern.
  const isWooded =
    isIn(leads.get('forest')) || /\b(?:forest|woodland|jungle) (?:stream|brook|creek|river|pond|lake)\b/.test(text);
  // Somebody on an island stands on its shore, which becomes the foreground, instead of the island
  // being seen from across the water.
  const isAshore = has('isle') && hasSomebody && !site && /^(?:on|upon)$/.test(leads.get('isle') ?? '');
  const isRocky = /\b(?:rock|rocky|storm|stormy|lighthouse|cold|north|barren|bare)\b/.test(text);
  const isCliff = has('cliff') && !isUnder(leads.get('cliff'));
  // The captured word is reduced to three kinds: hills and mountains become "hill", islands
  // "isle", and the others, such as crag or rock, "cliff".
  const stand: LandscapeParts['site'] = site
    ? /^(?:hill|mountain)/.test(site)
      ? 'hill'
      : /^isl/.test(site)
        ? 'isle'
        : 'cliff'
    : has('isle') && !hasSomebody
      ? 'isle'
      : undefined;
  const isInland = (['mountains', 'valley', 'hills', 'forest', 'jungle', 'desert', 'gorge'] as const).some(has);
  // The sea is assumed when no water is named but the scene suggests a coast. A cliff does so only
  // without an inland part and without a word beginning with "ridge".
  const isBySea = isAdrift || has('beach') || has('isle') || (has('cliff') && !isInland && !/\bridge/.test(text));
  const water: LandscapeParts['water'] = WATERS.find(has) ?? (isBySea ? 'sea' : undefined);
  const isOpen = water === 'sea' || water === 'lake';
  // The order of the cases matters. "a castle on a cliff above the sea" with nobody there reaches
  // the water case, since the castle has a site of its own. "a girl standing on a cliff" has no
  // site and gets rock underfoot.
  const ground: LandscapeParts['ground'] =
    has('gorge') && has('bridge') && hasSomebody
      ? 'bridge'
      : has('summit')
        ? 'summit'
        : (isCliff && !stand) || (isAshore && isRocky)
          ? 'rock'
          : stand && stand !== 'hill' && isOpen && !hasSomebody
            ? 'water'
            : has('desert') || has('beach') || isAshore
              ? 'sand'
              : has('marsh')
                ? 'marsh'
                : has('corn')
                  ? 'corn'
                  : has('farm')
                    ? 'yard'
                    : has('forest') && isWooded && !isOpen && !has('village') && !has('valley') && !has('meadow')
                      ? 'wood'
                      : 'grass';
  // A cliff rises in the background only if the scene lies under or behind it. Hills are dropped
  // when the building's own hill already shows one.
  const heights: LandscapeParts['heights'] =
    GREAT.find(has) ??
    (has('cliff') && isUnder(leads.get('cliff'))
      ? 'cliff'
      : has('mountains') || has('valley') || has('summit')
        ? 'mountains'
        : has('hills') && stand !== 'hill'
          ? 'hills'
          : undefined);
  const hasPalms = (has('desert') && /\b(?:palms?|oasis)\b/.test(text)) || (has('isle') && !isRocky);
  const growth: LandscapeParts['growth'] = has('jungle')
    ? 'jungle'
    : has('forest')
      ? 'forest'
      : hasPalms
        ? 'palms'
        : undefined;
  const built = BUILT.find(has);
  // Spreading undefined or false adds nothing, so parts that don't apply are absent keys, not keys
  // set to undefined.
  return {
    ground,
    ...(heights && { heights }),
    ...((has('valley') || leads.get('mountains') === 'between') && { isBetween: true as const }),
    ...(water && { water }),
    ...(growth && { growth }),
    ...(built && { built }),
    ...(has('path') && ground !== 'water' && { hasPath: true as const }),
    ...(stand && { site: stand }),
    ...(stand === 'hill' &&
      (/^mountain/.test(site ?? '') || /\b(?:rocky|craggy) hill/.test(text)) && { isCraggy: true as const }),
    ...(water && /\b(?:frozen|icy|ice[- ]covered)\b/.test(text) && { isFrozen: true as const }),
  };
}

const isPainted = (land: LandscapeParts, part: Part) => {
  const { ground, heights, water, growth, built, site } = land;
  if ((WATERS as readonly string[]).includes(part)) return water === part;
  // The Record type demands an entry for each part that isn't a water, so a new key in PARTS won't
  // compile until it is handled here. Some parts stand in for others: mountains also count as
  // hills, and a gorge as a valley and a cliff.
  const isOn: Record<Exclude<Part, (typeof WATERS)[number]>, boolean> = {
    summit: ground === 'summit',
    cliff: ground === 'rock' || ground === 'summit' || heights === 'cliff' || heights === 'gorge' || site === 'cliff',
    gorge: heights === 'gorge',
    valley: Boolean(land.isBetween) || heights === 'gorge',
    mountains: heights === 'mountains' || ground === 'summit' || site === 'hill',
    hills: heights === 'hills' || heights === 'mountains' || site === 'hill',
    volcano: heights === 'volcano',
    iceberg: heights === 'iceberg',
    isle: site === 'isle',
    beach: ground === 'sand',
    desert: ground === 'sand',
    marsh: ground === 'marsh',
    jungle: growth === 'jungle',
    forest: growth === 'forest',
    meadow: ground === 'grass' || ground === 'corn',
    corn: ground === 'corn',
    city: built === 'city',
    village: built === 'village',
    farm: built === 'farm',
    camp: built === 'camp',
    graveyard: built === 'graveyard',
    bridge: ground === 'bridge',
    path: Boolean(land.hasPath),
  };
  return isOn[part as keyof typeof isOn];
};

/** Returns undefined if the word isn't a part of landscapes. */
export function isShownInLandscape(land: LandscapeParts, word: string): boolean | undefined {
  // A word can name several parts, and one painted part is enough: "fjord" counts as shown if
  // either the valley or the sea is. The word is tested as given, so it has to be in lower case.
  const named = (Object.entries(PARTS) as [Part, RegExp][]).filter(([, words]) => words.test(word));
  return named.length ? named.some(([part]) => isPainted(land, part)) : undefined;
}
