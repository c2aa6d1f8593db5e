/*
 * Puts words and phrases of a wish into others, through one chain of replacements in which each
 * step gets the text that the one before has left. The pairs of `SAME` come first, then the
 * compounds, then the patterns for whole sentences, so these meet the new nouns and not the typed
 * ones. Order counts within `SAME` too: "thunder and lightning" has to become "lightning" before
 * the row for "thunder" alone, or it would end as "a storm and lightning". A plural is kept where
 * `things` has the new noun: "jeeps" gives "cars" if "car" is in there.
 */
import { compounds, things } from '../drawing/nouns';

/** "Police car" is one thing, and no car. */
const JOINED = compounds.filter(([, one]) => things.get(one));
/** What people say for things that can be drawn under another name. */
const SAME: readonly (readonly [RegExp, string])[] = [
  [/\bon (?:an?|the|my) (?:window ?)?sill\b/gi, 'on a windowsill'],
  [
    /(?<=\b(?:hits?|strikes?|towards?|to|around|above|orbits?|leaves|destroys|approaches) )(?:the |planet )earth\b/gi,
    'the globe',
  ],
  [
    /(?<=\b(?:river|stream|creek|brook)) (?:slowly |gently |quietly )?(?:flow(?:s|ing)?|run(?:s|ning)?|wind(?:s|ing)?|meander(?:s|ing)?) (?:its way )?(?:through|across|along|down|in)\b/gi,
    ' in',
  ],
  [/\b(?:at|on|in) (?:an?|the) (?:[\w-]+ )?(?:airport|airfield)\b/gi, 'on a road'],
  [/\b(?:sea|lake) serpent\b/gi, 'snake'],
  [/\bsnowballs\b/gi, 'white balls'],
  [/\bsnowball\b/gi, 'white ball'],
  [/\b(?:the|its) (?:mast|sails?|deck|hull)\b/gi, 'the ship'],
  [/\bfrom (?:roof(?:top)?|building|house) to (?:roof(?:top)?|building|house)\b/gi, 'on a rooftop'],
  [/\b(?:by|in) candle-?light\b/gi, 'in a livingroom at night'],
  [/\bghosts? of (?:an?|the|his|her) (?:(?:old|young|dead|drowned|little|lost) )?[\w-]+/gi, 'ghost'],
  [/(?<=\b(?:an?|the|his|her) (?:\w+ )?)(?:seed|seedling|sapling)\b/gi, 'sprout'],
  [
    /\b(?:an?|the) (?:[\w-]+ )?hands? (?=(?:writes?|opens?|picks?|holds?|paints?|draws?|turns?|lights?|pours?|signs?|closes?|knocks?)\b)/gi,
    'a person ',
  ],
  [/\b(dragon|wolf|unicorn|griffin) ?riders?\b/gi, 'man on a dragon'],
  [/\b(?:an? |the )?(?:asteroid|meteor) (?:fields?|belts?|showers?)\b/gi, 'space'],
  [/\b(?:(?:train|bank|grave|tomb) )?(?:robber|burglar|raider)(?=s?\b)/gi, 'bandit'],
  [
    /\b(?:in|inside) (?:an?|the|his|her|their|our) (?:[\w-]+ )?(?:cabin|cottage|hut|house|home)\b/gi,
    'in a living room',
  ],
  [/\bon (?:an?|the) roof\b/gi, 'on a rooftop'],
  [/\b(?:owner|boss|guy|dude|bloke)\b/gi, 'man'],
  [/\bover (?:an?|the) (?:[\w-]+ )?walls?\b/gi, 'over a fence'],
  [/\b(?:little )?red riding hood\b/gi, 'girl in a red hood'],
  [/\bwith death\b/gi, 'with a skeleton'],
  [/\bthunder and lightning\b/gi, 'lightning'],
  [/(?<!\bplay(?:s|ing)? )\b(?:an?|the|his|her) (?:[\w-]+ )?keyboard\b/gi, 'a laptop'],
  [/\bskateboarders?\b/gi, 'boy on a skateboard'],
  [/\b(?:bikers?|motorcyclists?)\b/gi, 'man on a motorcycle'],
  [/\bcyclists?\b/gi, 'man on a bicycle'],
  [/\b(?:on|from|of) an? (?:desert|sandy|red|strange|alien) planet\b/gi, 'in the desert'],
  [/\b(?:on|from|of) an? (?:ice|icy|frozen|snowy) planet\b/gi, 'in the snow'],
  [/\bthunder\b(?! ?storm)/gi, 'a storm'],
  [/\bhot[- ]air balloons?\b/gi, 'airballoon'],
  [/\bpaper (?:air)?planes?\b/gi, 'paperplane'],
  [/(?<!german )\bshepherd(?:ess)?\b(?! dog)/gi, 'farmer'],
  [/\bneon signs?\b/gi, 'neon lights'],
  [/\bmountain ranges?\b/gi, 'mountains'],
  [/\btray\b(?! of)/gi, 'tray of bread'],
  [/\btray of \p{L}+/giu, 'tray of bread'],
  [/\b(?:figure|silhouette)\b/gi, 'person'],
  [/\bsticks?\b(?= |[.,;]|$)(?! (?:to|out|up|in)\b)/gi, 'branch'],
  [/\b(?:runway|tarmac)\b/gi, 'road'],
  [/\b(?:jeeps?|suvs?|pick-?ups?|limousines?|limos?)\b/gi, 'car'],
  [/\bschool of (?=fish|\p{L}+ fish)/giu, 'group of '],
  [/\b(?:(?:tin|tiled|thatched|metal) )roofs?\b/gi, 'house'],
  [/\bchoirs?\b/gi, 'group of singers'],
  [
    /\b(?:an? |the )?(?:huge |large |whole )?(?:army|armies|horde|legion|hundreds|thousands) of (?!others?\b)(?=\p{L}+s\b)/giu,
    'many ',
  ],
  [/\b(?:an? |the )?arm(?:y|ies)\b(?! of)/gi, 'many soldiers'],
  [/\b(?:train|railway|bus|subway|metro) station\b/gi, 'station'],
  [/(?<=\b(?:punch|hit|kick)(?:es|s|ing)? )(?:on )?(?:an?|the|his|her) (?:[\w-]+ )?(?:bag|sandbag|punchbag)\b/gi, ''],
  [/\b(?:motorboat|speedboat|yacht)s?\b/gi, 'ship'],
  [
    /(?<=\b(?:an?|the|his|her) )glass\b(?! (?:of|door|window|wall|bottle|jar|house|roof|ball|slipper)\b)/gi,
    'glass of water',
  ],
];
/** "Pushes it open" */
const OPENED =
  /\b(?:push|kick|pull|slid|swing|throw|shov|forc|break)(es|e?s|ing)? (it|(?:an?|the|his|her|two) (?:[\w-]+ ){0,3}?(?:doors?|gates?|windows?|curtains?|lid)) (?:wide )?open\b/gi;
