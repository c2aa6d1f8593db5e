/**
 * Holds rewrite rules that turn descriptions of places into single compact words such as
 * `desertcity` or `trainhalt`. Each rule pairs a pattern with its replacement text, and `$1`
 * carries over a captured part of the match. The small building blocks at the top are pasted into
 * longer patterns, and two tables of shops are expanded into further rules while the list is
 * built. Some rules look for words that earlier ones put in or take words that later ones delete,
 * so the order of the list is part of the result.
 */
const OF = '(?:[\\w-]{2,12} ){0,2}';
/**
 * The outer group is non-capturing, so pasting it into a pattern keeps `|` inside it and leaves
 * the numbering of captures alone. It has no closing word boundary: the patterns that end on it
 * add `\\b` themselves, or "futuristic townhouse" would match up to "town". Villages are absent,
 * so a rule that wants them, such as the one for `elvencity`, names them beside this group.
 */
const TOWN = '(?:cit(?:y|ies)|towns?|metropolis|capital|kingdom|settlement)';
/**
 * Takes pattern source as a string, which is why backslashes are doubled in its callers and single
 * in the regex literals. The leading boundary belongs to the text up to the first top-level `|`;
 * wrapping the alternatives in `(?:...)` extends it to all of them. No closing boundary is added,
 * so callers write one where a longer word must not match. With `g`, `String.replace` changes
 * every occurrence, but `test` or `exec` on the same object would carry `lastIndex` over from one
 * call to the next.
 */
const build = (words: string) => new RegExp(`\\b${words}`, 'gi');

/**
 * Each pair gives the pattern for a business and the prefix of its front, and is used twice below.
 * With an outdoor hint within 40 characters after it, "a bakery on the corner" becomes "a
 * breadfront on the corner"; the hint is a lookahead, so it stays in the text. With the viewer
 * placed before it, "outside a small bakery" becomes "before a breadfront". The first column has
 * bare alternatives, so both uses wrap it in a group. A pair added here yields both rules at once.
 */
const HOUSES = [
  ['coffee ?(?:shop|house)|caf[eé]|bistro', 'coffee'],
  ['diner|burger (?:bar|joint)|restaurant', 'diner'],
  ['bakery|boulangerie', 'bread'],
  ['hotel|motel', 'hotel'],
] as const;

/**
 * Position matters in this list. The rule for stairs in a tower looks behind itself for
 * `spiralstairs`, which the rule before it writes, and the one that deletes "mossy" follows the
 * bridge rules that still read that word. Narrow rules precede wide ones: "a small train station"
 * becomes "a trainhalt", while "a train station" falls through to "a trainhall". A lookbehind
 * starting with `^` accepts a word only near the start of the text, so "a cathedral at dusk"
 * changes but "a man in a cathedral" does not. `[^.;]{0,40}` keeps a hint within the same
 * sentence.
 */
