/*
 * Gathers the tableaux of all these families into one table and picks from it the one that can
 * show a wish. tableauIn tries the wish as a whole first and scene by scene only when that fails.
 * Each try keeps the tableaux whose patterns fit, counts the words that each cannot show, takes
 * the one with the fewest, and gives up if too much or the wrong kind of word is left over. What
 * comes back is a name and a text that belong together: withPlayers looks the name up again and
 * asks that tableau for its players with the same text. The only state kept between calls is a
 * cache of each tableau's word set, filled on first use.
 */
import { read } from '../../drawing/reading';
import { table } from '../../kit/table';
import { bases, byOneOf } from '../../language/inflect';
import { basesOf, usesOf } from '../../language/wordClasses';
import { wordsOf } from '../../language/wordsOf';
import { isAlive } from '../doers';
import { aboard } from './aboard';
import { abyss } from './abyss';
import { aches } from './aches';
import { arenas } from './arenas';
import { bakers } from './bakers';
import { below } from './below';
import { blades } from './blades';
import { briars } from './briars';
import { cabins } from './cabins';
import { calm } from './calm';
import { cases } from './cases';
import { chambers } from './chambers';
import { chefs } from './chefs';
import { choirs } from './choirs';
import { clans } from './clans';
import { classes } from './classes';
import { classics } from './classics';
import { clocks } from './clocks';
import { closing } from './closing';
import { clues } from './clues';
import { cookery } from './cookery';
import { courts } from './courts';
import { covers } from './covers';
import { crushes } from './crushes';
import { cutsOf, joined, scenesIn } from './cuts';
import { dares } from './dares';
import { deep } from './deep';
import { departures } from './departures';
import { desks } from './desks';
import { diner } from './diner';
import { doorways } from './doorways';
import { dragons } from './dragons';
import { dreads } from './dreads';
import { dreamers } from './dreamers';
import { dressed } from './dressed';
import { duels } from './duels';
import { dusks } from './dusks';
import { emblems } from './emblems';
import { encounters } from './encounters';
import { entrances } from './entrances';
import { errands } from './errands';
import { eves } from './eves';
import { fables } from './fables';
import { fangs } from './fangs';
import { farewells } from './farewells';
import { feasts } from './feasts';
import { feats } from './feats';
import { festive } from './festive';
import { feuds } from './feuds';
import { finds } from './finds';
import { fleet } from './fleet';
import { flirts } from './flirts';
import { floods } from './floods';
import { foes } from './foes';
import { follies } from './follies';
import { frames } from './frames';
import { futures } from './futures';
import { glances } from './glances';
import { glimpses } from './glimpses';
import { graves } from './graves';
import { growing } from './growing';
import { halls } from './halls';
import { harbours } from './harbours';
import { haunts } from './haunts';
import { havoc } from './havoc';
import { hearts } from './hearts';
import { heists } from './heists';
import { hoards } from './hoards';
import { hopes } from './hopes';
import { houses } from './houses';
import { hushes } from './hushes';
import { ice } from './ice';
import { ink } from './ink';
import { inns } from './inns';
import { jackets } from './jackets';
import { keepsakes } from './keepsakes';
import { kerbs } from './kerbs';
import { kicks } from './kicks';
import { kidstuff } from './kidstuff';
import type { Composed, Tableau } from './kit';
import { lakes } from './lakes';
import { landings } from './landings';
import { leaps } from './leaps';
import { leavings } from './leavings';
import { legends } from './legends';
import { lessons } from './lessons';
import { loaves } from './loaves';
import { lofi } from './lofi';
import { lonely } from './lonely';
import { lords } from './lords';
import { lostfound } from './lostfound';
import { machines } from './machines';
import { makers } from './makers';
import { marches } from './marches';
import { mare } from './mare';
import { marvels } from './marvels';
import { masters } from './masters';
import { mechs } from './mechs';
import { mirrored } from './mirrored';
import { mishaps } from './mishaps';
import { missives } from './missives';
import { night } from './night';
import { nightstays } from './nightstays';
import { noir } from './noir';
import { nooks } from './nooks';
import { offices } from './offices';
import { omens } from './omens';
import { openings } from './openings';
import { orbit } from './orbit';
import { otherwise } from './otherwise';
import { outings } from './outings';
import { overheads } from './overheads';
import { palms } from './palms';
import { peaks } from './peaks';
import { perils } from './perils';
import { pets } from './pets';
import { pitches } from './pitches';
import { pods } from './pods';
import { poltergeist } from './poltergeist';
import { powers } from './powers';
import { proms } from './proms';
import { proofs } from './proofs';
import { pups } from './pups';
import { pursuits } from './pursuits';
import { quays } from './quays';
import { quests } from './quests';
import { quiets } from './quiets';
import { races } from './races';
import { rain } from './rain';
import { reaches } from './reaches';
import { realms } from './realms';
import { reunions } from './reunions';
import { riders } from './riders';
import { ring } from './ring';
import { rivals } from './rivals';
import { roads } from './roads';
import { robots } from './robots';
import { rodents } from './rodents';
import { romance } from './romance';
import { rows } from './rows';
import { scapes } from './scapes';
import { scraps } from './scraps';
import { sea } from './sea';
import { selves } from './selves';
import { shores } from './shores';
import { showers } from './showers';
import { shows } from './shows';
import { skies } from './skies';
import { soundings } from './soundings';
import { space } from './space';
import { spans } from './spans';
import { sparks } from './sparks';
import { spells } from './spells';
import { sports } from './sports';
import { starlit } from './starlit';
import { stills } from './stills';
import { storms } from './storms';
import { stunts } from './stunts';
import { sunken } from './sunken';
import { surges } from './surges';
import { suspects } from './suspects';
import { swoons } from './swoons';
import { tablefor } from './tablefor';
import { tales } from './tales';
import { taverns } from './taverns';
import { teasers } from './teasers';
import { tender } from './tender';
import { tinfolk } from './tinfolk';
import { touches } from './touches';
import { towers } from './towers';
import { traces } from './traces';
import { trains } from './trains';
import { treats } from './treats';
import { treks } from './treks';
import { trials } from './trials';
import { umbrellas } from './umbrellas';
import { unspoken } from './unspoken';
import { unveils } from './unveils';
import { vanity } from './vanity';
import { vigils } from './vigils';
import { visitors } from './visitors';
import { vows } from './vows';
import { voyage } from './voyage';
import { waiting } from './waiting';
import { wanderers } from './wanderers';
import { warmth } from './warmth';
import { west } from './west';
import { wheels } from './wheels';
import { wilds } from './wilds';
import { wonders } from './wonders';
import { ADULTS, CHILDREN } from './words';
import { worlds } from './worlds';

