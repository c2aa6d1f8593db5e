/*
 * Splits a step of a film into a wish for the picture and a function that later joins the finished
 * picture with its movements. The text is first stripped of camera, scenery and flames, then read
 * for acts and for what is seen. The acts are rewritten to suit slope, cliff or chase, and the
 * seen text gets a place and an hour if it has none. Both results share these values, so playOf
 * belongs to a picture drawn from the same wish. Questions about the camera go to the untouched
 * text, as the stripped one no longer tells.
 */
import { drawnAs, read } from '../drawing/reading';
import type { Stage } from '../drawing/stage';
import { aerialIn } from './aerial';
import { aflameIn } from './aflame';
import { type Act, type Deed, isGoing, isHandling, WINGED } from './deeds';
import { isClose, isFromAbove, isRising, seenIn, withoutCamera } from './moves';
import { outsideOf, paneIn } from './pane';
import type { Play } from './play';
import { partOf } from './roles';
import { cliffIn, isRough, partedFrom, passedIn, slopeIn } from './sets';
import { goingIn, isFromBehind, isSideways, othersStanceOf, shownOf, stanceOf, viewsFor } from './stances';
import { doingIn } from './telling';

const GOING = new Set<Deed>(['go', 'walk', 'come', 'away', 'swim']);
/**
 * With a cliff in the text these become "plunge". Deeds that DOWNWARD has too are renamed first if
 * there is a slope, and so no longer match here.
 */
const OVERBOARD = new Set<Deed>(['go', 'away', 'jump', 'fall', 'drop', 'dive', 'off', 'push']);
/**
 * Holds "chase" because it is also asked before chased splits that deed up; afterwards "go"
 * matches.
 */
const DOWNWARD = new Set<Deed>(['go', 'walk', 'slide', 'push', 'away', 'fall', 'chase', 'climb', 'scale']);
/** Somebody goes there; the camera is asked for something else. */
const LEFTWARD =
  /(?<!\b(?:camera|pans?|shot)\b[^,.;]{0,30})\b(?:to(?:wards?)? (?:the |its |his |her )?left\b|leftwards?\b)/i;
/** The one drawing that looks to the left. */
const BACKWARD = /(?<!\b(?:sports|racing|race|police) )\b(?:cars?|beetle)\b/i;
/** How they stand is said already. */
const POSED =
  /\b(?:danc|sitt|sleep|stand|play|rid|lean|fly|float|meditat|run|walk|driv|surf|swimm|fish|lift|read)ing\b|\bon an? (?:sled|skateboard|snowboard|surfboard)\b/i;
/**
 * Has to end its phrase: "a boxer and many people" leaves "a boxer", but "many people dance"
 * stays, since they do something.
 */
const LOOKING_ON = /,? ?(?:\band |\bwhile )?\bmany (?:[\w-]+ )?people\s*(?=$|[,.;])/i;
/** These are leapt with. */
const MOUNTED =
  /\bon (?:an?|his|her|the) (?:[\w-]+ )?(?:skateboard|horse|bicycle|bike|motorcycle|motorbike|pony|unicorn|snowboard)\b/i;
const HOUSES =
  /\b(?:off|from|over) (?:of )?(?:the (?:edge|top) of )?(?:an?|the) (?:[\w-]+ )?(?:skyscraper|building|roof|rooftop|tower|balcony)\b/i;
/** What only stands in a room of its own. */
const ROOMS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:beds?|pillow)\b/i, ' in a bedroom'],
  [/\b(?:bathtub|toilet|toothbrush|shower)\b/i, ' in a bathroom'],
  [/\b(?:oven|stove|fridge|fryingpan)\b/i, ' in a kitchen'],
  [/\b(?:sofa|couch|armchair|wardrobe|closet|mirror|piano|bookshelf|fireplace)\b/i, ' in a living room'],
];
const ON_SHIP = /\bon (?:an?|the|his|her|their) (?:[\w-]+ )?ship\b/i;
const BLASTS = /\b(?:explosions|bombs|shells|grenades|blasts|cannon fire)\b/i;
/**
 * Takes the joining word along, so "a ship in huge waves" leaves "a ship". If nothing is left,
 * stagedFrom falls back on "a ship at sea".
 */
const WAVES =
  /(?:,? ?\b(?:and|with|in|through|on|over|by) )?(?:an? |the |some )?(?:huge|giant|high|big|massive|monster|enormous) waves?\b(?: and (?:the|an?) (?:ship|boat)\b)?/gi;
const OTHERS = /\b(?:hundreds|thousands|dozens|lots|many) (?:of )?(?:others?|other \p{L}+)\b/iu;

/** "The camera rises until you see the whole city": that is where it is. */
const REVEALED = /\b(?:so|until|to)(?: that)? (?:we |you )?(?:can )?(?:sees?|reveal|show) ((?:the|an?) [^,.;]{3,30})/i;

