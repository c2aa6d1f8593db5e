/*
 * Sorts the words people use for boats, shores and sea creatures into the few crafts and roles
 * that a scene on the water knows. craftOf runs down a table of patterns and takes the first row
 * that fits, so the order of the rows is part of their meaning. The other tests match whole nouns,
 * apart from a look for sharks inside longer names. standsOn goes the other way, from the places
 * of an onlooker to the ground under their feet.
 */
import type { Named } from '../../../../models/language/grammar/told';
import type { Craft } from '../../takes/voyages/voyage';
import type { Member } from '../cast';

/** Which boat somebody means, by what they call it. */

const CRAFTS: readonly (readonly [RegExp, Craft])[] = [
  [/\b(?:paper|toy|gravy|model) (?:boat|ship)\b|^(?:air|space|star)ship$|^(?:lego|bottle) /, 'none'],
  [
    /\b(?:inflatable|lilo|air (?:mattress|bed)|(?:rubber|swim(?:ming)?|pool) (?:ring|float|tube|flamingo|unicorn|duck)|inner tube)\b/,
    'float',
  ],
  [/\b(?:hot[- ]?)?air ?balloons?$|\bballoon (?:basket|gondola)\b/, 'basket'],
  [/\bgondolas?\b/, 'gondola'],
  [/\bswan ?boats?\b/, 'swan'],
  [/\bjet[- ]?skis?\b/, 'jetski'],
  [/\b(?:lily ?pads?|water lil(?:y|ies))\b/, 'lilypad'],
  [/\barks?\b/, 'galleon'],
  [/\b(?:canoes?|kayaks?)\b/, 'canoe'],
  [/\brafts?\b/, 'raft'],
  [/\b(?:longships?|longboats?|viking (?:ship|boat)|drakkar)\b/, 'longship'],
  [/\bbarges?\b/, 'barge'],
  [/\b(?:sail(?:ing)?[- ]?boats?|yachts?|catamarans?|dinghy with a sail)\b/, 'sailboat'],
  [/\b(?:fishing (?:boat|ship|vessel|cutter)|trawlers?|cutters?|tugs?|tugboats?)\b/, 'trawler'],
  [
    /\b(?:ferr(?:y|ies)|ferryboats?|cruise ships?|ocean liners?|liners?|steamers?|steamships?|cruise|titanic)\b/,
    'ferry',
  ],
  [/\b(?:pirate ships?|galleons?|sailing ships?|frigates?|tall ships?|ships?)\b/, 'galleon'],
  [/\b(?:boats?|rowboats?|dinghy|dinghies|lifeboats?|punts?|skiffs?)\b/, 'rowboat'],
  [/\b(?:icebergs?|ice floes?|floes?)\b/, 'floe'],
  [/\bsurf(?:ing)?[- ]?boards?\b|\bpaddle ?boards?\b/, 'surfboard'],
  [/\b(?:piers?|jett(?:y|ies)|docks?|quays?|wharf|landing stage)\b/, 'pier'],
];

/** One stands on them, and they go nowhere. */
export const STILL = /^(?:pier|floe|cliff|beach)$/;

/**
 * The description is tried before the bare noun. With the quality "paper" and the name "boat" the
 * words are "paper boat", the first row gives 'none', and the noun "boat" is never asked, since
 * 'none' is a value and doesn't fall through the ??. Only at the end does 'none' become undefined.
 */
export const craftOf = ({ name, noun, qualities, kind }: Named): Craft | undefined => {
  if (!/^(?:thing|place|person|animal)$/.test(kind)) return undefined;
  const found = (words: string) => CRAFTS.find(([word]) => word.test(words))?.[1];
  const craft = found([...qualities, name].join(' ').toLowerCase()) ?? found(noun);
  return craft === 'none' ? undefined : craft;
};

export interface Afloat {
  craft: Craft;
  vessel?: Named;
  /** The boat to which they are on their way. */
  goal?: number;
}

/**
 * Harbour, shore and coast match both this and SHORE, so the two don't exclude each other.
 */
export const WATER =
  /^(?:water|sea|ocean|lake|river|pond|stream|canal|harbou?r|bay|fjord|lagoon|waves?|coast|creek|rapids|waterfall|falls|shore|gulf|channel)$/;
export const SHORE =
  /^(?:harbou?r|shore|beach|coast|bank|riverbank|quay|dock|pier|jetty|land|bridge|cliffs?|rocks?|island|sand|dunes?)$/;
/** On what somebody stands who sees a ship. */
export function standsOn(places: readonly Named[]): Craft {
  // The first place that fits SHORE decides, in the order given: for a sea, an island and a cliff
  // it is the island, hence 'beach'. Quays, docks and harbours end as 'pier', and so does a list
  // without any shore.
  const noun = places.find(one => SHORE.test(one.noun))?.noun ?? '';
  if (/^(?:beach|shore|coast|sand|island|dunes?|bank|riverbank)$/.test(noun)) return 'beach';
  return /^(?:cliffs?|rocks?|land|bridge)$/.test(noun) ? 'cliff' : 'pier';
}

const SWIMMERS =
  /^(?:fish|goldfish|shark|whale|orca|dolphin|seal|octopus|octopuskraken|kraken|squid|mermaid|merman|turtle|crocodile|alligator|salmon|trout|tuna|carp|koi|pike|catfish|swordfish|jellyfish|narwhal|walrus|submarine|hippo|stingray|ray|eel|piranha|crab|lobster|serpent|monster|leviathan|dinosaur)$/;
export const isSwimmer = ({ named, name }: Member) =>
  SWIMMERS.test(named.noun) || SWIMMERS.test(name) || /\bshark\b/.test(named.name);

/** What her drawing has by itself. */
const PARTS: Partial<Record<Craft, RegExp>> = {
  ferry: /^(?:railings?|rail|deck|funnel|chimney|bow|stern)$/,
  galleon: /^(?:railings?|rail|deck|masts?|sails?|bow|stern)$/,
  longship: /^(?:oars?|sails?|masts?|shields?)$/,
  sailboat: /^(?:sails?|masts?|bow|stern)$/,
  raft: /^(?:sails?|masts?|logs?)$/,
  basket: /^(?:basket|balloon|air)$/,
};
/**
 * A row in PARTS replaces the default and adds nothing to it: a rowboat has oars, a ferry has
 * none.
 */
export const isPartOf = (craft: Craft, { noun }: Named) =>
  (PARTS[craft] ?? /^(?:oars?|paddles?|bow|stern)$/).test(noun);