/**
 * Films whose whole picture is composed: a machine as large as a church that wakes in a field needs another camera than two
 * people in a street. A wish gets one if all that it tells is seen there.
 */
export const families = [
  robots,
  clocks,
  sea,
  shows,
  deep,
  ink,
  space,
  mare,
  roads,
  voyage,
  night,
  ring,
  rain,
  openings,
  keepsakes,
  omens,
  warmth,
  fleet,
  floods,
  towers,
  machines,
  sports,
  stunts,
  below,
  unspoken,
  errands,
  havoc,
  finds,
  scraps,
  feats,
  dragons,
  bakers,
  houses,
  abyss,
  heists,
  storms,
  briars,
  choirs,
  courts,
  covers,
  proms,
  sparks,
  rivals,
  reunions,
  graves,
  classes,
  arenas,
  missives,
  fangs,
  palms,
  west,
  swoons,
  hearts,
  pets,
  cookery,
  diner,
  pods,
  orbit,
  ice,
  peaks,
  duels,
  treks,
  dusks,
  aboard,
  masters,
  mirrored,
  romance,
  waiting,
  glances,
  vows,
  clans,
  loaves,
  haunts,
  selves,
  noir,
  vigils,
  cases,
  glimpses,
  powers,
  leavings,
  nightstays,
  calm,
  hushes,
  unveils,
  rows,
  leaps,
  touches,
  legends,
  otherwise,
  crushes,
  teasers,
  worlds,
  mechs,
  wheels,
  futures,
  rodents,
  soundings,
  wanderers,
  hopes,
  kicks,
  reaches,
  riders,
  blades,
  foes,
  hoards,
  quests,
  fables,
  trials,
  wonders,
  spells,
  realms,
  taverns,
  marvels,
  festive,
  wilds,
  skies,
  classics,
  marches,
  halls,
  offices,
  closing,
  pitches,
  outings,
  eves,
  chefs,
  quiets,
  harbours,
  vanity,
  inns,
  lords,
  feasts,
  overheads,
  nooks,
  scapes,
  races,
  growing,
  treats,
  tablefor,
  pups,
  frames,
  shores,
  kidstuff,
  poltergeist,
  stills,
  lofi,
  dressed,
  umbrellas,
  trains,
  quays,
  kerbs,
  lostfound,
  suspects,
  proofs,
  spans,
  starlit,
  entrances,
  perils,
  chambers,
  lakes,
  jackets,
  dares,
  aches,
  tender,
  emblems,
  follies,
  tales,
  farewells,
  flirts,
  pursuits,
  desks,
  showers,
  tinfolk,
  cabins,
  surges,
  sunken,
  makers,
  dreamers,
  visitors,
  doorways,
  clues,
  departures,
  dreads,
  traces,
  lonely,
  feuds,
  lessons,
  encounters,
  mishaps,
  landings,
  { cuts: cutsOf(name => tableaux[name]) },
];
/**
 * A name must be unique across all families, since Object.assign lets a later family silently
 * replace an earlier one's entry. The order of the list matters too: fitting walks the table in
 * it, and composedIn keeps it for tableaux that do equally well. The last family can refer to this
 * table before it exists only because it hands over a function that looks a name up when called.
 */