/** Where something is done that nobody does in a meadow. */
const homeOf = ({ deed, thing = '', by = '' }: Act): string | never[] => {
  // Opening anything else, such as a letter, falls through and asks for no place.
  if (deed === 'snuff' || (deed === 'open' && /^(?:door|window)$/.test(thing))) return ' in a living room';
  if (deed === 'swim') return ' underwater';
  if (/^(?:go|away|burst|fight|chase|crash)$/.test(deed) && by === 'spaceship') return ' in space';
  if (deed !== 'rise') return [];
  return /^(?:rocket|spaceship)$/.test(by) ? ' in the desert at sunset' : WINGED.test(by) ? ' on a road' : [];
};

/**
 * A dog chasing a cat becomes two acts, "go" by the dog with isAfter and "go" by the cat. If both
 * are the same kind, one act is enough; if nobody is named as chased, it is a person.
 */
const chased = (act: Act): Act[] =>
  act.deed === 'chase'
    ? [
        { deed: 'go', by: act.by, isAfter: true },
        ...(act.thing === act.by ? [] : [{ deed: 'go' as const, by: act.thing ?? 'person' }]),
      ]
    : [act];

/** What has to be drawn for a step of a film, and what is played with it. */
export function stagedFrom(text: string) {
  const pane = paneIn(text);
  const aerial = aerialIn(text);
  // Camera words go before the acts are read, or a camera that follows would count as somebody
  // doing so.
  const parted = partedFrom(seenIn(withoutCamera(pane ? outsideOf(text) : text)));
  const { text: calm, aflame } = aflameIn(parted.text);
  const doing = doingIn(calm);
  // A crowd that only looks on is seen from behind, and hides nobody.
  const isCheered = LOOKING_ON.test(doing.seen) && doing.acts.some(({ deed }) => deed !== 'cheer');
  // Cheering is dropped only if something else happens; otherwise the crowd is what the film is
  // about.
  const told = isCheered ? doing.acts.filter(({ deed }) => deed !== 'cheer') : doing.acts;
  const drawn = isCheered ? doing.seen.replace(LOOKING_ON, '') : doing.seen;
  const slope = told.some(({ deed }) => DOWNWARD.has(deed)) ? slopeIn(parted.text) : undefined;
  const cliff = told.some(({ deed }) => OVERBOARD.has(deed)) ? cliffIn(parted.text) : undefined;
  // A slope wins over a cliff: its words are taken out of the text, and the cliff's only where
  // there is no slope.
  const passed = passedIn(slope?.without(drawn) ?? cliff?.(drawn) ?? drawn, told);
  const { seen } = passed;
  // Later keys win, so passed.built overrides parted.built. Without a slope its three keys are
  // absent.
  const built = {
    ...parted.built,
    ...passed.built,
    isCheered,
    hasCliff: Boolean(cliff),
    isHouse: HOUSES.test(parted.text),
    aflame,
    hasBlasts: BLASTS.test(text),
    isRough: isRough(text),
    ...(slope && { slope: slope.slope, isByWater: slope.isByWater, isUphill: slope.isUphill }),
  };
  // Who is chased runs as well, and the camera with both.
  const isChase = told.some(({ deed }) => deed === 'chase');
  const isNearing = /\btowards? (?:the (?:camera|lens|viewer)|us|me)\b/i.test(text);
  // Rain that runs down a window is nobody.
  const acts = told
    .filter(({ by }) => by || !pane)
    .flatMap(chased)
    .concat(built.hasKeep ? [{ deed: 'burn', by: 'keep', isMeanwhile: true }] : [])
    .map(act =>
      slope && DOWNWARD.has(act.deed)
        ? { ...act, deed: slope.isUphill ? ('ascend' as const) : ('descend' as const) }
        : act,
    )
    .filter((act, i, all) => act.deed !== 'descend' || all[i - 1]?.deed !== 'descend' || all[i - 1]?.by !== act.by)
    .map(act => (cliff && OVERBOARD.has(act.deed) ? { ...act, deed: 'plunge' as const } : act))
    .map(act => (isNearing && GOING.has(act.deed) ? { ...act, deed: 'approach' as const } : act));
  // The film has waves of its own.
  const dry = built.isRough ? seen.replace(WAVES, '').trim() || 'a ship at sea' : seen;
  // Whoever does something on a ship stands on its deck.
  const isOnDeck = acts.some(act => act.by === 'person' && !isGoing(act));
  const shown = isOnDeck ? dry.replace(ON_SHIP, 'on the deck of a ship') : dry;
  const home = acts.flatMap(homeOf)[0];
  const revealed = REVEALED.exec(text)?.[1];
  const isGrave = /\b(?:graves?|tomb|tombstones?|gravestones?)\b/i.test(seen);
  const isNeon = /\bneon (?:lights?|signs?)\b/i.test(seen);
  // The first that applies wins: bridge, deed, neon, grave, furniture, then what the camera
  // reveals, if that reads as a place. Each begins with a space because it is appended as it is.
  const where =
    (built.hasBridge ? ' in the mountains' : home) ??
    (isNeon ? ' on a city street at night' : isGrave ? ' in a graveyard' : undefined) ??
    ROOMS.find(([things]) => things.test(seen))?.[1] ??
    (revealed && read(revealed).place ? ` in ${revealed}` : undefined);
  // A place already in the text is kept. Closing marks go first, so "a dog." becomes "a dog in
  // space".
  const placed = where && !read(shown).place ? `${shown.replace(/(?<![.,;\s])[.,;\s]+$/, '')}${where}` : shown;
  // They are seen against a dark sky.
  const isDark = /\bfireworks?\b/i.test(text) && !read(placed).hour;
  const hour = built.isAblaze && !read(placed).hour ? ' at dusk' : '';
  // "A castle with colourful fireworks" becomes "A castle at night". Night wins over the dusk of a
  // blaze.
  const prompt = isDark
    ? `${placed.replace(/ (?:and|with|of) (?:colou?rful )?fireworks?\b|^(?:(?:an?|the) )?(?:[\w-]+ )?fireworks*(?: [a-z]+)?(?= (?:over|above|in|at|behind) )(?: over| above| in| at| behind)/i, '')} at night`
    : `${placed}${hour}`;
  // Where nobody is, things stand by themselves all the same: the sea moves, and not what stands in it.
  const isPeopled = (prompt.match(/\p{L}+/gu) ?? []).some(word => drawnAs(word) === 'person');
  // Undefined leaves the pose open: somebody is going somewhere, or people are shown who do
  // nothing or whose pose the prompt names.
  const stance =
    (built.hasSwing ? 'stand' : stanceOf(acts)) ??
    ((isPeopled && !(acts.some(({ by }) => by === 'person') && !POSED.test(prompt))) || acts.some(isGoing)
      ? undefined
      : 'stand');
  const going = pane ? undefined : (goingIn(text) ?? (isChase ? 'along' : undefined));
  const isBehind = isFromBehind(text);
  // isPosed asks for at least one act, since every is true of an empty list. From behind, or with
  // a moving camera, shown is 1, so no close-up is cut.
  const wish = {
    prompt,
    isGoing: acts.some(isGoing),
    isSideways: acts.some(isSideways),
    isMany: acts.some(({ isMany }) => isMany),
    isPosed: acts.length > 0 && acts.every(act => act.by === 'person' && partOf(act) !== undefined),
    movers: acts.flatMap(({ by }) => (by && by !== 'person' ? by : [])),
    props: acts.flatMap(({ thing = [], other = [] }) => [thing, other].flat()).concat(aflame ?? []),
    isAfoot: acts.some(
      act =>
        // Whoever gets off is no part of what they sat on.
        (act.by === 'person' && /^(?:fall|alight|board)$/.test(act.deed)) ||
        (isHandling(act.deed) && act.thing !== undefined && !(act.deed === 'over' && MOUNTED.test(prompt))) ||
        partOf(act) !== undefined,
    ),
    isDry: acts.some(({ deed }) => /^(?:breach|dive|sink|catch|land)$/.test(deed)),
    shown: isBehind || going ? 1 : shownOf(acts, isClose(text)),
    stance,
    othersStance: othersStanceOf(acts),
    views: {
      ...viewsFor(acts, isBehind, going === 'around'),
      ...(built.hasSwing && { swung: { pose: 'sit' as const, count: 1 } }),
    },
  };
  // What is made in a cup can be seen from above only.
  const isInCup =
    acts.some(({ deed }) => deed === 'form') && /\b(?:coffee|cappuccino|latte|espresso|cup|tea)\b/i.test(text);
  const isSteaming = /\b(?:steam\w*|smok(?:e|ing)|piping hot)\b/i.test(text);
  const playOf = (picture: Uint8Array, stage?: Stage): Play | undefined => {
    // Without a stage there is a play only for a pane, a cup or an aerial view, with the whole
    // picture as ground and no actors.
    if (!stage && !pane && !isInCup && !aerial) return undefined;
    // This is the share of the figure that is seen, not the text called shown above. Below 1
    // counts as near, as with 0.46 for a face.
    const { shown = 1 } = wish;
    const empty: Stage = { ground: picture, isOpen: true, actors: [] };
    return {
      ...(stage ?? empty),
      acts,
      going,
      pane,
      built,
      aerial,
      isSteaming,
      isBehind,
      isAbove: isFromAbove(text),
      isOverhead: isInCup,
      isRising: isRising(text),
      isGoing: wish.isGoing,
      isNear: shown < 1,
      isLeftward: LEFTWARD.test(text),
      isBackward: BACKWARD.test(prompt),
      hasOthers: OTHERS.test(text),
      isSlow: /\bslow(?:ed)?[ -]?(?:motion|mo)\b/i.test(text),
    };
  };
  return { wish, playOf, isBuilt: Boolean(aerial || pane) };
}