export const PLACE_NAME_REPLACEMENTS: [RegExp, string][] = [
  [
    /(?<=\b(?:astro|cosmo)nauts?\b[^.;]{0,40})\b(?:float|drift)(?:ing|s) (?:away |off )?from (?:an?|the|his|her) (?:space ?)?(?:station|ship|shuttle|capsule)\b/gi,
    'floating in space',
  ],
  [
    /\b(burning|toasting|frying|making) ((?:(?:an?|the|his|her|their|some) )?(?:toast|pancakes?|eggs?|breakfast|dinner))\b(?! (?:in|on|over|at) )/gi,
    '$1 $2 in a kitchen',
  ],
  [/ (?:through|in|among|between) the clouds (?=(?:above|over) )/gi, ' '],
  [/\b(?:the |an? )?(?:red|orange) (?:desert |dusty |rocky |barren )+planet\b/gi, 'mars'],
  [
    /\b(?:cathedral|church|chapel|abbey) interiors?\b|\b(?:inside|interior of|within) (?:an?|the) (?:[\w-]{2,12} ){0,2}(?:cathedral|church|chapel|abbey)\b/gi,
    'in a churchroom',
  ],
  [
    build(
      `(?:(?:arabian|arabic|arab|persian|oriental|egyptian|moroccan|ottoman|sandstone) (?:desert )?${TOWN}|${TOWN} (?:in|of) the (?:desert|sand|dunes)|(?:desert|oasis|dune) ${TOWN}|(?:arabian|oriental|desert|sultan['’]?s) palace|agrabah|baghdad|marrakesh|samarkand)\\b(?! (?:market|bazaar))`,
    ),
    'desertcity',
  ],
  [
    build(
      `(?:futuristic|future|sci-?fi|utopian|hi-?tech|high-?tech|solarpunk|alien|space) ${TOWN}\\b|${TOWN} (?:of|in) the (?:far |distant )?future\\b|(?:futuristic|sci-?fi) (?:skyline|cityscape|metropolis)\\b`,
    ),
    'futurecity',
  ],
  [
    build(
      `(?:elven|elvish|elf|fairy|fae|wood elf|wood elves) (?:${TOWN}|villages?)\\b(?: (?:in|among|high in) the (?:trees|tree ?tops|forest|woods))?|rivendell\\b`,
    ),
    'elvencity',
  ],
  [
    build(
      `(?:underwater|sunken|drowned|undersea) ${OF}(?:cit(?:y|ies)|towns?|kingdom|palace|ruins|temples?|church|cathedral)\\b|${TOWN} (?:deep )?(?:under(?: ?water|neath the (?:sea|waves|ocean)| the (?:sea|water|waves|ocean))|(?:on|at) the (?:bottom|floor) of the (?:sea|ocean))\\b|atlantis\\b`,
    ),
    'sunkencity',
  ],
  [
    build(
      `(?:ruined|ruins of (?:an?|the)|abandoned|destroyed|overgrown|deserted|forsaken|bombed|post-?apocalyptic|apocalyptic|dead) (?:[\\w-]{2,12} )?(?:cit(?:y|ies)|metropolis|skyline|streets?|downtown|new york|london|tokyo|paris|berlin)\\b|(?:post-?apocalyptic|apocalyptic) (?:world|landscape|wasteland|scene)\\b|(?:cit(?:y|ies)|metropolis)(?=[^.;]{0,24}\\b(?:overgrown|reclaimed|swallowed|in ruins|lies in ruins|after the (?:apocalypse|war)|without people)\\b)`,
    ),
    'fallencity',
  ],
  [build(`(?:flooded|drowning) (?:[\\w-]{2,12} )?(?:cit(?:y|ies)|towns?)\\b`), 'flooded street'],
  [
    /(?<=^(?:an? |the )?)(?:(?:active|erupting|smoking|huge|giant|big|angry) ){0,2}volcano(?: (?:is )?(?:erupting|eruption|erupts|exploding))?\b(?! (?:island|lair|cake))|\bvolcanic eruption\b/gi,
    'eruption',
  ],
  [
    /\b(?:venetian canals?|canals? (?:in|of) venice|grand canal|venice(?! beach)|canals? (?=with (?:[\w-]{2,12} )?gondolas?))\b/gi,
    'canaltown',
  ],
  [
    build(
      '(?:(?:viking|norse|old|small|little|medieval|sleepy|fishing) ){0,4}(?:villages?|towns?) (?:at|by|near|on|beside) the (?:sea|ocean|coast|shore|seaside|harbou?r)\\b',
    ),
    'fishing village',
  ],
  [/\b(?:sailing|sail) (?:boat|yacht|dinghy)(s?)\b/gi, 'sailboat$1'],
  [/\b(?:hot[- ]?air )?balloon (?:festival|fiesta|race)s?\b/gi, 'hundreds of hot air balloons over a meadow'],
  [/\bdeep (?:in|down in|within|below|beneath|under) the (?:sea|ocean)\b/gi, 'underwater'],
  [
    /(?<=^(?:an? |the )?)(?:(?:old|ancient|stone|small|little|mossy|beautiful|medieval|romantic|brick) ){0,3}bridge (?:over|across|above|crossing|spanning) (?:an?|the) (?:[\w-]{2,12} )?(?:river|stream|creek|brook|water|pond|canal|lake)\b/gi,
    'riverbridge',
  ],
  [/(?<=^(?:an? |the )?(?:[\w-]{2,12} ){0,2})cathedral\b/gi, 'cathedralbuilding'],
  [/(?<=^(?:an? |the )?(?:[\w-]{2,12} ){0,2})(?:factory|power plant|steel mill)\b/gi, 'factorybuilding'],
  [
    /\b(?:(?:wizard|mage|witch|sorcerer|magician)(?:e?s)?['’]?s? tower|magic(?:al)? tower|tower of (?:an?|the) (?:wizard|mage|witch|sorcerer))\b/gi,
    'wizardtower',
  ],
  [/\b(?:military|army|soldiers?['’]?s?|war|field|medical|hospital) tents?\b/gi, 'armytent'],
  [
    /(?<=^(?:an? |the )?)(?:(?:small|little|lonely|tropical|green|desert|deserted|mysterious|paradise|pirate|treasure) ){1,3}island\b/gi,
    'isle',
  ],
  [
    build(
      '(?:(?:neon|cyberpunk|blade ?runner|dystopian)(?: style)? (?:[\\w-]{2,12} )?(?:cit(?:y|ies)|streets?|alley(?:way)?s?|downtown|metropolis|tokyo|skyline|night market|market|district)|neon[- ]lit (?:streets?|alleys?|city))\\b',
    ),
    'neonstreet',
  ],
  [build('(?:christmas|xmas|winter|advent) (?:markets?|fairs?)\\b'), 'christmasmarket'],
  [/\bsnow[- ]storms?\b/gi, 'snowstorm'],
  [
    build(
      `(?:alien|strange|extraterrestrial|unknown|foreign) (?:landscapes?|worlds?|planets?|jungles?|lands?|deserts?)\\b(?! (?:invasion|ship))`,
    ),
    'alienworld',
  ],
  [
    build(
      `(?:japanese|chinese|asian|kyoto|tokyo|edo|oriental) (?:[\\w-]{2,12} )?(?:streets?|alley(?:way)?s?|towns?|lanes?|night markets?)\\b|china ?town\\b|(?:streets?|alleys?|lanes?) (?:of|in) (?:old |ancient |feudal )?(?:kyoto|edo|japan|china|tokyo at night)\\b|(?:old|ancient|feudal) (?:kyoto|edo|japan)\\b`,
    ),
    'lanternstreet',
  ],
  [
    build(
      `(?:the )?(?:(?:entrance|gates?|doors?) (?:of|to) (?:an?|the) )?(?:dwarven|dwarvish|dwarf|dwarfs|dwarves) (?:${TOWN}|halls?|fortress|gates?|mines?|stronghold|mountain)\\b(?:,? (?:that is )?(?:carved|cut|built|hewn|deep)? ?(?:into|in|inside|under) (?:an?|the) mountains?\\b)?`,
    ),
    'dwarfgate',
  ],
  [
    build(
      `(?:steampunk|steam punk|clockwork|victorian industrial) (?:[\\w-]{2,12} )?(?:${TOWN}|skyline|streets?|cityscape)\\b`,
    ),
    'steamcity',
  ],
  [
    build(
      `(?:tavern|inn|pub|saloon|alehouse)(?=[^.;]{0,60}\\b(?:from (?:the )?outside|exterior|facade|(?:lights?|glow) in the windows|in the (?:snow|rain|village|woods|forest|mountains)|on (?:an?|the) (?:road|street|hill))\\b)(?! (?:keeper|wench|maid|brawl|fight))`,
    ),
    'innfront',
  ],
  [
    build(
      '(?:wild|old) west(?:ern)?(?: (?:towns?|streets?|villages?))?\\b|(?:western|frontier|cowboy) (?:towns?|streets?|villages?)\\b',
    ),
    'frontier',
  ],
  [build('(?:in front of|outside|before) (?:an?|the) (?:[\\w-]{2,12} )?saloon\\b'), 'in the frontier'],
  ...HOUSES.map(([house, ware]): [RegExp, string] => [
    build(
      `(?:${house})(?=[^.;]{0,40}\\b(?:on (?:an?|the) (?:[\\w-]{2,12} )?(?:street|corner|square)|from (?:the )?outside|exterior|facade|in the (?:rain|snow))\\b)`,
    ),
    `${ware}front`,
  ]),
  ...HOUSES.map(([house, ware]): [RegExp, string] => [
    build(`(?:in front of|outside|parked (?:at|before)) (?:an?|the) (?:[\\w-]{2,12} )?(?:${house})\\b`),
    `before a ${ware}front`,
  ]),
  [
    /\b(?:an? )?(?:(?:giant|huge|big|old|massive|ancient) ){0,2}tree with (?:[\w-]{2,12} )?(?:houses?|huts?|homes?|rooms) (?:in|on|inside|between) (?:it|its (?:branches|boughs|crown)|the branches)\b/gi,
    'a treehouse',
  ],
  [
    /\b(?:ancient |old |lost |ruined |mayan |aztec |hidden |overgrown ){0,4}(?:temple ruins?|ruins of (?:an?|the) (?:[\w-]{2,12} )?temple|temple)(?=[^.;]{0,40}\b(?:jungle|rainforest)\b)/gi,
    'ziggurat',
  ],
  [
    build(
      '(?:(?:viking|norse|old|small|little|medieval|sleepy) ){0,4}(?:villages?|towns?) (?:by|at|on|near|beside) (?:an?|the) (?:[\\w-]{2,12} )?(?:fjord|lake|bay|harbou?r|lagoon)\\b',
    ),
    'fishing village',
  ],
  [build('(?:clock|bell) ?towers?|big ben'), 'clocktower'],
  [/\b(?:fairy ?tale|storybook)(?: like| style)? (?=\w)/gi, ''],
  [
    build(
      '(?:(?:military|space|moon|mars|lunar|martian|research|human|futuristic) ){0,4}(?:base|colony|outpost|settlement)(?= (?:on|at) (?:mars|the moon|the red planet|an? (?:[\\w-]{2,12} )?planet)\\b)',
    ),
    'three domes',
  ],
  [build('(?:moon|lunar) (?:base|colony|station)\\b'), 'three domes on the moon'],
  [build('(?:mars|martian) (?:base|colony|station)\\b'), 'three domes on mars'],
  [build('(?:lost |golden |hidden ){0,4}(?:city of gold|el ?dorado)\\b'), 'golden ziggurat in the jungle'],
  [build('(?:oil )?tankers?|container ships?|cargo ships?|freighters?'), 'cargoship'],
  [build('carousels?|merry-go-rounds?'), 'carousel'],
  [
    /\b(?:wooden|old|small|little|mossy|broken|rickety) (?:wooden )?bridge(?=[^.;]{0,30}\b(?:forest|woods?|garden|park|jungle|swamp)\b)/gi,
    'archbridge',
  ],
  [
    /\b(?:ship ?wrecks?|wrecks? of (?:an?|the) (?:[\w-]{2,12} )?ship|ship wreck)\b(?= on (?:an?|the) (?:[\w-]{2,12} )?(?:beach|shore|coast|sand|reef))/gi,
    'wrecked ship',
  ],
  [/\blanterns? (?:hanging )?(?:in|from|between) (?:the |some |old )?(?:trees?|branches)\b/gi, 'lanterns and an oak'],
  [build('(?:stone circles?|standing stones|stonehenge|megaliths?)'), 'stonehenge'],
  [
    build('(?:underwater|undersea) (?:hotel|house|base|restaurant|station|lab(?:oratory)?|home|colony)\\b'),
    'three domes underwater',
  ],
  [build('(?:hotel|grand|luxury|luxurious) (?:hotel )?(?:lobby|foyer|reception)\\b'), 'lobby'],
  [
    build(
      "(?:(?:inside|interior of|in) (?:an?|the) )?(?:egyptian|pharaoh(?:[’']s)?|ancient egyptian) (?:temple|tomb|pyramid|burial chamber)(?: (?:interior|inside|chamber))?\\b|(?:inside|interior of|in) (?:an?|the) (?:[\\w-]{2,12} )?pyramid\\b|pyramid interior\\b|tomb of (?:an?|the) pharaoh\\b",
    ),
    'tombhall',
  ],
  [
    build(
      '(?:the )?(?:inside|interior|inner workings|gears|mechanism) of (?:an?|the) (?:[\\w-]{2,12} )?(?:clock|watch|clocktower)\\b|(?:clockwork|gear) (?:room|chamber)\\b',
    ),
    'clockworks',
  ],
  [build('great wall(?: of china)?\\b'), 'greatwall'],
  [
    /\bcontrol rooms? of (?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:submarine|spaceship|space ?station|ship|train|factory|power plant|lab(?:oratory)?)\b/gi,
    'controlroom',
  ],
  [/\b(castle|tower|church|temple|house|palace|abbey|monastery) ruins?\b/gi, 'ruined $1'],
  [
    /\b(?:the )?(?:ruins?|remains|wreckage|wreck) of (an?|the|an old) ((?:[\w-]{2,12} )?(?:castle|spaceship|ship|church|tower|house|robot|plane|airplane|train|windmill|mansion|cathedral|lighthouse|factory))\b/gi,
    '$1 $2',
  ],
  [
    /\b(?:dragon(?:[’']s)?|dragons) (?:lair|den|hoard)\b(?: full of (?:gold|treasures?))?/gi,
    'dragon and a goldpile in a cave',
  ],
  [
    /\b(?:(?:small|little|tiny|lonely|remote|rural|country|countryside|village|provincial|abandoned|deserted|sleepy|quiet|snowy|old|japanese|wooden|mountain|seaside) (?!(?:police|fire|petrol|gas|space|bus|radio|power|polling|research|weather|subway|metro|underground|filling) )(?:[\w-]{2,12} )?){1,3}(?:railway |train |railroad )?(?:station|platform)s?\b(?! (?:wagon|clock))/gi,
    'trainhalt',
  ],
  [/\b(?:railway|train|railroad) platforms?\b/gi, 'trainhalt'],
  [/\b(?:railway|train|railroad) stations?\b/gi, 'trainhall'],
  [/\b(?:with|covered (?:in|with|by)|full of) (?:[\w-]{2,12} )?moss\b|\bmossy\b/gi, ''],
  [/(?<!\b(?:on|up|down) (?:an?|the) )\b(?:spiral|winding) (?:staircases?|stairs|stairway|steps)\b/gi, 'spiralstairs'],
  [/(?<=spiralstairs )in (?:an?|the) (?:[\w-]{2,12} )?(?:tower|lighthouse|castle)\b/gi, 'in a castlechamber'],
  [/\b(?:floating|flying|hovering|sky) islands\b/gi, 'skyislands'],
  [
    /\b(?:coastal|seaside|ocean|cliff(?:side)?) (?:roads?|highways?|streets?)\b|\broads? (?:along|by|beside|next to|above|near|on) the (?:sea|coast|ocean|shore|beach)\b/gi,
    'coastroad',
  ],
  [
    /\b(?:castle bridge|drawbridge|bridge (?:of|to|before|in front of|at|leading to) (?:an?|the) (?:[\w-]{2,12} )?castle)\b/gi,
    'castlebridge',
  ],
  [
    /\b(?:on|from|at) (?:an?|the|her|his|their) (?:[\w-]{2,12} )?(?:balcony|terrace)(?=[^.;]{0,80}\b(?:city|skyline|paris|new york|tokyo|london|rome|town)\b)/gi,
    'on a cityterrace',
  ],
  [
    /(?=\bvictorian)(?<=\b(?:steampunk|airships?|zeppelins?|clockwork)\b[^.;]{0,60})\bvictorian (city|town|london)\b/gi,
    'steamcity of $1',
  ],
  [
    /\b(?:abandoned|derelict|overgrown|ruined|deserted|haunted|old|empty|forgotten) ((?:[\w-]{2,12} )?)space ?(?:station|ship)(?! (?:crash|on |in the (?:desert|jungle|forest)))/gi,
    'shipinside',
  ],
  ...(
    [
      ['books?', 'book'],
      ["flowers?|florist(?:[’']s)?|plants?", 'flower'],
      ['cakes?|pastry|candy|sweets?|cupcakes?|chocolate|ice ?cream', 'cake'],
      ['toys?', 'toy'],
      ['magic|potions?|wizards?|witch(?:es)?|alchemist', 'potion'],
      ['clothes|clothing|dress|fashion|tailor', 'dress'],
      ['clock|watch|antiques?', 'clock'],
      ['little|small|cozy|cosy|old|tiny|cute|corner', 'thing'],
    ] as const
  ).map(([goods, ware]): [RegExp, string] => [
    build(
      `(?:${goods})[ -]?(?:shop|store)(?=[^.;]{0,60}\\b(?:street|alley|lane|outside|corner|sidewalk|pavement|rain|rainy|facade|front|snow|exterior|town|city|square)\\b)`,
    ),
    `${ware}front`,
  ]),
  [
    build(
      `(?:floating|flying|sky|cloud|heavenly|celestial) (?:${TOWN}|palace)\\b|(?:${TOWN}|palace|castle) (?:in|on|above|over|among) the (?:clouds|sky)\\b`,
    ),
    'cloudcity',
  ],
  [
    /\b(?:haunted|spooky|creepy|ghostly|abandoned|old|gothic|dark|sinister) ((?:[\w-]{2,12} ){0,2})(?:victorian|gothic) (?:house|home|villa|mansion|manor)\b|\b(?:haunted|spooky|creepy|ghostly|sinister) (?:[\w-]{2,12} ){0,2}(?:house|home|villa|cottage|manor|mansion)\b/gi,
    'haunted mansion',
  ],
  [/\b(?:victorian|gothic) (?:house|home|villa|manor)\b/gi, 'mansion'],
];