export const tableaux: Readonly<Record<string, Tableau>> = table<Readonly<Record<string, Tableau>>>(
  Object.assign({}, ...families),
);

/** Said of any film, or seen in each. */
const ANYWHERE = new Set(
  `giant huge go come glow shine grin smile look watch stand hold wear hum pass move face thousand hundred dozen film video clip scene trailer teaser cover loop story shot camera moment picture background frame sky ground air light
   day night morning evening dawn dusk sunset sunrise noon midnight summer winter autumn spring year hour minute second time end
   start beginning middle side part way thing repeat forever get
    one look see show begin start stop stand be have seem want make let keep become feel
   slow motion close-up zoom closeup colour color style mood quality sound silence nothing everything something somebody
   front back left right top bottom bit lot kind sort center centre distance weather
   say tell speak talk know realise realize think want try love hate like need remember believe mean hesitate happen name
   call dress notice finally place front edge moving time-lapse anime cinematic epic calm life world cover book novel`.split(
    /\s+/,
  ),
);

/**
 * The word itself comes first, so one that basesOf has no base for can still be found as it
 * stands.
 */
const basesIn = (word: string) => [word, ...basesOf(word).map(([base]) => base)];

/** "Red" and "young" tell how somebody looks, whatever the dictionary has besides. */
const isQuality = (word: string) => {
  // A use that usesOf doesn't list counts as nought, so a word without any listed use is no
  // quality by these numbers.
  const { adjective = 0, adverb = 0, noun = 0, verb = 0 } = usesOf(word);
  // The two kinds that describe are added up and must beat the stronger of noun and verb outright.
  // With adjective 2, adverb 1 and noun 3 it is 3 against 3, and the word stays a noun that a
  // tableau has to show. Colours pass whatever their numbers are, and so do compounds such as
  // "one-eyed", by their hyphen and ending.
  return adjective + adverb > Math.max(noun, verb) || COLOURS.has(word) || /-\p{L}+ed$/u.test(word);
};
/**
 * These are mostly words that can be nouns as well, so the count of uses alone might not let them
 * through.
 */
