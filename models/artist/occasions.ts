/**
 * Pairs of patterns and replacements that turn the name of an occasion into people and things that
 * can be drawn. The string tables are fragments built into larger patterns, so their groups don't
 * capture: `$1` must stay free for the animal in a race. The patterns all have the `g` flag, so
 * `test` or `exec` on them would carry `lastIndex` from one call to the next.
 */
const MORE = '(?:[\\w-]{2,12} )?';

/**
 * Motorcycles stand before bicycles, because `bikes?` would also match the end of `dirt bike
 * race`, with `dirt` taken as the free word in front.
 */
const RIDDEN: [string, string][] = [
  ['motor ?(?:bike|cycle)s?|moto|dirt ?bikes?|superbikes?', 'motorcycles'],
  ['bikes?|bicycles?|cycling|cycle', 'bicycles'],
  ['horses?', 'horses'],
  ['camels?', 'camels'],
  ['scooters?|vespas?', 'scooters'],
  ['ostrich(?:es)?', 'ostriches'],
];
/**
 * `races` followed by a word of direction is a verb, as in `the horse races down the hill`, and
 * isn't matched.
 */
const RACE =
  'race(?:s(?! (?:down|up|along|through|across|past|towards?|away|off|after|into|over|by)\\b))?\\b(?! (?:cars?|tracks?|courses?|horses?))';

/**
 * These match only at the start of the text and before its end or a punctuation mark, so `wedding
 * dress` stays. They are inserted without brackets: a row with alternatives at its top level needs
 * its own group.
 */
const WHOLE: [string, string][] = [
  ['weddings?(?: (?:day|ceremony))?', 'a bride and a groom in a church'],
  ['birthday(?: party)?', 'three children with balloons in a livingroom'],
  ['funerals?', 'three women in black dresses beside a coffin in a graveyard'],
  ['picnics?', 'two women having a picnic'],
  ['(?:space|galactic) (?:battles?|wars?|fights?)', 'two spaceships in space'],
  ['(?:sword ?fights?|duels?|battles?|joust(?:ing)?)', 'two knights fighting with swords'],
  ['pillow ?fights?', 'two girls having a pillow fight'],
  ['(?:boxing|box) (?:match|fight)', 'two boxers fighting'],
  ['wrestling match', 'two men wrestling'],
  ['(?:football|soccer) (?:match|game)', 'three men playing football'],
  ['(?:barbecues?|bbq)', 'a man grilling sausages in the garden'],
  ['(?:dinner|dinner party|lunch)', 'a family having dinner'],
  ['(?:concerts?|gigs?)', 'a man playing an electric guitar and a singer on a stage'],
  ['(?:christmas|xmas)(?: (?:day|eve|morning|time))?', 'a christmastree and gifts in a livingroom'],
  ['halloween(?: night)?', 'halloween pumpkins in front of a haunted house at night'],
  ["new year['’]?s(?: eve)?", 'fireworks over a city at night'],
];

export const OCCASION_PHRASE_REPLACEMENTS: [RegExp, string][] = [
  ...RIDDEN.map(([ridden, name]): [RegExp, string] => [
    new RegExp(`\\b(?:an? |the )?${MORE}(?:${ridden}) ${RACE}`, 'gi'),
    `two men riding ${name}`,
  ]),
  [
    new RegExp(`\\b(?:an? |the )?${MORE}(?:cars?|racing|formula (?:1|one)|f1) ${RACE}`, 'gi'),
    'three sportscars on a road',
  ],
  [new RegExp(`\\b(?:an? |the )?${MORE}(?:boats?|sail(?:ing|boats?)?|yachts?) ${RACE}`, 'gi'), 'three sailboats'],
  [
    new RegExp(
      `\\b(?:an? |the )?${MORE}(snail|turtle|tortoise|dog|greyhound|cat|pig|frog|rabbit|duck|penguin|crab|hedgehog|mouse|dinosaur) ${RACE}`,
      'gi',
    ),
    'three $1s running on a road',
  ],
  ...WHOLE.map(([occasion, shown]): [RegExp, string] => [
    new RegExp(`^\\s*(?:an? |the |my |our )?${MORE}${occasion}(?= *(?:$|[,.;]))`, 'gi'),
    shown,
  ]),
  [
    /^\s*(?:an? |the |my |our |their )?(?:[\w-]{2,12} )?kiss(?= *(?:$|[,.;]|(?:under|in|on|at|by|beneath|before|during)\b))/gi,
    'a man and a woman kissing',
  ],
  [
    /(?<!\b(?:brides?|grooms?|married|marrying|couple)\b[^.;]{0,80})\bat (?:an?|the|his|her|their) (?:[\w-]{2,12} )?wedding\b(?![^.;]{0,80}\b(?:brides?|grooms?|couple)\b)/gi,
    'beside a bride and a groom in a church',
  ],
];

/**
 * The first pattern captures the noun without its plural ending, the second with it.
 */
export const PARTY_PHRASE_REPLACEMENTS: [RegExp, string][] = [
  [
    /\b(?:some |the |two |three )?(mushroom|pumpkin|potato|tomato|cupcake|carrot|banana|apple|cactus|flower|tree|teapot|cloud|star)(?:e?s) (?:having|at) an? (?:[\w-]{2,12} )?party\b/gi,
    'three happy $1s with balloons',
  ],
  [
    /\b((?:village|town|city|street|house|cottage|cabin|castle|square|shop)s?) (?:at|on|during) (?:christmas|xmas)(?: (?:time|eve|day|night))?\b/gi,
    '$1 with christmas lights',
  ],
  [
    /\b(?:an? |the )?(?:viking|norse) (?:funeral|burial)(?: (?:boat|ship|pyre))?\b|\b(?:an? |the )?(?:funeral|burial) (?:boat|ship)\b/gi,
    'a burning viking ship',
  ],
];