/** Where a land has a castle, the castle is what it is about. */
const LANDMARK =
  /\b((?:an?|the|some) (?:[\w-]+ ){0,3}?(?:valleys?|hills?|mountains?|landscape|forests?|lakes?|fields?|meadows?|desert|island|coast)) (?:with|and|towards?|to) ((?:an?|the) (?:[\w-]+ ){0,3}?(?:castle|palace|fortress|city|village|town|temple|ruins?))\b/gi;
/** What waves break below stands by the sea. */
const CLIFF =
  /\b(?:on|above|over) (?:an?|the|some) (?:[\w-]+ )?(?:cliffs?|rocks?)\b(?=[^.;]{0,60}\b(?:waves?|sea|ocean)\b)/gi;
/**
 * Whoever the face belongs to becomes the one who does something: "a single tear rolls down the
 * old man's cheek" gives "the old man cries". The owner needs an article, "his" or "her" before it
 * and an apostrophe after it, so "tears run down her cheeks" stays as it is, since it names
 * nobody. Without the `g` flag just the first such tear in a wish is replaced.
 */
const TEAR =
  /(?:\b(?:an?|the) )?(?:\b(?:single|big) )?\btears? (?:slowly )?(?:runs?|rolls?|falls?|streams?|running|rolling|streaming) (?:down|over) ((?:an?|the|his|her) [\p{L} ]{2,24}?)['’]s? (?:cheeks?|face)\b/iu;
/**
 * What is hit becomes the subject and the blast itself goes: "a huge explosion destroys the old
 * stone bridge at night" gives "the old stone bridge explodes at night". At most three words after
 * the article are taken, and what follows them stays behind "explodes". This runs after `SAME`, so
 * "an explosion destroys the earth" is already about "the globe" here and ends as "the globe
 * explodes".
 */
const BLAST =
  /(?:\b(?:an?|the) )?(?:\b(?:huge|big|massive) )?\b(?:explosion|blast|bomb) (?:destroys|hits|rips through|tears apart) ((?:an?|the) (?:[\p{L}-]+ ){0,2}\p{L}+)/iu;
/** An eye is seen with whoever it belongs to. */
const EYES = /\b(an?|the) ((?:[\w-]+ )?[\w-]+)['’]s eyes? (?:slowly |suddenly )?(?:opening|opens|open)\b/gi;
/**
 * For an eye of which nobody says whose it is: "a blue eye slowly opens" gives "a woman opening
 * her eyes", and the colour is lost. One word at most fits between the article and the eye. "A
 * dragon's eye opens" can't match, as the apostrophe isn't among the letters allowed there; `EYES`
 * has made it "A dragon opening its eyes" by then. "His eyes open" has no article and is left
 * alone.
 */
const EYE = /\b(?:an?|one|the) (?:[\w-]+ )?eyes? (?:slowly |suddenly )?(?:opening|opens|open)\b/i;
/** What they were before goes without saying. */
const WERE = /\bwerewolf (transforms?|changes?|turns)\b(?! into)/i;

/** The same wish in words that are known here. */
export const inKnownWords = (wish: string) =>
  [...SAME, ...JOINED]
    .reduce(
      // "Police cars" are several of them still.
      (text, [words, others]) =>
        text.replace(words, found => (/[^s]s$/.test(found) && things.get(others) ? `${others}s` : others)),
      wish,
    )
    .replace(BLAST, (_, what: string) => `${what} explodes`)
    .replace(TEAR, (_, who: string) => `${who} cries`)
    .replace(WERE, (_, how: string) => `man ${how} into a wolf`)
    .replace(OPENED, (_, form: string | undefined, what: string) => `${form === 'ing' ? 'opening' : 'opens'} ${what}`)
    .replace(LANDMARK, '$2 in $1')
    .replace(CLIFF, 'by the sea')
    .replace(EYES, '$1 $2 opening its eyes')
    .replace(EYE, () => 'a woman opening her eyes');