const COLOURS = new Set(
  'red blue green yellow orange white black grey gray brown pink purple golden silver gold ginger'.split(' '),
);

/** "My cat Thunderpaw": whoever has a name is seen as what they are. */
const NAMED =
  /\b(cat|kitten|dog|puppy|horse|dragon|king|queen|prince|princess|daughter|son|sister|brother|friend|wife|husband|girl|boy|guy|hero|heroine|ninja|oc|character|captain|detective) (?:called |named )?\p{Lu}\p{Ll}{2,14}\b/gu;

/**
 * Splits at single spaces only: a line break or a double space in the list would end up inside an
 * entry or make an empty one.
 */
const anyOf = (words: string) => new Set(words.split(' '));
/** A traveller is seen where a man is, and a daughter where there is a child. */
const ALIKE = [anyOf(ADULTS), anyOf(CHILDREN)];
/**
 * Goes with ALIKE by position: adults first, children second. A tableau that shows one of these
 * plain words is taken to show the whole group at the same place there.
 */
const PLAIN = [anyOf('person man woman guy lady'), anyOf('kid child boy girl')];

/** What a wish names or has done that is in none of these lists. */
function unknownIn(told: string, shows: ReadonlySet<string>) {
  // Opens a whole group as soon as the tableau shows one of its plain words. The clerk's list has
  // "man", so every word in ADULTS counts as seen there, but it has no child, boy, girl or kid, so
  // those in CHILDREN do not.
  const alike = ALIKE.filter((_, i) => [...PLAIN[i]!].some(one => shows.has(one)));
  // One hit is enough, on the word or on any of its bases: in the tableau's own list, among what
  // any film has, or in an opened group. Qualities are let through last, because they don't change
  // what has to be drawn.
  const isKnown = (word: string) =>
    basesIn(word).some(one => shows.has(one) || ANYWHERE.has(one) || alike.some(all => all.has(one))) ||
    isQuality(word);
  // Names are folded first, so "cat Thunderpaw" leaves only "cat" to be looked for. That works by
  // the capital letter, which is why the wish has to come here as it was written and not in small
  // letters. Of the words only nouns, verbs and names are held against a tableau, and a possessive
  // ending is cut off before the lookup.
  return wordsOf(told.replace(NAMED, '$1')).filter(
    ({ is, word }) => /^(?:noun|verb|name)$/.test(is) && !isKnown(word.replace(/['’]s?$/, '')),
  );
}

/** Nobody is left out of a film of whom it tells. */
function isSomebody(word: string) {
  // The article makes a phrase of the bare word, so that the reader of whole wishes can judge it.
  const { people, things } = read(`a ${word}`);
  // Animals and other living things count as well as people, though read lists them among the
  // things.
  return people.length > 0 || things.some(({ name }) => isAlive(name));
}

/**
 * Holds a set for each tableau name. It is never emptied, which is fine as long as nobody changes
 * a tableau's words while the program runs.
 */
const sets = new Map<string, ReadonlySet<string>>();
const shownIn = (name: string) => {
  // The name must be a key of tableaux, or this throws. Matching is by whole entry, so "bookshelf"
  // in a list doesn't cover "shelf": both have to be written there.
  const known = sets.get(name) ?? new Set(tableaux[name]!.shows.split(/\s+/));
  sets.set(name, known);
  return known;
};

/**
 * The result of a search. What it lacks is at most a few nouns for things: a missing verb, name or
 * living being makes composedIn refuse the tableau instead.
 */
export interface Told {
  name: string;
  /** In small letters. */
  told: string;
  /** A thing that isn't seen there. */
  lacks: string[];
}

/** With everybody whom the artist has to draw for it. */
export const withPlayers = ({ name, told }: Pick<Told, 'name' | 'told'>): Composed => ({
  name,
  told,
  players: tableaux[name]!.players?.(told) ?? {},
});

/** "Is standing up" and "stand up" say what "stands up" does: it is looked for in each of these ways. */
function inAllForms(told: string) {
  // Swallows a form of "be" along with the word after it, so that "is standing" turns into one
  // verb and not into "is stand".
  const bent = (as: (base: string) => string) =>
    told.replace(/\b(?:(?:is|are|was|were|been|be) )?([a-z]{3,14})\b/g, (all, word: string) => {
      // The table of known forms goes first. Other words are tried only if they end in "ing" or
      // "ed", and only a base that differs from the word and is used as a verb will do.
      const base =
        bases.get(word) ??
        (/(?:ing|ed)$/.test(word) ? basesOf(word).find(([one]) => one !== word && usesOf(one).verb)?.[0] : undefined);
      // Without a base the whole match goes back, the swallowed "is" included, so "is red" stays
      // as it was.
      return base ? as(base) : all;
    });
  // "Is standing up" gives three texts: as told, with "stand up" and with "stands up". The set
  // drops repeats when nothing was bent, and the dot between them keeps a pattern for neighbouring
  // words from reaching out of one text into the next.
  return [...new Set([told, bent(String), bent(byOneOf)])].join(' . ');
}

const fitting = (told: string) => {
  // All patterns in tells must match somewhere in the three texts, each in whichever it likes. The
  // ban in unless is tried on the wish as told only, so a bent form can bring a tableau in but
  // cannot throw one out.
  const all = inAllForms(told);
  return Object.entries(tableaux).filter(
    ([, { tells, unless }]) => tells.every(one => one.test(all)) && !unless?.test(told),
  );
};

export function tableauIn(happening: string): Told | undefined {
  const whole = composedIn(happening);
  // Reached only when no single tableau does. scenesIn may give nothing, and then parts is
  // undefined and the answer is too.
  const parts = whole ? undefined : scenesIn(happening)?.map(composedIn);
  // Every scene needs a tableau of its own; one without loses the lot. The name has to stay the
  // key under which families lists the cuts, since withPlayers looks it up there, and joined packs
  // the scenes into the one text that goes with it.
  return parts?.every(part => part !== undefined)
    ? { name: 'cuts', told: joined(parts), lacks: parts.flatMap(({ lacks }) => lacks) }
    : whole;
}

function composedIn(happening: string): Told | undefined {
  // The patterns of the tableaux are written in small letters. The words are still counted on the
  // original below, because names are told by their capitals.
  const told = happening.toLowerCase();
  // Fewest unknown words first. The sort is stable, so between equals the family that stands
  // earlier in the list wins.
  const fits = fitting(told)
    .map(([name]) => ({ name, told, unknown: unknownIn(happening, shownIn(name)) }))
    .sort((a, b) => a.unknown.length - b.unknown.length);
  const [best] = fits;
  // Of a long wish a film may lack more than of a short one.
  const most = Math.max(1, Math.floor(wordsOf(happening).filter(({ is }) => /^(?:noun|verb)$/.test(is)).length / 6));
  // One unknown word is always allowed, and one more for each full six nouns and verbs from twelve
  // on: 11 of them allow 1, 12 allow 2, 18 allow 3. Only the best is judged here and below; the
  // runners-up are not tried when it fails.
  if (!best || best.unknown.length > most) return undefined;
  const { name, unknown } = best;
  // Within that allowance only things may be missing. A deed, a name or a living being that would
  // not be seen refuses the tableau, even if it is the single unknown word.
  if (unknown.some(({ is, word }) => is !== 'noun' || isSomebody(word))) return undefined;
  return { name, told, lacks: unknown.map(({ word }) => word) };
}

/** For whoever adds words to a tableau: what kept a wish from it. */
export const nearlyIn = (happening: string) =>
  fitting(happening.toLowerCase())
    .map(
      ([name]) =>
        `${name}: ${unknownIn(happening, shownIn(name))
          .map(({ word }) => word)
          .join(' ')}`,
    )
    .join('; ');
